using System.Text.Json;
using Corvane.Server.Contract;

/// <summary>Keeps what the player has taken of the two reward tracks, says what can be taken, and grants it.</summary>
public sealed class TimelineManager : PlayFabSingleton<TimelineManager>
{
    internal SaveSlot Slot { get; }

    public ServerData serverData = new();

    public TimelineManager() => Slot = new SaveSlot(() => ServerDictionary);

    /// <summary>A prize was taken, or given back since it could not be granted, or a new season has begun.</summary>
    public static event Action? SE_ClaimsChanged;

    public static TimelinePrizesSO TimelinePrizesSo => TimelinePrizesSO.Instance;

    public Dictionary<string, string> ServerDictionary => new() { [UserDataKeys.TimelineData] = SerializeData() };

    public override void Initialise(IReadOnlyDictionary<string, UserDataSlot> userData)
    {
        if (Slot.HasToRead()) DeserializeData(userData, () => ServerDataInitialized = true);
        else ServerDataInitialized = true;
    }

    /// <summary>A player without a record gets one, which is saved at once.</summary>
    public void DeserializeData(IReadOnlyDictionary<string, UserDataSlot> result, Action? callback)
    {
        Slot.Clear();
        Replace(Slot.Read<ServerData>(result, UserDataKeys.TimelineData) ?? ServerData.ForClasses(HeroManager.Instance.allShipData.Count));
        if (result.ContainsKey(UserDataKeys.TimelineData)) callback?.Invoke();
        else Slot.ForcePush(callback);
    }

    public string SerializeData() => JsonSerializer.Serialize(serverData, Wire.Json);

    public void Push(Action? callback = null) => Slot.Push(callback);

    /// <summary>Takes over a record. Steps that are newer than it begin unclaimed.</summary>
    public void Replace(ServerData record)
    {
        serverData = record;
        record.AddMissing();
        SE_ClaimsChanged.Raise();
    }

    /// <summary>How far the player has come: the level of the class that is played, or the trophies of the season.</summary>
    public static int GetCurrentCurrency(TimelineViewType type) => type switch
    {
        TimelineViewType.meteor => HeroManager.Instance.GetClassLevel(),
        TimelineViewType.paragon => CurrencyManager.Instance.LocalTrophies,
        _ => 0,
    };

    /// <summary>
    /// How far a bar has come that leads from one class level over the next to the one after it: the second half is the way to the next level.
    /// </summary>
    public static float GetXpProgressForPrizes() => HeroManager.Instance.GetClassProgress() * 0.5f + 0.5f;

    public static IReadOnlyList<TimelinePrize> GetPrizesOfType(TimelineViewType type) => type switch
    {
        TimelineViewType.meteor => TimelinePrizesSo.ClassTimelinePrizes,
        TimelineViewType.paragon => TimelinePrizesSo.SeasonTimelinePrizes,
        _ => [],
    };

    /// <summary>All steps of a track with what was taken of them. The records hold one claim for each hero class, of which the first counts.</summary>
    public List<TimelinePrizeData> GetTimelinePrizeData(TimelineViewType type) => type switch
    {
        TimelineViewType.meteor => Pair(GetPrizesOfType(type), serverData.classTimelineRewards),
        TimelineViewType.paragon => Pair(GetPrizesOfType(type), serverData.paragonRewards),
        _ => [],
    };

    /// <summary>The five steps around the player, for a display that has no room for more: the first of them, and their number.</summary>
    public static (int Start, int Count) GetAroundTimelinePrizes(TimelineViewType type)
    {
        const int Shown = 5;
        var steps = GetPrizesOfType(type);
        if (steps.Count < Shown) throw new NotImplementedException("Timeline must have 5 or more prizes. Or someone must write a more complicated method...");
        var reached = steps.TakeWhile(IsReached).Count() - 1;
        var start = reached > steps.Count - Shown - 1 ? steps.Count - Shown : reached - reached % Shown;
        return (reached < Shown ? 0 : start, Shown);
    }

    public static bool IsReached(TimelinePrize step) =>
        GetCurrentCurrency(step is ParagonTimelinePrize ? TimelineViewType.paragon : TimelineViewType.meteor) >= step.CurrencyRequired;

    /// <summary>Whether a step's own prize can be taken, and that of the season pass.</summary>
    public static (bool Standard, bool Ticket) GetCollectableStates(TimelinePrizeData step)
    {
        var isReached = IsReached(step.PrizeData);
        return (isReached && !step.ServerData.standardCollected, isReached && step.TicketPrize is not null && !step.IsTicketCollected
            && PlayfabManager.PlayerHasPremiumPass);
    }

    /// <summary>Takes whatever these steps have for the player, and shows it. What cannot be granted can be taken again.</summary>
    public void Collect(IEnumerable<TimelinePrizeData> steps, Action? onComplete = null)
    {
        var prizes = new List<Prize>();
        Action takeBack = SE_ClaimsChanged.Raise;
        foreach (var step in steps)
        {
            var (standard, ticket) = GetCollectableStates(step);
            if (standard) Take(step.PrizeData.Prize, isTaken => step.ServerData.standardCollected = isTaken);
            if (ticket) Take(step.TicketPrize!, isTaken => ((TimelineParagonRewardServer)step.ServerData).ticketCollected = isTaken);
        }
        if (prizes.Count == 0) return;
        PrizeManager.Instance.Claim(Slot, prizes, combinedPrizes: true, takeBack, onComplete);
        SE_ClaimsChanged.Raise();

        void Take(Prize prize, Action<bool> mark)
        {
            prizes.Add(prize);
            mark(true);
            takeBack = (() => mark(false)) + takeBack;
        }
    }

    public void ColletAllAvailableClassPrizes() => Collect(GetTimelinePrizeData(TimelineViewType.meteor));

    /// <summary>The season pass has just been bought: everything that it gives for what the player has reached comes at once.</summary>
    public void ColletAllAvailableSeasonPrizes()
    {
        // The locks open also when nothing is due yet.
        SE_ClaimsChanged.Raise();
        Collect(GetTimelinePrizeData(TimelineViewType.paragon));
    }

    public bool ShouldShowPlayerUINotification() => IsAnythingWaiting(TimelineViewType.meteor);
    public bool ShouldShowSeasonUINotification() => IsAnythingWaiting(TimelineViewType.paragon);

    bool IsAnythingWaiting(TimelineViewType type) =>
        ServerDataInitialized && GetTimelinePrizeData(type).Exists(step => !step.ServerData.standardCollected && IsReached(step.PrizeData));

    static List<TimelinePrizeData> Pair(IEnumerable<TimelinePrize> steps, IEnumerable<TimelineRewardServer> claims)
    {
        var first = claims.DistinctBy(claim => claim.rewardId).ToDictionary(claim => claim.rewardId);
        return [.. steps.Select(step => new TimelinePrizeData(step, first[step.rewardId]))];
    }

    /// <summary>The claims as they are saved.</summary>
    public sealed class ServerData
    {
        public List<TimelineRewardServer> classTimelineRewards = [];
        public List<TimelineParagonRewardServer> paragonRewards = [];

        /// <summary>The record of a player who has taken nothing yet.</summary>
        internal static ServerData ForClasses(int count) => new()
        {
            classTimelineRewards = [.. Enumerable.Repeat(TimelinePrizesSo.ClassTimelinePrizes, count).SelectMany(steps => steps)
                .Select(step => new TimelineRewardServer { rewardId = step.rewardId })],
        };

        internal void AddMissing()
        {
            classTimelineRewards ??= [];
            paragonRewards ??= [];
            Add(classTimelineRewards, TimelinePrizesSo.ClassTimelinePrizes);
            Add(paragonRewards, TimelinePrizesSo.SeasonTimelinePrizes);
        }

        static void Add<T>(List<T> claims, IEnumerable<TimelinePrize> steps) where T : TimelineRewardServer, new()
        {
            foreach (var step in steps)
                if (!claims.Exists(claim => claim.rewardId == step.rewardId)) claims.Add(new T { rewardId = step.rewardId });
        }
    }
}
