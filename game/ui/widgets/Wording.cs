namespace Corvane.UI;

/// <summary>Keeps the label beside it in the player's language. What one taps may have another term for whoever has keys.</summary>
public sealed class Wording(string term, string? termOfKeys = null) : Component
{
    protected override void OnCreated()
    {
        App.Texts.LanguageChanged += Write;
        Write();
    }

    protected override void OnEnabled()
    {
        if (termOfKeys is not null) Write();
    }

    protected override void OnDestroyed() => App.Texts.LanguageChanged -= Write;

    /// <summary>Somebody may build anew what the same change of language has reached, and then the label is gone.</summary>
    void Write() => Get<Label>()?.Text = CVLocalization.GetTranslation(App.Touches.AreByKeys ? termOfKeys ?? term : term);
}
