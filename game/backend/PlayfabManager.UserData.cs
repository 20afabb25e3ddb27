using Corvane.Server.Contract;

// The save slots of the player, and the mark of the finished tutorial.
public sealed partial class PlayfabManager
{
    static bool hasUserData;

    /// <summary>All save slots as they were at the check-in.</summary>
    public static IReadOnlyDictionary<string, UserDataSlot> userData = new Dictionary<string, UserDataSlot>();

    /// <summary>How often each kind of loot bot was opened. There is none before it was first read.</summary>
    public static Dictionary<string, int>? BotOpenData;

    public Action? OnGotAllUserData;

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

    /// <summary>Learns whether the tutorial is done. A player who is still in it starts each login with an empty inventory.</summary>
    public IEnumerator<Wait> CheckCompletedTutorial()
    {
        if (userData.TryGetValue(UserDataKeys.TutorialCompletion, out var slot))
        {
            HasCompletedTutorial = slot.Value == "true";
            if (HasCompletedTutorial || InventoryItems.Count == 0)
                yield break;
            yield return Wait.For(StartRoutine(MakeAwaitableAPICall(done => RemoveAllPlayerInventoryItems(InventoryItems, done))));
        }
        else
        {
            HasCompletedTutorial = false;
            yield return Wait.For(StartRoutine(MakeAwaitableAPICall(done => WriteTutorialFlag(_ => done()))));
        }
    }

    public void SetTutorialCompleted()
    {
        HasCompletedTutorial = true;
        WriteTutorialFlag(null);
    }

    void WriteTutorialFlag(Action<bool>? callback) => UpdateUserData(
        new Dictionary<string, string> { [UserDataKeys.TutorialCompletion] = HasCompletedTutorial ? "true" : "false" }, callback);

    static Dictionary<string, UserDataSlot> Slots(Dictionary<string, string> data) =>
        data.ToDictionary(slot => slot.Key, slot => new UserDataSlot(slot.Value));
}
