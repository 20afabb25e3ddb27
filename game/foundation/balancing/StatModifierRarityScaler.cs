/// <summary>What the rarity of an item makes of its stats. Every stat that an item can have needs every rarity.</summary>
public sealed class StatModifierRarityScaler : SingletonScriptableObject<StatModifierRarityScaler>
{
    public Dictionary<ModifierStatType, Dictionary<Rarity.RarityKey, float>> statModifierDictionary = [];

    public float GetRarityMulitplier(ModifierStatType stat, Rarity.RarityKey rarity) => statModifierDictionary[stat][rarity];
}
