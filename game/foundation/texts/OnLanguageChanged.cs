/// <summary>Lets an object react when the player chooses another language.</summary>
public sealed class OnLanguageChanged : Component
{
    public Signal changeEvent = new();

    protected override void OnStart() => App.Texts.LanguageChanged += OnChange;
    protected override void OnDestroyed() => App.Texts.LanguageChanged -= OnChange;

    public void OnChange() => changeEvent.Raise();
}
