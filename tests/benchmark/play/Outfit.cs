using System.Globalization;
using RarityKey = Rarity.RarityKey;

namespace Corvane.Benchmark;

/// <summary>What a hero gets in place of what it has found, so that one operation can be asked about alone.</summary>
sealed record Outfit(int Operation, int ClassLevel, RarityKey Gear, int Points)
{
    /// <summary>By then a player has found four abilities.</summary>
    const int LevelOfAbilities = 15;

    public static Outfit? Read(string[] words) => words.Length < 4 ? null
        : new Outfit(Number(words[0]), Number(words[1]), Enum.Parse<RarityKey>(words[2]), Number(words[3]));

    public void PutOn(HeroUnit hero)
    {
        PhotonManager.localPlayerManager!.classInfo.PlayerXpData.normalLevel = ClassLevel;
        var worn = Balance.Dress(ClassLevel, Gear, WeaponType.RIFLE);
        foreach (var slot in HeroEquippedItems.Slots) hero.shipEquippedItems.SetItem(worn.GetEquippedItemOfType(slot), slot);
        foreach (var stat in hero.currentParagonPoints.paragonStats)
            stat.points = Math.Clamp(Points / CurrentParagonPoints.paragonSlots, 0, CurrentParagonPoints.statCap);
        hero.heroStats!.SetBaseStats(DataStore.ShipLookup["ship_1"]!.GetScaledShipStats(ClassLevel));
        hero.CurrentHealth = hero.MaxHealth;
        if (ClassLevel >= LevelOfAbilities) TriedAbilities.Ids = ["C1A4", "C1A5", "C1A7", "C1A8"];
    }

    static int Number(string word) => int.Parse(word, CultureInfo.InvariantCulture);
}
