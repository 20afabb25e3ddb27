namespace Corvane;

/// <summary>
/// Where every text comes from that the player reads: <c>content/texts/en/</c>, and the names and descriptions in definition files, which are written there
/// only. The field of a definition that holds such a text is its term: <c>GetTranslation(item.displayName)</c>; so is its place, <c>"pet_volt_description"</c>.
/// </summary>
public static class CVLocalization
{
    /// <summary>The text of a term in the current language, its markers untouched; empty when there is none.</summary>
    public static string GetTranslation(string Term) => App.Texts.Find(Term);
}
