/// <summary>One rarity that a roll can give.</summary>
public class RollRarity(Rarity.RarityKey rarity, float weight)
{
    public Rarity.RarityKey rarity = rarity;

    /// <summary>The part of the whole, from 0 to 1.</summary>
    public float percentage;

    public float weight = weight;

    public void SetPercentage(float total) => percentage = weight / total;

    public static void SetPercentages<T>(List<T> rolls) where T : RollRarity
    {
        var total = rolls.Sum(roll => roll.weight);
        foreach (var roll in rolls) roll.SetPercentage(total);
    }
}
