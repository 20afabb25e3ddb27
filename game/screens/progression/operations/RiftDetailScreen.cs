/*
 * Shows one operation with its enemy levels, drop rates, energy cost and rewards, and starts it.
 * RiftEntryDisplay calls Setup on the shared Instance and then changes to this view; Setup stores
 * the operation and writes the texts, and the later steps work from what it stored. Reward tiles
 * are handled apart from that: they are made when the opening animation has finished and cleared
 * when the closing one starts. Choosing a level in the row goes through ShowLoot, which marks it
 * and rewrites the two drop rates.
 */
using Corvane.UI;

/// <summary>What an operation asks for and what it pays, and the way into it.</summary>
public sealed class RiftDetailScreen : UIPanel
{
    /// <summary>
    /// Caps the distance in both directions for loot, and upwards for materials. If each level were
    /// worth 10 percent, 12 levels ahead would count as 9 and give 190%, and 12 behind would give
    /// 10% loot once the operation is completed.
    /// </summary>
    const int MostLevelsAhead = 9;
    const float SecondsToSimulate = 1;

    static readonly ViewPart Part = new(() => new RiftDetailScreen().Build(), viewName.riftDetailScreen);

    public readonly Label operationLevelText = new() { TypeSize = Style.Title, Weight = TypeWeight.Bold, Across = Align.Start, Size = new(0, 68) };
    public readonly Label operationEnemyLevels = Value(), energyRequired = Value(), mapLength = Value(), lootText = Value(), resourceDropRateText = Value();
    public readonly CVButton enterButton = new();
    /// <summary>
    /// The fixed height keeps the row's place while it is still empty, so the layout does not jump
    /// when the tiles arrive.
    /// </summary>
    public readonly SceneObject rewardParent = new("rewards", new Element { Size = new(0, RewardModule.Size), Flow = new Row { Gap = 24 } });

    /// <summary>The levels that the operation climbs, room by room. Where they never end, or all drop the same, none are listed.</summary>
    public readonly List<RiftLevelModule> levels = [];

    readonly SceneObject levelRow = new("levels",
        new Panel { Size = new(0, RiftLevelModule.Height), Corner = Style.Corner, Color = Style.Ground.WithAlpha(0.6f), Flow = new Row() }),
        levelCaption = Parts.Words("LootByLevel", Style.Body, Style.Quiet, TypeWeight.SemiBold);
    readonly OperationPicture picture = new();
    readonly SceneObject lockedHint = Parts.Words("OperationLocked", color: Style.Quiet, wraps: true);

    public static RiftDetailScreen Instance { get; private set; } = null!;

    /// <summary>
    /// Null until the first Setup. The animation steps and OpenRift check for that; ShowLoot does
    /// not, and relies on Setup having stored the operation.
    /// </summary>
    public FloorData? operationData { get; private set; }

    /// <summary>The part of the loot that drops at this distance between the operation's first level and the hero, in percent.</summary>
    public static int LootPercentage(FloorData operation, int levelsAhead) =>
        levelsAhead < 0 && operation.operationType == OperationType.REGULAR && !OperationManager.Instance.HasCompletedOperation(operation.id) ? 100
        : 100 + Math.Clamp(levelsAhead, -MostLevelsAhead, MostLevelsAhead) * LootManager.Instance.DropPercentageIncreaseInPercent;

    /// <summary>The same for crafting materials, which never become fewer.</summary>
    public static int ResourcePercentage(int levelsAhead) =>
        100 + Math.Clamp(levelsAhead, 0, MostLevelsAhead) * LootManager.Instance.ResourceDropPercentageIncreaseInPercent;

    /// <summary>
    /// The order matters: ShowLoot reads operationData, and marks the starting level among the
    /// modules that ShowLevels has just made.
    /// </summary>
    public void Setup(FloorData operation)
    {
        operationData = operation;
        var isOpen = operation.IsUnlocked();
        (enterButton.Object.IsActive, lockedHint.IsActive) = (isOpen, !isOpen);
        picture.Show(operation);
        operationLevelText.Text = operation.Title;
        Write(operationEnemyLevels, operation.GetEnemyLevelText());
        ShowLevels(operation);
        ShowLoot(operation.GetStartingLevel());
        Write(mapLength, (operation.coinMultiplier * 100).ToString("0.##") + "%");
        Write(energyRequired, $"{FloorData.EnergyRequirement}");
    }

    /// <summary>Begins the operation. When the energy does not suffice, the player is told, and the screen stays.</summary>
    public void OpenRift()
    {
        if (operationData is not null) RiftManager.Instance.OrNone()?.OpenRift(operationData.id, null);
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnInAnimationsStart()
    {
        base.OnInAnimationsStart();
        // In a debug build a running simulation enters the operation by itself after a second, as
        // long as its id is within the limit. With a limit of 12, operation 12 is still opened,
        // while 13 clears the flag and ends the simulation.
        if (!App.Options.IsDebugBuild || !RiftManager.ContinueSimulation || operationData is null) return;
        if (RiftManager.MaxOperationSimulationLevel >= operationData.id) this.PerformActionAfterDelay(OpenRift, SecondsToSimulate);
        else RiftManager.ContinueSimulation = false;
    }

    protected override void OnInAnimationsFinished()
    {
        base.OnInAnimationsFinished();
        if (operationData is not null) SpawnRewardModules(operationData);
    }

    protected override void OnOutAnimationsStart()
    {
        base.OnOutAnimationsStart();
        // An empty list leaves no tiles behind, so the next operation does not open with the
        // rewards of this one.
        rewardParent.Fill<Prize>([], RewardTile);
    }

    SceneObject Build()
    {
        enterButton.Clicked.Bind(OpenRift);
        var enter = Parts.MainButton(enterButton, Parts.Words("EnterOperation", Style.Body, Style.Ground, TypeWeight.Bold)).Shining().Sounding("launch")
            .ByEnter().Wide();
        var facts = new SceneObject("facts", new Element { FitsHeight = true, Flow = new Grid { Columns = 2, Cell = new(0, 76), Gap = 14 } }).With(
            Parts.Fact(Icons.Skull, "EnemyLevels", operationEnemyLevels), Parts.Fact(Icons.Coin, "Coins", mapLength), Parts.Fact(Icons.Bag, "Loot", lootText),
            Parts.Fact(Icons.Material, "Materials", resourceDropRateText));
        // The enter button and the locked hint share the foot row; Setup shows one and hides the
        // other.
        var details = new SceneObject("details", new Element { Share = 1, FitsHeight = true, Flow = new Column { Gap = 22 } }).With(
            new SceneObject("title", operationLevelText), facts, levelCaption, levelRow,
            Parts.Words("Rewards", Style.Body, Style.Quiet, TypeWeight.SemiBold), rewardParent,
            new SceneObject("foot", new Element { Size = new(0, Style.Tap), Flow = new Row { Gap = 20 } })
                .With(Parts.Back(), Parts.Pill(StatIcons.Energy, energyRequired, Style.Accent), enter, lockedHint.Wide()));
        return Screens.Box(this, 1560, new SceneObject("content", new Element { FitsHeight = true, Flow = new Row { Gap = 44 } })
            .With(picture.Build(new Element { Size = new(460, 660) }), details));
    }

    void ShowLevels(FloorData operation)
    {
        levels.Clear();
        // One entry for each of the FloorData.Levels consecutive levels, beginning with the
        // starting level. The comparison of first and last below needs at least one.
        var loot = Enumerable.Range(operation.GetStartingLevel(), FloorData.Levels)
            .Select(level => (Level: level, Percentage: LootPercentage(operation, LevelsAhead(level)))).ToList();
        // The ends are equal, for example, when a regular operation is not completed yet and all
        // its levels lie below the hero's: each then gives 100%.
        levelRow.IsActive = levelCaption.IsActive = operation.operationType != OperationType.INFINITE && loot[0].Percentage != loot[^1].Percentage;
        levelRow.Fill(levelRow.IsActive ? loot : [], drop =>
        {
            var module = new RiftLevelModule().Setup(drop.Level, drop.Percentage);
            // Each filling makes new modules, so the handlers do not pile up on old ones.
            module.RiftLeveLModuleSelected += chosen => ShowLoot(chosen.LevelNumber);
            levels.Add(module);
            return module.Build();
        });
    }

    /// <summary>What drops at a level: the harder it is for the hero, the more.</summary>
    void ShowLoot(int level)
    {
        foreach (var module in levels) module.ShowSelected(module.LevelNumber == level);
        // The two rates part below the hero's level. At three levels behind and 5 percent a level
        // for both, a completed operation drops 85% loot but still 100% materials.
        Write(lootText, $"{LootPercentage(operationData!, LevelsAhead(level))}%");
        Write(resourceDropRateText, $"{ResourcePercentage(LevelsAhead(level))}%");
    }

    /// <summary>
    /// The hero's class level is first converted to the scale of operation levels. A positive
    /// result means the level is harder than the hero's own, a negative one easier.
    /// </summary>
    static int LevelsAhead(int level) => level - OperationManager.OperationFromPlayerLevel(HeroManager.Instance.GetClassLevel());

    /// <summary>The first time an operation pays more than every time after it.</summary>
    void SpawnRewardModules(FloorData operation)
    {
        // The choice hangs on whether the rewards were collected, not on whether the operation was
        // completed. Prizes without a serverObject get no tile.
        var prizes = OperationManager.Instance.HasCollectedOperationRewards(operation.id) ? operation.SecondaryPrizes : operation.firstTimePrizes;
        rewardParent.Fill(prizes.Where(prize => prize.serverObject is not null), RewardTile);
    }

    static SceneObject RewardTile(Prize prize)
    {
        var tile = new RewardModule { visualScaleMultiplier = 1.2f };
        tile.Setup(prize, showDisplayName: false, showRarityHighlight: true);
        return tile.Build();
    }

    static Label Value() => new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 44) };

    /// <summary>
    /// The colour tag is left open, so it covers the whole value.
    /// </summary>
    static void Write(Label label, string value) => label.Text = "<color=orange>" + value;
}
