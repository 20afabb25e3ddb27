/*
 * Prints three tables about the length of fights. The first two are pure arithmetic: HeroOf and
 * Dress make a hero for a stage, the enemy scaler makes its opponent, and Fight works out seconds
 * and hits from their numbers. The third starts the app anew and plays real frames in the Training
 * scene until the hero falls. All of them go through static state such as DataStore and
 * UnitManager.Instance, so Run has to set that up before it prints.
 */
using static Rarity;

namespace Corvane.Benchmark;

/// <summary>Prints how long fights last, so that whoever changes a number in <c>content/Balancing</c> sees at once what it does.</summary>
static class Balance
{
    /// <summary>The levels to look at, with the rarity that most gear has by then. The first is a hero without any.</summary>
    static readonly (int Level, RarityKey Gear)[] stages = [(1, RarityKey.none), (1, RarityKey.common), (4, RarityKey.common), (10, RarityKey.rare),
        (30, RarityKey.epic), (60, RarityKey.legendary)];

    /// <summary>
    /// The boss has the same rarity and rank as the basic enemy, so only its base stats set it
    /// apart. Names longer than five letters would push the columns out of line with their heading.
    /// </summary>
    static readonly (string Name, EnemyRarity Rarity, EnemyRank Rank, string Species)[] enemies =
    [
        ("basic", EnemyRarity.Basic, EnemyRank.Minion, "average_species"),
        ("elite", EnemyRarity.ElitePack, EnemyRank.Minion, "average_species"),
        ("boss", EnemyRarity.Basic, EnemyRank.Minion, "average_boss"),
    ];

    /// <summary>
    /// Looked up at each use, because DataStore.Initialise runs only inside Run and a static field
    /// could be filled before that.
    /// </summary>
    static ShipData Ship => DataStore.ShipLookup["ship_1"]!;

    public static void Run()
    {
        App.Start(new AppOptions());
        App.Load(typeof(GameBalancer).Assembly);
        DataStore.Initialise();
        // The tables reach the enemy scaler through UnitManager.Instance, so the managers must be
        // in a scene before the first row.
        App.Scenes.Add(new SceneObject("managers", new GameBalancer(), new UnitManager()));

        Console.WriteLine("Gear with average rolls. Seconds that an enemy lasts, and hits that the hero can take from it.");
        Console.WriteLine("Wanted: basic 1 to 3 s, elite 8 to 18 s, boss 60 to 120 s.\n");
        // The widths here mirror the format strings in Print, for example 13 characters for
        // "basic: health" above the hit points. Change both together.
        Console.WriteLine("level gear      gun       health  damage shots/s"
            + string.Concat(enemies.Select(enemy => $" | {enemy.Name,5}: health damage      s hits")));
        foreach (var (level, gear) in stages)
        {
            // A stage without gear has no weapon to vary and gives one row, each other stage gives
            // four.
            WeaponType[] guns = gear == RarityKey.none ? [WeaponType.NONE] : [WeaponType.PISTOL, WeaponType.RIFLE, WeaponType.SHOTGUN, WeaponType.SNIPER];
            foreach (var gun in guns) Print(level, gear, gun);
            Console.WriteLine();
        }
        PrintSpecies();
        PrintIdlers();
    }

    /// <summary>How long a hero lasts that does nothing at all, in the middle of five of its level.</summary>
    static void PrintIdlers()
    {
        const int Crowd = 5, Longest = 600;
        // A fixed seed makes runs comparable before and after a change of balance.
        App.Start(new AppOptions { Seed = 1 });
        WorldLayers.Define();
        App.Load(typeof(GameBalancer).Assembly);
        App.Scenes.Load("Training");
        App.RunFor(1);
        var hero = HeroManager.localHero!;
        Console.WriteLine($"\nSeconds until a hero falls that stands still among {Crowd}.");
        Console.WriteLine("Wanted: two to three minutes, since operations are entered nine levels below their boss.");
        Console.WriteLine($"{"",-16}" + string.Concat(stages.Select(stage => $" | {stage.Level,2} {stage.Gear,-9}")));
        foreach (var species in (ReadOnlySpan<Enemies>)[Enemies.BAT, Enemies.DRAGON_FLY, Enemies.PEA_SHOOTER, Enemies.SPIDER, Enemies.CREEPY, Enemies.CRAB,
            Enemies.ROO, Enemies.SCORPION])
        {
            Console.Write($"{species,-16}");
            foreach (var (level, gear) in stages)
            {
                PhotonManager.localPlayerManager!.classInfo.PlayerXpData.normalLevel = level;
                var worn = Dress(level, gear, gear == RarityKey.none ? WeaponType.NONE : WeaponType.RIFLE);
                // The same hero serves all cells, so each slot is written even from a bare outfit.
                // Otherwise the level 1 hero of the next species would still wear the gear of
                // level 60.
                foreach (var slot in HeroEquippedItems.Slots) hero.shipEquippedItems.SetItem(worn.GetEquippedItemOfType(slot), slot);
                hero.heroStats!.SetBaseStats(Ship.GetScaledShipStats(level));
                // The hero usually fell in the cell before. Health is filled up only after two
                // more seconds of play and just before the enemies come, so that each fight begins
                // at the maximum of the new level and gear.
                hero.Revive(1);
                App.RunFor(2);
                hero.CurrentHealth = hero.MaxHealth;
                // Spreads the enemies evenly on a ring 15 units from the hero, at 0, 72, 144, 216
                // and 288 degrees.
                for (var i = 0; i < Crowd; i++)
                    UnitManager.Instance.TrySpawnUnit(level, species, EnemyRarity.Basic, EnemyRank.Minion,
                        hero.Place.Position + Turn.Direction(i * 360f / Crowd) * 15, SpawnCaller.worldWaveSpawner, 0);
                // Time is that of the game, not of the clock on the wall. A cell that shows 600
                // means that the hero was still standing when the loop gave up, after some 36,000
                // frames.
                var start = App.Time.Now;
                while (!hero.IsDead && App.Time.Now - start < Longest) App.RunFrame(1 / 60f);
                Console.Write(FormattableString.Invariant($" | {App.Time.Now - start,12:0}"));
                // Survivors would otherwise join the crowd of the next cell.
                UnitManager.Instance.DespawnAllEnemies();
            }
            Console.WriteLine();
        }
    }

    /// <summary>How long each species lasts, and how many of its heaviest hits the hero survives, with the gear of each stage and a rifle.</summary>
    static void PrintSpecies()
    {
        Console.WriteLine($"{"",-16}" + string.Concat(stages.Skip(1).Select(stage => $" | level {stage.Level,2}: s hits")));
        foreach (var species in App.Definitions.All<EnemyData>())
        {
            Console.Write($"{species.displayName,-16}");
            foreach (var (level, gear) in stages.Skip(1))
            {
                var (seconds, hits) = Fight(HeroOf(level, gear, WeaponType.RIFLE),
                    UnitManager.Instance.enemyScaler.ScaleEnemyData(EnemyRarity.Basic, EnemyRank.Minion, species.stats, level), level);
                // Fight counts hits of plain scaled damage, so dividing by the strongest attack's
                // power gives its heaviest hits: 12 hits at power 1.5 become 8. A species without
                // attacks divides by zero and shows infinity.
                Console.Write(FormattableString.Invariant(
                    $" | {seconds,10:0.0} {hits / species.attacks.Values.Select(attack => attack.power).DefaultIfEmpty().Max(),4:0}"));
            }
            Console.WriteLine();
        }
    }

    static void Print(int level, RarityKey rarity, WeaponType gun)
    {
        var hero = HeroOf(level, rarity, gun);
        Console.Write(FormattableString.Invariant($"{level,5} {rarity,-9} {gun,-8} {hero.Health,7} {hero.Damage,7} {ShotsPerSecond(hero),7:0.0}"));
        foreach (var (_, kind, rank, species) in enemies)
        {
            var enemy = UnitManager.Instance.enemyScaler.ScaleEnemyData(kind, rank, App.Definitions.Find<EnemyBaseStats>(species)!, level);
            var (seconds, hits) = Fight(hero, enemy, level);
            Console.Write(FormattableString.Invariant($" | {enemy.scaledHitPoints,13} {enemy.scaledDamage,6} {seconds,6:0.0} {hits,4:0}"));
        }
        Console.WriteLine();
    }

    static HeroStats HeroOf(int level, RarityKey rarity, WeaponType gun) =>
        new(Ship.GetScaledShipStats(level), new HeroUnit { shipEquippedItems = Dress(level, rarity, gun) }, setStats: true);

    /// <summary>
    /// Attack speed is a percentage: a fire rate of 4 at 150 gives 6 shots a second.
    /// </summary>
    static float ShotsPerSecond(HeroStats hero) => hero.FireRate * hero.AttackSpeed / 100;

    /// <summary>The seconds that the enemy lasts, and the hits that the hero does.</summary>
    static (float Seconds, float Hits) Fight(HeroStats hero, ScaledEnemyBaseStats enemy, int level)
    {
        // The average over critical and plain hits: 100 damage with a chance of 20 percent and a
        // factor of 1.5 counts as 110.
        var hit = hero.Damage * (1 + hero.CritChance / 100 * (hero.CritDamage - 1));
        var spared = Ship.statModifierMultiplierScaler.GetArmorDamageReductionPercentage(hero.Armor, level) / 100;
        // The first shot falls at second 0, so only the shots after it take time. With 1000 hit
        // points and hits of 110 it takes 10 shots, hence 9 waits; an enemy that falls to one hit
        // lasts 0 seconds.
        var shots = MathF.Ceiling(enemy.scaledHitPoints / hit) - 1;
        // Those 9 waits with a clip of 5 include one reload. The second number is how many hits
        // the hero can take: 1000 health against 50 damage, with a fifth spared by armour, gives
        // 25.
        return (shots / ShotsPerSecond(hero) + MathF.Floor(shots / hero.ClipSize) * hero.ReloadTime, hero.Health / (enemy.scaledDamage * (1 - spared)));
    }

    /// <summary>One item in each slot, every stat rolled to the middle.</summary>
    internal static HeroEquippedItems Dress(int level, RarityKey rarity, WeaponType gun)
    {
        var worn = new HeroEquippedItems();
        if (gun == WeaponType.NONE) return worn;
        foreach (var slot in HeroEquippedItems.Slots)
        {
            // Only weapons are compared with the gun, other slots take the first item of the
            // rarity. First throws when the content has none for a slot.
            var definition = DataStore.EquippableLookup.itemDataList.First(item =>
                item.type == slot && item.rarityData.rarity == rarity && (item is not WeaponItemData weapon || weapon.weaponType == gun));
            var item = new EquippableItem(definition, level);
            foreach (var stat in item.StatModifiers) item.CustomItemData[stat.modifierStatType] = 50;
            item.ReConstructServerItem();
            worn.SetItem(item, slot);
        }
        return worn;
    }
}
