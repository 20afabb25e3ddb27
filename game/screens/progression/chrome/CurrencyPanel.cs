using Corvane.UI;

/// <summary>
/// The sign of one of the player's balances, as it is on this device, always up to date. It begins to listen when it first comes into a scene.
/// </summary>
public abstract class CurrencyPanel(Icon icon, Color color) : UIPanel
{
    public readonly Label label = new() { TypeSize = Style.Body, Color = Style.Text, Size = new(0, 40) };

    protected abstract string Amount { get; }

    /// <summary>Whether the number jumps when it changes.</summary>
    protected virtual bool IsLively => true;

    /// <summary>What it cheers with when a quest is complete; most don't.</summary>
    protected virtual SoundManager.REWARD_SOUNDS? QuestSound => null;

    public virtual SceneObject Build()
    {
        var pill = Parts.Pill(icon, label, color);
        pill.Add(this);
        return pill;
    }

    public void UpdateDisplay()
    {
        WriteAnew();
        if (IsLively) Punch(label.Place);
    }

    protected static string Write(int amount) => amount.ToString("N0");

    protected abstract void Listen(CurrencyManager balances);
    protected abstract void StopListening(CurrencyManager balances);

    protected override void OnStart()
    {
        base.OnStart();
        if (CurrencyManager.Instance.OrNone() is not { } balances) return;
        Listen(balances);
        App.Texts.LanguageChanged += WriteAnew;
        if (QuestSound is not null) _SCRIPTS.Quest.QuestManager.SE_QuestCompleted += Cheer;
        UpdateDisplay();
    }

    protected override void OnDestroyed()
    {
        App.Texts.LanguageChanged -= WriteAnew;
        _SCRIPTS.Quest.QuestManager.SE_QuestCompleted -= Cheer;
        if (CurrencyManager.Instance.OrNone() is { } balances) StopListening(balances);
    }

    /// <summary>Every language has its own way with thousands.</summary>
    void WriteAnew() => label.Text = Amount;

    /// <summary>Whatever the quest gives. Only what is on show is heard.</summary>
    void Cheer(QuestBase quest)
    {
        if (!Get<Element>()!.IsShown) return;
        Punch(Place);
        SoundManager.Instance.OrNone()?.PlaySound(QuestSound!.Value, hasRandomVolume: true, hasRandomPitch: true, volume: 1, pitch: 1);
    }

    static void Punch(Place place)
    {
        place.StopTweens();
        place.LocalScale = Vector3.One;
        place.PunchScale(new Vector3(0.2f, 0.2f, 0), 0.8f, vibrato: 2, elasticity: 0.1f).RealTime();
    }
}
