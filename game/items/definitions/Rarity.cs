/// <summary>How rare something is, with the colours and effects that say so.</summary>
public sealed class Rarity : Definition
{
    public enum RarityKey { none, common, rare, epic, legendary, mythic }

    public RarityKey rarity;

    /// <summary>Of texts.</summary>
    public Color color = Color.White;

    public Color inventoryModuleColor, levelBackingColor, innerRewardRarityColor, artifactSlotColor;

    /// <summary>The name in the current language. Only what can be rolled has one.</summary>
    public static string GetTranslatedRarityText(RarityKey key) => key switch
    {
        RarityKey.common => CVLocalization.GetTranslation("Common"),
        RarityKey.rare => CVLocalization.GetTranslation("Rare"),
        RarityKey.epic => CVLocalization.GetTranslation("Epic"),
        RarityKey.legendary => CVLocalization.GetTranslation("Legendary"),
        _ => "",
    };
}
