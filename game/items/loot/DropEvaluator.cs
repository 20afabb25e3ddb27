using static Rarity;

/// <summary>How likely something drops, and how the drops are spread over the rarities.</summary>
public sealed class DropEvaluator
{
    /// <summary>In percent, without what moves it.</summary>
    public float dropPercentage;

    public int commonWeight, rareWeight, epicWeight, legendaryWeight, mythicWeight;

    public DropEvaluator() { }

    /// <summary>A copy to be moved further: what has moved the other one is part of its chance.</summary>
    public DropEvaluator(DropEvaluator copy)
    {
        dropPercentage = copy.DropPercentage;
        (commonWeight, rareWeight, epicWeight, legendaryWeight, mythicWeight) =
            (copy.commonWeight, copy.rareWeight, copy.epicWeight, copy.legendaryWeight, copy.mythicWeight);
    }

    /// <summary>Percentage points on top.</summary>
    public float DropPercentageModifier { get; set; }

    public float DropPercentage
    {
        get => dropPercentage + DropPercentageModifier;
        set => dropPercentage = value;
    }

    /// <summary>Every rarity with its part of the whole.</summary>
    public List<RollRarity> GetRarityList()
    {
        List<RollRarity> rolls =
        [
            new(RarityKey.common, commonWeight), new(RarityKey.rare, rareWeight), new(RarityKey.epic, epicWeight),
            new(RarityKey.legendary, legendaryWeight), new(RarityKey.mythic, mythicWeight),
        ];
        RollRarity.SetPercentages(rolls);
        return rolls;
    }
}
