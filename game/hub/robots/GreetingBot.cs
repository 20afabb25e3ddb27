/// <summary>The base of robots that have a word for everybody who steps on their pad.</summary>
public abstract class GreetingBot : VendorBot
{
    const float HelloTime = 3;

    /// <summary>The greeting runs: nobody is greeted twice at once.</summary>
    public bool _locked;

    /// <summary>The term of what it says.</summary>
    protected abstract string Hello { get; }

    public override void ShowGreeting()
    {
        if (!_locked) StartRoutine(ShowSequence());
    }

    public override IEnumerator<Wait> ShowSequence()
    {
        _locked = true;
        yield return Wait.For(StartRoutine(ShowUIText(CVLocalization.GetTranslation(Hello), HelloTime)));
        _locked = false;
    }

    public override void ShowFarewell() => StartRoutine(HideSequence());

    /// <summary>Puts a line on its sign, and takes it away after a while unless that is 0.</summary>
    public override IEnumerator<Wait> ShowUIText(string message, float duration) => _worldText.Show(message, duration);
}
