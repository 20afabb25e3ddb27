/// <summary>
/// For development: what the next class level costs whoever only fuses items of one kind. All figures are whole, and nothing can be bought for nothing.
/// </summary>
public sealed class BalanceTesting : Definition
{
    public FuseRewardScaler fuseRewardScaler = null!;
    public int level = 1;
    public int itemLevel = 1;
    public Rarity.RarityKey rarity = Rarity.RarityKey.common;
    public int energyPerHour = 17;

    public int xpRequiredForLevel { get; private set; }
    public int xpForFuse { get; private set; }
    public int energyRequired { get; private set; }
    public int requiredAmountOfItemForLevel { get; private set; }
    public int requiredAmountOfItemsUpToLevel { get; private set; }
    public int minimumRequiredHoursForLevel { get; private set; }
    public int minimumRequiredHoursUpToLevel { get; private set; }

    int EnergyPerItem => fuseRewardScaler.GetEnergyCost(rarity);

    public void UpdateValues()
    {
        xpRequiredForLevel = new XPLevel().Scale(level);
        xpForFuse = fuseRewardScaler.ScaleRewardPlayerLevel(rarity, itemLevel);
        requiredAmountOfItemForLevel = Divide(xpRequiredForLevel, xpForFuse);
        energyRequired = requiredAmountOfItemForLevel * EnergyPerItem;
        minimumRequiredHoursForLevel = Divide(energyRequired, energyPerHour);
        GetHoursUpToLevel();
    }

    /// <summary>The same for all levels before this one together.</summary>
    public void GetHoursUpToLevel()
    {
        (requiredAmountOfItemsUpToLevel, minimumRequiredHoursUpToLevel) = (0, 0);
        var scale = new XPLevel();
        for (var reached = 1; reached < level; reached++)
        {
            var items = Divide(scale.Scale(reached), xpForFuse);
            requiredAmountOfItemsUpToLevel += items;
            minimumRequiredHoursUpToLevel += Divide(items * EnergyPerItem, energyPerHour);
        }
    }

    static int Divide(int amount, int by) => by == 0 ? 0 : amount / by;
}
