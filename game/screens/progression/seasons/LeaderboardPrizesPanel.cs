/*
 * Lists the closed leaderboard chests from the player's inventory and opens them all with one
 * press. Each opening of the panel runs Show, which reads the inventory anew, rebuilds the tiles
 * and switches between the button and the words for an empty list. OpenPrizes starts the routine
 * Open, which asks the server for one chest after another, runs Show again and then leads to the
 * prize panel or to an error message.
 */
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>The chests that the boards of a season have left the player, with what is in them, and the way to open them.</summary>
public sealed class LeaderboardPrizesPanel : UIPanel
{
    const float TileSize = 168;

    static readonly ViewPart Part = new(() => new LeaderboardPrizesPanel().Build(), viewName.leaderboardPrizesView);

    public readonly CVButton openButton = new();

    readonly SceneObject rewardViewParent = new("chests", new Element { FitsHeight = true, Flow = new Grid { Columns = 1, Cell = new(0, 296), Gap = 28 } });
    readonly SceneObject nothing = Parts.Words("NoChests", color: Style.Quiet), open;
    Routine? opening;

    public LeaderboardPrizesPanel()
    {
        openButton.Clicked.Bind(OpenPrizes);
        open = Parts.MainButton(openButton, Parts.Words("OpenChests", Style.Body, Style.Ground, TypeWeight.Bold)).ByEnter();
    }

    /// <summary>The chests that are still closed.</summary>
    public List<ItemInstance> prizeContainers { get; private set; } = [];

    /// <summary>Opens all chests, and shows what has really come out. Whoever presses again meanwhile changes nothing.</summary>
    public void OpenPrizes()
    {
        // The pattern holds when opening is null or its routine is over, so a new routine starts
        // only when none is running. This keeps a second press from sending the same chests again.
        if (opening is not { IsOver: false }) opening = StartRoutine(Open(prizeContainers));
    }

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        Show();
    }

    SceneObject Build() => Screens.Full(viewName.leaderboardPrizesView, this, nothing, Parts.Scroll(rewardViewParent),
        new SceneObject("foot", new Element { Size = new(0, Style.Tap), Flow = new Row { Along = Align.Middle } }).With(open));

    void Show()
    {
        prizeContainers = PlayfabManager.InventoryItems.FindAll(PlayfabManager.IsLeaderboardPrize);
        rewardViewParent.Fill(prizeContainers, Chest);
        // The inner assignment sets the button and its value is negated for the words, so exactly
        // one of the two is seen.
        nothing.IsActive = !(open.IsActive = prizeContainers.Count > 0);
    }

    IEnumerator<Wait> Open(List<ItemInstance> chests)
    {
        var prizes = new List<Prize>();
        // Each request is waited for before the next is sent. The loop runs over the list that was
        // handed in, so Show can replace prizeContainers without disturbing it.
        foreach (var chest in chests)
            yield return Wait.For(StartRoutine(PlayfabManager.MakeAwaitableAPICall(done => PlayfabManager.Instance.OpenContainerItem(chest.ItemInstanceId,
                isOpen =>
            {
                // Only a chest that the server has opened adds its prizes. done is called on
                // failure too, because the routine waits for it before it goes on to the next
                // chest.
                if (isOpen) prizes.AddRange(BundleHelper.GetContainerPrizes(chest.ItemId));
                done();
            }))));
        // The list is read again before the reveal, so chests that are no longer in the inventory
        // leave the screen and those that failed can be tried again.
        Show();
        if (prizes.Count > 0) PrizeManager.Instance.ShowPrizePanelWithPrizes(prizes, "leaderboard_position_reward", combinedPrizes: true,
            addCurrentViewToStack: false, hideCurrentView: true, null);
        else AlertModule.Instance.OrNone()?.Show(CVLocalization.GetTranslation("ClaimFailed"), AlertType.ERROR);
    }

    static SceneObject Chest(ItemInstance chest)
    {
        // A chest without a definition is still listed, with a plain border, no picture and an
        // empty name.
        var definition = DataStore.ServerBundleLookup[chest.ItemId];
        return new SceneObject("chest",
            new Panel { Corner = Style.WideCorner, Color = Style.Ground.WithAlpha(0.6f), Border = definition?.rarityData.color ?? Style.Line,
            Flow = new Row { Padding = new(28, 20), Gap = 28 } }).With(
            new SceneObject("picture", new ImageBox { Image = definition?.icon, Size = new(248) }),
            new SceneObject("content", new Element { Share = 1, FitsHeight = true, Flow = new Column { Gap = 20 } }).With(
                Parts.Words(definition?.displayName ?? "", Style.Body, weight: TypeWeight.Bold, wraps: true),
                new SceneObject("tiles", new Element { Size = new(0, TileSize), Flow = new Row { Gap = 14 } })
                    .With([.. BundleHelper.GetContainerPrizes(chest.ItemId).Select(prize => RewardModule.Still(prize, TileSize))])));
    }
}
