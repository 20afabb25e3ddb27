namespace Corvane.UI;

/// <summary>Keeps the label beside it in the player's language.</summary>
public sealed class Wording(string term) : Component
{
    protected override void OnCreated()
    {
        App.Texts.LanguageChanged += Write;
        Write();
    }

    protected override void OnDestroyed() => App.Texts.LanguageChanged -= Write;

    void Write() => Get<Label>()!.Text = CVLocalization.GetTranslation(term);
}
