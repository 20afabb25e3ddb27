/*
 * Shows the days of the login calendar in a grid seven wide. Opening the panel asks for the
 * server's time, and only the answer makes ShowDays build the cells, so the list is empty until
 * then. The counter of openings ties each answer to the request it belongs to. Closing destroys
 * the cells, and a failed claim, while the panel is shown, builds them anew from the manager's
 * data.
 */
using Corvane.UI;

/// <summary>The login calendar: a present for each day. One is open at a time, a full day after the last one by the server's clock.</summary>
public sealed class DailyLoginRewardsPanel : UIPanel
{
    const int DaysInRow = 7;
    const float CellHeight = 184, Gap = 18;

    static readonly ViewPart Part = new(() => new DailyLoginRewardsPanel().Build(), viewName.dailyLoginRewardsView)
        { IsWelcome = () => DailyLoginRewardManager.Instance.OrNone() is { IsAnythingWaiting: true } };

    public readonly SceneObject gridViewParent = new("days", new Element());
    public readonly List<DailyLoginRewardCell> listItems = [];
    public readonly ScrollView scrollRect;

    readonly SceneObject scroll;
    float laidHeight;

    /// <summary>Counts the openings, so that a late answer to an earlier one builds nothing.</summary>
    int openings;

    public DailyLoginRewardsPanel()
    {
        scroll = Parts.Scroll(gridViewParent);
        scrollRect = scroll.Get<ScrollView>()!;
    }

    public void Setup()
    {
        var opening = ++openings;
        if (PlayfabManager.Instance.OrNone() is { } account) account.FetchCurrentServerTime(_ =>
        {
            // Both Setup and Cleanup raise the counter. If the panel closes and opens again while
            // request 1 is under way, the counter stands at 3, so answer 1 is dropped and answer 3
            // builds the days.
            if (!IsGone && opening == openings) ShowDays();
        });
    }

    public void Cleanup()
    {
        openings++;
        foreach (var cell in listItems) cell.Object.Destroy();
        listItems.Clear();
    }

    protected override void OnPanelOpen()
    {
        Setup();
        base.OnPanelOpen();
    }

    protected override void OnPanelClose()
    {
        Cleanup();
        base.OnPanelClose();
    }

    /// <summary>All weeks together fill a high window.</summary>
    protected override void OnFrame()
    {
        // Without cells there would be no rows to divide by, and the height is not noted yet, so
        // the layout still happens once they arrive.
        if (scrollRect.ActualSize.Y == laidHeight || listItems.Count == 0) return;
        laidHeight = scrollRect.ActualSize.Y;
        // Rounds up to whole rows: 28 days give 34 / 7 = 4, and 29 give 5. With 4 rows in a height
        // of 900 a cell gets 918 / 4 - 18 = 211.5, and four of them with three gaps fill the 900
        // again.
        var weeks = (listItems.Count + DaysInRow - 1) / DaysInRow;
        gridViewParent.Get<Element>()!.Flow = new Grid { Columns = DaysInRow, Cell = new(0, MathF.Max(CellHeight, (laidHeight + Gap) / weeks - Gap)),
            Gap = Gap };
    }

    /// <summary>
    /// Bound to the life of the panel and not to its opening, which is why ShowDaysAgain checks
    /// whether it is shown.
    /// </summary>
    protected override void OnCreated() => DailyLoginRewardManager.SE_ClaimFailed += ShowDaysAgain;
    protected override void OnDestroyed() => DailyLoginRewardManager.SE_ClaimFailed -= ShowDaysAgain;

    void ShowDaysAgain()
    {
        if (!Get<ViewElement>()!.IsShown) return;
        // ShowDays adds to listItems, so the old cells must go first or the days would be listed
        // twice.
        Cleanup();
        Setup();
    }

    SceneObject Build() => Screens.Full(viewName.dailyLoginRewardsView, this, scroll);

    void ShowDays()
    {
        if (DailyLoginRewardManager.Instance.OrNone() is not { serverData.LoginRewards: { } days } calendar) return;
        var next = calendar.GetNextClaimableRewardId();
        gridViewParent.Fill(days, day =>
        {
            var cell = new DailyLoginRewardCell();
            listItems.Add(cell);
            var built = cell.Build();
            cell.Setup(day.Id, day.Claimed, day.Id == next && calendar.IsAnythingWaiting,
                DailyLoginRewardManager.rewards.DailyLoginRewards.Find(known => known.rewardId == day.Id)!.Prize);
            return built;
        });
        var today = listItems.FindIndex(cell => cell.isClaimable);
        // If a present is waiting, the one after it is tempting; if not, the next claimable day
        // itself is. The range check below covers a last day with none after it.
        var tomorrow = today >= 0 ? today + 1 : listItems.FindIndex(cell => cell.id == next);
        if (tomorrow >= 0 && tomorrow < listItems.Count) listItems[tomorrow].Tempt();
        // Indexes 0 to 6 are the first row, so only a day from the second row on is scrolled to.
        if (today >= DaysInRow) StartRoutine(AutoScrollPrizeList(listItems[today].backing));
    }

    /// <summary>Brings a day into view once the grid has its size.</summary>
    IEnumerator<Wait> AutoScrollPrizeList(Element target)
    {
        yield return Wait.EndOfFrame;
        scrollRect.Centre(target);
    }
}
