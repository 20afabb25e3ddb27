public static class ArtifactTagsExtensions
{
    /// <summary>The name in the current language. The term "COMBO" is what the display shouts.</summary>
    public static string GetDisplayName(this ArtifactTags tag) => CVLocalization.GetTranslation(tag == ArtifactTags.COMBO ? "Combo" : $"{tag}");
}
