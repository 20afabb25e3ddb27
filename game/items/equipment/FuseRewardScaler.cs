using static Rarity;

/// <summary>What it costs to fuse an item, and the experience that it gives.</summary>
public sealed class FuseRewardScaler : SingletonScriptableObject<FuseRewardScaler>
{
    /// <summary>A factor on the experience of the class.</summary>
    public float overallMutliplier = 0.75f;

    public float CommonMutliplier = 1, RareMutliplier = 1, EpicMutliplier = 1, LegendaryMutliplier = 1;

    /// <summary>Energy by rarity. The server sends its own at the check-in.</summary>
    public FuseCosts FuseEnergyCosts = new();

    /// <summary>The experience of the hero class, by the level of the item.</summary>
    public int ScaleRewardPlayerLevel(RarityKey rarity, int itemLevel)
    {
        var balance = GameBalancer.Instance;
        return (int)MathF.Round(Scale(itemLevel, balance.GetXpRewardExponential) * balance.GetXpMultiplier * GetRarityMulitplier(rarity)
            * overallMutliplier);
    }

    /// <summary>The experience of the season, by the season level that the player has now.</summary>
    public int ScaleRewardSeasonLevel(RarityKey rarity)
    {
        var balance = GameBalancer.Instance;
        return (int)MathF.Round(Scale(PlayerManager.Instance.GetSeasonLevel(), balance.GetParagonXpRewardExponential) * balance.GetParagonXpMultiplier
            * GetRarityMulitplier(rarity));
    }

    public int GetEnergyCost(RarityKey itemRarity) => itemRarity switch
    {
        RarityKey.common => FuseEnergyCosts.commonItemFuseCost,
        RarityKey.rare => FuseEnergyCosts.rareItemFuseCost,
        RarityKey.epic => FuseEnergyCosts.epicItemFuseCost,
        RarityKey.legendary => FuseEnergyCosts.legendaryItemFuseCost,
        _ => throw new ArgumentException($"Items of rarity {itemRarity} cannot be fused", nameof(itemRarity)),
    };

    public static float Scale(int level, float expo) => MathF.Pow(level, expo);

    public float GetRarityMulitplier(RarityKey rarity) => rarity switch
    {
        RarityKey.common => CommonMutliplier,
        RarityKey.rare => RareMutliplier,
        RarityKey.epic => EpicMutliplier,
        RarityKey.legendary => LegendaryMutliplier,
        _ => 1,
    };
}
