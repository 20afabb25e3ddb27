/*
 * Plays one simulated player through the game's own managers and leaves the fighting to Fighter.
 * Begin must come first; after it GoOn, Play and VisitArena each make one run: add energy, enter,
 * wait for the arrival, note the player's state, fight, go home and put the gear in order. The
 * fields carry day, tries and defeats from run to run, and the seeded dice are shared with each
 * Fighter. Login and arrival throw when they take too long, as no run could follow.
 */
using _SCRIPTS.Quest;
using static Corvane.Benchmark.Hands;
using static Corvane.Benchmark.Playtime;

namespace Corvane.Benchmark;

/// <summary>
/// The life of a new player: four runs a day, one operation after the other, in what it has found. It goes on to the next operation when its class has the
/// level of the first enemies there, and repeats the last one until then. After three defeats in a row it goes back until it is a level further.
/// </summary>
sealed class Career(LocalGame game, int seed, bool dodges)
{
    const int FirstOperation = 1, Endless = 999, RunsInDay = 4, MostDefeats = 3;
    const int SecondsOfLogin = 240;

    static readonly DateTime firstDay = new(2026, 2, 2, 9, 0, 0, DateTimeKind.Utc);

    readonly Random dice = new(seed);
    readonly Dictionary<int, int> tries = [];
    /// <summary>
    /// Only GoOn counts runs and defeats. The level is the one after the last run at a next
    /// operation, with its rewards taken.
    /// </summary>
    int day = 1, runs, defeats, levelOfDefeat;

    static HeroUnit? Hero => HeroManager.localHero.OrNone();
    static int ClassLevel => HeroManager.Instance.GetClassLevel();
    static bool IsHome => OpenView == viewName.mainView && !ViewManager.IS_IN_TRANSITION && Hero is { IsDead: false };

    public void Begin()
    {
        LogIn();
        TakeFirstThings();
    }

    public RunRecord GoOn()
    {
        // Sleeps before the 5th, 9th and 13th run. The first also divides evenly, but by then runs
        // is 1 and the second condition holds it back.
        if (runs++ % RunsInDay == 0 && runs > 1) Sleep();
        var next = FindNext();
        // A repeated operation leaves the count of defeats as it is.
        if (!IsReadyFor(next)) return Play(FindLastWon(next));
        var run = Play(next);
        (defeats, levelOfDefeat) = (run.HasWon ? 0 : defeats + 1, ClassLevel);
        return run;
    }

    /// <summary>What has been won before is not fought for again, except in an outfit that is to be tried.</summary>
    public RunRecord Play(int operation, Outfit? outfit = null)
    {
        AddEnergy();
        RiftManager.Instance.OpenRift(operation, null);
        Arrive(viewName.riftView);
        outfit?.PutOn(Hero!);
        // Asked before the fight, because a win would change the answer. A known operation gets
        // try 0, by which the tables leave it out.
        var isKnown = outfit is null && OperationManager.Instance.HasCompletedOperation(operation);
        if (!isKnown) tries[operation] = tries.GetValueOrDefault(operation) + 1;
        return Finish(Describe() with { Operation = operation, Try = isKnown ? 0 : tries[operation] },
            new Fighter(dice, dodges) { KnowsTheWay = isKnown, Outfit = outfit });
    }

    /// <summary>
    /// Sets neither operation nor try, unlike Play.
    /// </summary>
    public RunRecord VisitArena()
    {
        AddEnergy();
        ArenaManager.Instance.EnterSolo(ArenaManager.Instance.data[0].arenaId);
        Arrive(viewName.arenaView);
        return Finish(Describe(), new Fighter(dice, dodges));
    }

    /// <summary>
    /// The start was described before the fight, so the record tells the level and gear the player
    /// went in with, not what it brought home.
    /// </summary>
    RunRecord Finish(RunRecord start, Fighter fighter)
    {
        var run = fighter.Fight().Complete(start);
        GoHome();
        Manage();
        return run;
    }

    /// <summary>
    /// The lowest open operation that is not won yet, or the endless one when there is none.
    /// </summary>
    static int FindNext()
    {
        var isOpen = OperationManager.Instance.FocussedOperationID();
        return RiftManager.Instance.floorPrefab.operationData.Values.Where(operation => operation.id <= isOpen && operation.id != Endless)
            .OrderBy(operation => operation.id).FirstOrDefault(operation => !OperationManager.Instance.HasCompletedOperation(operation.id))?.id ?? Endless;
    }

    /// <summary>
    /// Needs a won operation below the next, since Max fails on an empty list. The first operation
    /// never leads here, as IsReadyFor always accepts it.
    /// </summary>
    static int FindLastWon(int next) =>
        RiftManager.Instance.floorPrefab.operationData.Keys.Where(id => id < next && OperationManager.Instance.HasCompletedOperation(id)).Max();

    bool IsReadyFor(int operation)
    {
        if (operation == FirstOperation) return true;
        // The level asked for stops at the cap; otherwise an operation with stronger enemies could
        // never be begun.
        var isStrong = ClassLevel >= Math.Min(RiftManager.Instance.floorPrefab.operationData[operation].GetStartingLevel(), XPLevel.normalLevelCap);
        if (defeats < MostDefeats) return isStrong;
        // After three defeats at level 8 this refuses until level 9. Then the count starts anew
        // and allows three more. At the cap no further level can come, so nobody is held back
        // there.
        if (ClassLevel == levelOfDefeat && ClassLevel < XPLevel.normalLevelCap) return false;
        defeats = 0;
        return isStrong;
    }

    /// <summary>
    /// Divides by all slots, so empty ones pull the averages down: with four slots, two items of
    /// level 10 give 5. Needs a hero in the scene.
    /// </summary>
    RunRecord Describe()
    {
        EquippableItem[] worn = [.. Hero!.shipEquippedItems.GetAllEquippedItems().OfType<EquippableItem>()];
        return new RunRecord
        {
            Seed = seed, Day = day, Dodges = dodges, ClassLevel = ClassLevel, Points = Hero.currentParagonPoints.paragonStats.Sum(stat => stat.points),
            GearLevel = worn.Sum(item => item.LevelData.level) / (float)HeroEquippedItems.Slots.Length,
            GearRarity = worn.Sum(item => (int)item.ItemData.rarityData.rarity) / (float)HeroEquippedItems.Slots.Length,
        };
    }

    /// <summary>The next morning the calendar, new quests and new energy wait.</summary>
    void Sleep()
    {
        // Must come before the login, which derives the game's clock and seed from the day.
        day++;
        LogIn();
        if (Corvane.DailyLoginRewardManager.Instance is { } calendar && calendar.GetNextClaimableRewardId() is { } today) calendar.ClaimReward(today);
        GoHome();
        Manage();
    }

    void LogIn()
    {
        // Gives each day its own seed, repeatable for the player: seed 7 on day 3 makes 7003.
        game.Start(seed * 1000 + day, firstDay.AddDays(day - 1));
        var isIn = Until(() =>
        {
            // Acts and looks only at every 15th frame, which leaves the interface time to answer a
            // tap.
            if (App.Time.Frame % 15 != 0) return false;
            if (App.Scenes.FindAll<StartPanelController>().FirstOrDefault() is { } login) TakeName(login);
            else Dismiss();
            return IsHome;
        }, SecondsOfLogin);
        if (!isIn) throw new InvalidOperationException($"The login ended at {OpenView}");
        Wait(2);
    }

    static void Arrive(viewName view)
    {
        // The view alone is not enough: the game must also have left free roaming and the hero
        // must have finished teleporting. Space is pressed from time to time while the loading
        // view is open.
        var isThere = Until(() =>
        {
            if (App.Time.Frame % 20 == 0 && OpenView == viewName.loadingView) Press(Key.Space);
            return OpenView == view && Game.CurrentGameMode != GameMode.FreeRoam && Hero is { isTeleporting: false };
        }, 90);
        if (!isThere) throw new InvalidOperationException($"It did not begin: {OpenView}");
    }

    /// <summary>
    /// Adds the energy for one run before each run, so that none has to wait for it.
    /// </summary>
    void AddEnergy()
    {
        GoHome();
        CurrencyManager.Instance.AddCurrency(CurrencyManager.ENERGY_ID, FloorData.EnergyRequirement, "", instantPush: true, logAnalytics: false);
        Wait(1);
    }

    /// <summary>What the tutorial leaves behind.</summary>
    void TakeFirstThings()
    {
        var rifle = new EquippableItem(DataStore.EquippableLookup["rifle_1_C"]!, 1);
        foreach (var stat in rifle.StatModifiers) rifle.CustomItemData[stat.modifierStatType] = 100;
        rifle.ReConstructServerItem();
        Hero!.Equip(rifle);
        Manage();
    }

    /// <summary>Takes all rewards, opens all bots, wears the best and fuses the rest, until nothing new comes of it.</summary>
    void Manage()
    {
        // Always three rounds. What rewards and bots bring late in one round is worn or fused in
        // the next; what the third brings stays in the bag until the next call.
        for (var round = 0; round < 3; round++)
        {
            // The best come first, so that a weaker item of the same type is not put on only to be
            // replaced. Usable returns a copy, which lets the loop change the bag.
            foreach (var item in Usable().OrderByDescending(Worth)) WearIfBetter(item);
            // Asked again, because the bag now also holds what was just taken off. Items above the
            // class level are not in it and are kept.
            foreach (var item in Usable())
            {
                PlayerManager.Instance.AddXP(item);
                InventoryManager.Instance.ImmediateRemove(item);
                Wait(0.2);
            }
            GoHome();
            TimelineManager.Instance.ColletAllAvailableClassPrizes();
            GoHome();
            TimelineManager.Instance.Collect(TimelineManager.Instance.GetTimelinePrizeData(TimelineViewType.paragon));
            GoHome();
            // Copied first, since collecting may change the quests while the loop runs.
            foreach (var quest in QuestManager.Instance.activeQuests.All.Where(quest => quest.IsCollectable).ToArray())
            {
                QuestManager.Instance.Collect(quest);
                GoHome();
            }
            foreach (var bot in LootBotModule.Bots.Reverse().Select(kind => new LootBotModule(kind)))
                while (TryOpen(bot)) { }
        }
        CarryAbilities();
        GoHome();
        // Deals the points out in turn: with three slots, five points go to 0, 1, 2, 0 and 1.
        for (var slot = 0; Hero!.currentParagonPoints.HasSparePoints() && !Hero.currentParagonPoints.HasMaxedPoints(); slot++)
            Hero.currentParagonPoints.AssignPoint(slot % CurrentParagonPoints.paragonSlots);
    }

    /// <summary>In an operation they are among the cards.</summary>
    static void CarryAbilities()
    {
        var carried = ArtifactManager.serverData.loadoutDictionary;
        // Takes abilities with a rank that are not carried yet. The slot is checked for being
        // empty, so that nothing carried is replaced.
        foreach (var artifact in DataStore.Artifacts.itemDataList.Where(artifact => artifact.ArtifactTag == ArtifactTags.ABILITY && artifact.GetRank() > 0))
            if (!carried.ContainsValue(artifact.localItemID) && ArtifactManager.GetFreeAbilitySlot() is var slot && carried[slot].Length == 0)
                ArtifactManager.CarryAbility(artifact.localItemID, slot);
    }

    static EquippableItem[] Usable() => [.. InventoryManager.Instance.bag.Where(item => item.LevelData.level <= ClassLevel)];

    /// <summary>
    /// One step of rarity weighs as much as 1.5 levels: level 10 with rarity 2 is worth 13, as is
    /// level 13 with rarity 0. At equal worth the worn item stays on.
    /// </summary>
    static float Worth(EquippableItem item) => item.LevelData.level + (int)item.ItemData.rarityData.rarity * 1.5f;

    static void WearIfBetter(EquippableItem item)
    {
        var worn = Hero!.shipEquippedItems.GetEquippedItemOfType(item.Type);
        if (worn is not null && Worth(worn) >= Worth(item)) return;
        InventoryManager.Instance.bag.Remove(item);
        if (worn is not null)
        {
            Hero.UnEquip(worn);
            InventoryManager.Instance.bag.Add(worn);
        }
        Hero.Equip(item);
    }

    /// <summary>
    /// True only if the number of uses has dropped within 20 seconds; a bot that is gone counts as
    /// 0. If nothing happens it is false, which also ends the loop in Manage.
    /// </summary>
    static bool TryOpen(LootBotModule bot)
    {
        bot.Setup();
        if (bot.itemInstance is not { RemainingUses: > 0 and var before } || CurrencyManager.Instance.Coins < bot.OpenPrice) return false;
        bot.OpenBot();
        return Until(() => (bot.itemInstance?.RemainingUses ?? 0) < before, 20);
    }

    /// <summary>
    /// Returns after 60 seconds even if home was not reached, unlike LogIn and Arrive, which throw.
    /// </summary>
    void GoHome()
    {
        Wait(1);
        Until(() =>
        {
            if (App.Time.Frame % 12 == 0) Dismiss();
            return IsHome;
        }, 60);
    }

    /// <summary>Closes whatever is open.</summary>
    void Dismiss()
    {
        // Speech goes first, whatever view is open. Otherwise one time in three it is Escape, else
        // a button with a familiar name or, lacking that, any at random, so that an unknown view
        // does not hold the player for good.
        if (IsSpokenTo) Press(Key.E);
        else if (OpenView is null or viewName.mainView or viewName.loadingView) return;
        else if (dice.Next(3) == 0) Press(Key.Escape);
        else if (Shown() is { Count: > 0 } shown)
            Tap(shown.Find(button => button.Object.Name is "Claim" or "Continue" or "Collect" or "OK" or "Back") ?? shown[dice.Next(shown.Count)]);
    }
}
