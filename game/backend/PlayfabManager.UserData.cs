using Corvane.Server.Contract;

// The save slots of the player, and the mark of the finished tutorial.
public sealed partial class PlayfabManager
{
    const string Finished = "true", Unfinished = "false";

    static bool hasUserData;

    readonly SaveSlot tutorialMark;

    /// <summary>All save slots as they were at the check-in.</summary>
    public static IReadOnlyDictionary<string, UserDataSlot> userData = new Dictionary<string, UserDataSlot>();

    /// <summary>How often each kind of loot bot was opened. There is none before it was first read.</summary>
    public static Dictionary<string, int>? BotOpenData;

    public Action? OnGotAllUserData;

    public PlayfabManager() => tutorialMark = new SaveSlot(() => new() { [UserDataKeys.TutorialCompletion] = HasCompletedTutorial ? Finished : Unfinished });

    public bool HasCompletedTutorial { get; private set; }

    /// <summary>Whether the store may offer the bonus of the first purchase with real money.</summary>
    public bool CanAdvertiseForFirstPurchaseExtras { get; set; }

    public void GetUserData(IReadOnlyList<string> keyList, Action<IReadOnlyDictionary<string, UserDataSlot>> successAction) =>
        Ask(new ReadUserData(keyList), data => successAction(Slots(data)));

    /// <summary>Writes save slots. The callback hears whether they are written: what was not has to be written again.</summary>
    public void UpdateUserData(IReadOnlyDictionary<string, string> data, Action<bool>? callback = null) =>
        Ask(new WriteUserData(data), _ => callback?.Invoke(true), () => callback?.Invoke(false), writesRecords: true);

    public void GetAllUserData(Action callback) => Ask(new ReadUserData(), data =>
    {
        userData = Slots(data);
        hasUserData = true;
        OnGotAllUserData.Raise();
        callback();
    }, callback);

    public void CheckUserData()
    {
        if (!userData.ContainsKey(UserDataKeys.RealMoneyPurchases))
            CanAdvertiseForFirstPurchaseExtras = true;
    }

    public void OnGotBotOpenData(IReadOnlyDictionary<string, UserDataSlot> result)
    {
        if (result.TryGetValue(UserDataKeys.BotOpenData, out var slot) && Json.TryRead<Dictionary<string, int>>(slot.Value, out var counts))
            BotOpenData = counts;
    }

    /// <summary>
    /// Learns whether the tutorial is done. A player who is still in it starts each login with an empty inventory; whoever has played on keeps everything.
    /// </summary>
    public IEnumerator<Wait> CheckCompletedTutorial()
    {
        if (!tutorialMark.HasToRead()) yield break;
        tutorialMark.Clear();
        var mark = userData.GetValueOrDefault(UserDataKeys.TutorialCompletion)?.Value;
        HasCompletedTutorial = mark is not (null or Unfinished) || HasPlayedOn();
        if (HasCompletedTutorial) tutorialMark.IsDirty = mark != Finished;
        else if (mark is null) yield return Wait.For(StartRoutine(MakeAwaitableAPICall(tutorialMark.ForcePush)));
        else if (InventoryItems.Count > 0)
            yield return Wait.For(StartRoutine(MakeAwaitableAPICall(done => RemoveAllPlayerInventoryItems(InventoryItems, done))));
    }

    /// <summary>The mark reaches the server, if not at once, then with a later save.</summary>
    public void SetTutorialCompleted()
    {
        HasCompletedTutorial = true;
        tutorialMark.ForcePush();
    }

    /// <summary>Nobody does this within the tutorial, so the mark alone has got lost.</summary>
    static bool HasPlayedOn() =>
        userData.ContainsKey(UserDataKeys.RealMoneyPurchases) || InventoryItems.Exists(item => !string.IsNullOrEmpty(item.UnitCurrency))
        || userData.GetValueOrDefault(UserDataKeys.OperationData) is { } slot
            && (!Json.TryRead<OperationManager.ServerData>(slot.Value, out var record) || record.OperationDatas.Count > 0);

    static Dictionary<string, UserDataSlot> Slots(Dictionary<string, string> data) =>
        data.ToDictionary(slot => slot.Key, slot => new UserDataSlot(slot.Value));
}
