using System.Globalization;
using static Rarity;
using Stat = ModifierStatType;

namespace Corvane.Benchmark;

/// <summary>Prints how long fights last, so that whoever changes a number in <c>content/Balancing</c> sees at once what it does.</summary>
static class Balance
{
    /// <summary>The levels to look at, with the rarity that most gear has by then.</summary>
    static readonly (int Level, RarityKey Gear)[] stages = [(1, RarityKey.none), (1, RarityKey.common), (10, RarityKey.rare), (30, RarityKey.epic), (60, RarityKey.legendary)];

    static readonly WeaponType[] guns = [WeaponType.PISTOL, WeaponType.RIFLE, WeaponType.SHOTGUN, WeaponType.SNIPER];
    static readonly Stat[] ofGuns = [Stat.Fire_Rate, Stat.Range, Stat.Reload_Time, Stat.Clip_Size];

    public static void Run()
    {
        App.Start(new AppOptions());
        App.Load(typeof(GameBalancer).Assembly);
        DataStore.Initialise();
        App.Scenes.Add(new SceneObject("managers", new GameBalancer(), new UnitManager()));

        Console.WriteLine("Gear with average rolls. Seconds that an enemy lasts, and hits that the hero can take from it.");
        Console.WriteLine("Wanted: basic 1 to 3 s, elite 8 to 15 s, boss 60 to 120 s.\n");
        Console.WriteLine("level gear       gun       health  damage  shots/s |  basic: health damage      s  hits |  elite: health damage      s  hits |   boss: health damage      s  hits");
        foreach (var (level, gear) in stages)
        {
            foreach (var gun in gear == RarityKey.none ? [WeaponType.NONE] : guns) Print(level, gear, gun);
            Console.WriteLine();
        }
    }

    static void Print(int level, RarityKey rarity, WeaponType gun)
    {
        var worn = Dress(level, rarity, gun);
        var ship = DataStore.ShipLookup["ship_1"]!;
        var own = ship.GetScaledShipStats(level).scaledBaseDictionary;
        var line = string.Create(CultureInfo.InvariantCulture,
            $"{level,5} {(gun == WeaponType.NONE ? "none" : rarity),-10} {gun,-8} {Of(Stat.Health),7:0} {Of(Stat.Damage),7:0} {Of(Stat.Fire_Rate) * Of(Stat.Attack_Speed) / 100,8:0.0}");
        var average = App.Definitions.Find<EnemyBaseStats>("average_species")!;
        Console.WriteLine(line + Fight(EnemyRarity.Basic, average) + Fight(EnemyRarity.ElitePack, average) + Fight(EnemyRarity.Special, App.Definitions.Find<EnemyBaseStats>("average_boss")!));

        float Of(Stat type) => worn.GetTotalModiferValues(type) + (gun != WeaponType.NONE && ofGuns.Contains(type) ? 0 : own[type]);

        string Fight(EnemyRarity kind, EnemyBaseStats species)
        {
            var enemy = UnitManager.Instance.enemyScaler.ScaleEnemyData(kind, kind == EnemyRarity.Special ? EnemyRank.Leader : EnemyRank.Minion, species, level);
            var hit = Of(Stat.Damage) * (1 + Of(Stat.Crit_Chance) / 100 * (Of(Stat.Crit_Damage) - 1));
            var shots = MathF.Ceiling(enemy.scaledHitPoints / hit);
            var seconds = (shots - 1) / (Of(Stat.Fire_Rate) * Of(Stat.Attack_Speed) / 100) + MathF.Floor((shots - 1) / (int)Of(Stat.Clip_Size)) * Of(Stat.Reload_Time);
            var taken = enemy.scaledDamage * (1 - ship.statModifierMultiplierScaler.GetArmorDamageReductionPercentage(1, level) / 100);
            return string.Create(CultureInfo.InvariantCulture, $" | {enemy.scaledHitPoints,14} {enemy.scaledDamage,6} {seconds,6:0.0} {Of(Stat.Health) / taken,5:0}");
        }
    }

    /// <summary>One item in each slot, every stat rolled to the middle.</summary>
    static HeroEquippedItems Dress(int level, RarityKey rarity, WeaponType gun)
    {
        var worn = new HeroEquippedItems();
        if (gun == WeaponType.NONE) return worn;
        foreach (var slot in HeroEquippedItems.Slots)
        {
            var definition = DataStore.EquippableLookup.itemDataList.First(item => item.type == slot && item.rarityData.rarity == rarity && (item is not WeaponItemData weapon || weapon.weaponType == gun));
            var item = new EquippableItem(definition, level);
            foreach (var stat in item.StatModifiers) item.CustomItemData[stat.modifierStatType] = 50;
            item.ReConstructServerItem();
            worn.SetItem(item, slot);
        }
        return worn;
    }
}
