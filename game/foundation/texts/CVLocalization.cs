namespace Corvane;

/// <summary>Where every text comes from that the player reads.</summary>
public static class CVLocalization
{
    /// <summary>The text of a term in the current language, its markers untouched; empty when there is none.</summary>
    public static string GetTranslation(string Term) => App.Texts.Find(Term);
}
