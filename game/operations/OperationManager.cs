using System.Text.Json;
using Corvane.Server.Contract;

/// <summary>Keeps which operations the player has completed, and with that which ones are open.</summary>
public sealed class OperationManager : PlayFabSingleton<OperationManager>
{
    public const string OPERATION_DATA_KEY = UserDataKeys.OperationData;

    /// <summary>Records of old counted operations from 1; now their ids are ten apart.</summary>
    const int IdsApart = 10;

    const int FirstId = 1, LastRegularId = 60, FirstEndGameId = 61, FirstInfiniteLevel = 120, EverythingOpen = 999;

    readonly SaveSlot slot;

    public ServerData serverData = new();

    public OperationManager() => slot = new SaveSlot(() => ServerDictionary);

    /// <summary>Something is not saved yet.</summary>
    public bool IsDirty { get => slot.IsDirty; set => slot.IsDirty = value; }

    public Dictionary<string, string> ServerDictionary => new() { [OPERATION_DATA_KEY] = SerializeData() };

    /// <summary>The level that a class is measured by: beyond the last regular operation all classes are alike.</summary>
    public static int OperationFromPlayerLevel(int playerLevel) => playerLevel < LastRegularId ? playerLevel : FirstEndGameId;

    public static string GetOperationEnemyText(int operationLevel) => CVLocalization.GetTranslation("Enemy Levels") + operationLevel;

    protected override void OnStart() => PlayfabManager.Instance.OrNone()?.TimedSaves.Add(() => Push());

    public override void Initialise(IReadOnlyDictionary<string, UserDataSlot> userData)
    {
        if (slot.HasToRead()) DeserializeData(userData);
        ServerDataInitialized = true;
    }

    /// <summary>A player without a record gets one, made from the older record of the hero class if there is one.</summary>
    public void DeserializeData(IReadOnlyDictionary<string, UserDataSlot> result, Action? callback = null)
    {
        slot.Clear();
        serverData = slot.Read<ServerData>(result, OPERATION_DATA_KEY) ?? new ServerData();
        if (!result.ContainsKey(OPERATION_DATA_KEY))
        {
            if (HeroManager.Instance.OrNone()?.GetCurrentShipServerData()?.Operations is { } old) ConvertOldDataToNew(old);
            ForcePush();
        }
        callback?.Invoke();
    }

    public void ConvertOldDataToNew(Operations oldData)
    {
        foreach (var old in oldData.CompletedOperations)
            serverData.OperationDatas.Add(new SingleOperationData((int)old.OperationName * IdsApart, completed: true, rewardCollected: false));
        IsDirty = true;
    }

    public string SerializeData() => JsonSerializer.Serialize(serverData, Wire.Json);

    public void Push(Action? callback = null) => slot.Push(callback);
    public void ForcePush(Action? callback = null) => slot.ForcePush(callback);
    public void Pull() => PlayfabManager.Instance.GetUserData([OPERATION_DATA_KEY], result => DeserializeData(result));

    public void ResetData()
    {
        serverData = new ServerData();
        ForcePush();
    }

    /// <summary>
    /// A floor was completed. What its chest holds is granted together with the record, so that it can neither get lost nor come again. Infinite operations
    /// leave no record.
    /// </summary>
    public void AddOperation(FloorData operationData, bool isDebug, List<Prize>? prizes = null)
    {
        if (operationData.operationType != OperationType.INFINITE) Record(operationData, isDebug);
        if (prizes is not { Count: > 0 }) Push();
        else slot.Claim(prizes, isGranted =>
        {
            if (!isGranted) prizes.ForEach(GrantAlone);
        });
    }

    public bool HasCompletedOperation(int operationID) => Find(operationID) is not null;
    public bool HasCollectedOperationRewards(int operationID) => Find(operationID) is { RewardCollected: true };
    public bool HasCompletedAnyOperations() => serverData.OperationDatas.Count > 0;
    public int HighestOperationID() => serverData.OperationDatas.Select(operation => operation.OperationID).DefaultIfEmpty().Max();

    /// <summary>
    /// The highest operation that is open: the next one after those completed, and in the end game as far as the best level of the season reaches.
    /// </summary>
    public int FocussedOperationID()
    {
        var best = PlayerManager.Instance.OrNone()?.HighestCurrentSeasonOperationLevel ?? 0;
        if (best >= FirstInfiniteLevel) return EverythingOpen;
        if (best >= LastRegularId) return FirstEndGameId + (best - LastRegularId) / IdsApart;
        var highest = HighestOperationID();
        return highest > LastRegularId ? FirstEndGameId : Math.Min(highest / IdsApart * IdsApart + IdsApart, LastRegularId);
    }

    /// <summary>The operation to play next. Newcomers begin with the one that was made for them, although another one is open too.</summary>
    public int NextOperationID() => HasCompletedAnyOperations() ? FocussedOperationID() : FirstId;

    void Record(FloorData operationData, bool isDebug)
    {
        if (Find(operationData.id) is not { } known)
        {
            serverData.OperationDatas.Add(new SingleOperationData(operationData.id, completed: true, rewardCollected: true));
            if (!isDebug)
                FirebaseAnalyticsService.Instance.OrNone()?.LogRavenholdOperationCompletedEvent(
                    HeroManager.Instance.GetClassLevel(), PlayerManager.Instance.GetSeasonLevel(), HeroManager.Instance.GetAverageLevelOfEquippedGear(),
                    operationData.id);
        }
        else if (known.RewardCollected) return;
        else known.RewardCollected = true;
        IsDirty = true;
    }

    /// <summary>For a record that cannot be written just now.</summary>
    static void GrantAlone(Prize prize)
    {
        if (prize.serverObject!.serverObjectType == ServerObjectType.VIRTUAL_CURRENCY)
            CurrencyManager.Instance.AddCurrency(prize.serverObject.serverID, prize.quantity, "", instantPush: true, logAnalytics: true);
        else
            for (var count = prize.quantity; count > 0; count--) PlayfabManager.Instance.OrNone()?.AddFoundItem(prize.serverObject.serverID);
    }

    SingleOperationData? Find(int operationID) => serverData.OperationDatas.Find(operation => operation.OperationID == operationID);

    /// <summary>The record as it is saved.</summary>
    public sealed class ServerData
    {
        public List<SingleOperationData> OperationDatas { get; set; } = [];
    }
}
