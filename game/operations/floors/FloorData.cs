/// <summary>The description of an operation: its levels, the floor that it is played on, and what it pays.</summary>
public sealed partial class FloorData : Definition
{
    /// <summary>What a run costs.</summary>
    public const int EnergyRequirement = 20;

    /// <summary>A floor leads through so many levels.</summary>
    public const int Levels = 10;

    [Wording] public string titleKey = "";

    /// <summary>By which the player's record knows the operation.</summary>
    public int id;

    public int enemyStartLevel = 1;

    /// <summary>Stands behind the title.</summary>
    public int customLevelNumber = 1;

    public OperationType operationType = OperationType.REGULAR;
    /// <summary>Who or what awaits the player, and the colour of that world.</summary>
    public Image? icon;

    public Color color = Corvane.UI.Style.Accent;

    /// <summary>How large its tile in the list is.</summary>
    public Vector3 tileScale = Vector3.One;

    /// <summary>The rooms as the map shows them, the uppermost row first. The hero begins at the lower left and goes up or right.</summary>
    public RoomKeys[][] rows = [];

    /// <summary>Who comes in the first rooms, one table for each. Two groups wait there, far apart; later rooms are as hard as the surroundings.</summary>
    public List<SpawnData> gentleRooms = [];

    /// <summary>Through so many rooms nobody asks the hero to start a machine that draws enemies.</summary>
    public int roomsWithoutMachines;

    /// <summary>The waves of the floor's mini-boss room.</summary>
    public WaveSpawnData? uniqueWaveSpawnData;

    /// <summary>Who waits in the floor's boss room.</summary>
    public SpawnData? boss;

    /// <summary>What the chest at the end holds the first time, and every time after it.</summary>
    public List<Prize> firstTimePrizes = [], secondaryPrizes = [];

    /// <summary>Comes on top for as long as the player does not own it.</summary>
    public List<Prize> inventoryCheckPrizes = [];

    /// <summary>What coins are worth on this floor.</summary>
    public float coinMultiplier = 1;

    RoomKeys[,]? cells;

    /// <summary>The floor by x, from the left, and y, from below.</summary>
    public RoomKeys[,] roomArray => cells ??= ReadRows();

    public string Title => GetTitle();

    public List<Prize> SecondaryPrizes => GetSecondaryPrizes();

    /// <summary>On the training ground, where no operations are played, nobody knows how far the others have come.</summary>
    bool HasFixedLevel => operationType is OperationType.REGULAR or OperationType.END_GAME || !RiftManager.InstanceIsInitialized;

    public string GetTitle() =>
        $"{CVLocalization.GetTranslation(titleKey)} - {(HasFixedLevel ? customLevelNumber : RiftManager.Instance.GetInfiniteNumber(this))}";

    /// <summary>Infinite operations begin where the player got to in this season.</summary>
    public int GetStartingLevel() => HasFixedLevel ? enemyStartLevel : RiftManager.Instance.GetRiftStartingLevel();

    public string GetEnemyLevelText() => HasFixedLevel ? $"{enemyStartLevel}-{enemyStartLevel + Levels - 1}" : $"{RiftManager.Instance.GetRiftStartingLevel()}";

    public bool IsUnlocked() => OperationManager.Instance.FocussedOperationID() >= id;

    public List<Prize> GetSecondaryPrizes() =>
        inventoryCheckPrizes.Count == 0 ? secondaryPrizes : [.. secondaryPrizes, .. inventoryCheckPrizes.Where(prize => !PlayfabManager.HasItem(prize.ID))];

    /// <summary>Whoever waits at the end, alone; nothing where there is no boss. Each size that it is shown in needs a picture of its own.</summary>
    public Image? TakeBossPicture() => boss is null ? null : ModelImage.Of(UnitManager.Instance.enemyUnits[boss.possibleUnits[0]].modelPrefab!, yaw: 155);

    RoomKeys[,] ReadRows()
    {
        var floor = new RoomKeys[rows.Max(row => row.Length), rows.Length];
        for (var row = 0; row < rows.Length; row++)
            for (var x = 0; x < rows[row].Length; x++) floor[x, rows.Length - 1 - row] = rows[row][x];
        return floor;
    }
}
