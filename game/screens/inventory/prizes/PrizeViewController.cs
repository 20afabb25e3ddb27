/*
 * Reveals won prizes one at a time, each waiting for the claim button. ShowPrizes queues them and
 * starts GivePrize, which hides the last prize, fills the tile or the artifact card and starts
 * ShowPrizeAnimation, which brings the button back. OnClaimButtonPress then goes on to the next
 * prize or to Finish, which leaves the view and runs the completion. The queue, the count of
 * prizes shown and the busy flag are shared by all these routines, and CleanUp resets them and
 * runs a completion that is still waiting.
 */
using Corvane.UI;

/// <summary>
/// The prize reveal: shows the player what it has been given, one thing after another. Everything was granted before, so that an interrupted reveal loses
/// nothing.
/// </summary>
public sealed class PrizeViewController : Component
{
    const float Quick = 0.1f, TileScale = 2.3f, ModelSize = 700, GunSize = 860, ModelAbove = -160, TileBesideStats = -350, Sway = 25, SecondsOfSway = 3,
        SecondsToStats = 0.5f, ClaimBottom = 52;

    /// <summary>From the top: a gun has more to tell than other items.</summary>
    const float StatsOfWeapon = 137, StatsOfOthers = 223;

    /// <summary>
    /// Artifacts that the player had in their highest rank, each shown before the moonstones that it turned into. Whoever collects loot fills it.
    /// </summary>
    public static readonly List<PlayerPrizeReward> duplicateRewards = [];

    public readonly RewardModule rewardModule = new(TileScale) { ShowAmountLabel = false };
    public readonly ArtifactModule artifactModule = new() { showFoundInButton = false, forceNoAssignButton = true, animateStarDisplay = true,
        animateRankDisplay = true };
    public readonly ItemDetailsPopupStatView itemStatView = new();
    /// <summary>
    /// The button doesn't enable itself when shown: ShowPrizeAnimation turns it on and
    /// HideClaimButton turns it off.
    /// </summary>
    public readonly CVButton claimButton = new() { disableAfterClick = false, enableOnShow = false, showDisabledAlpha = false };
    public readonly Label _prizeName = new() { Spot = Spot.Bottom, Position = new(0, -284), Size = new(1100, 76), TypeSize = Style.Title,
        Weight = TypeWeight.Bold };
    public readonly Label rarityName = new() { Spot = Spot.Bottom, Position = new(0, -240), Size = new(600, 40), TypeSize = Style.Body,
        Weight = TypeWeight.Bold };
    public readonly Label _prizeQuantity = new() { Spot = Spot.Bottom, Position = new(0, -182), Size = new(600, 52), TypeSize = Style.Heading,
        Weight = TypeWeight.SemiBold, Color = Style.Quiet };
    public readonly Label rewardsRemainingLabel = new() { Size = new(0, 60), FitsWidth = true, TypeSize = Style.Body, Weight = TypeWeight.Bold };
    public readonly SceneObject rewardsRemainingInfo, _itemParent;

    public SoundData? collectSFX = App.Definitions.Find<SoundData>("pickup");

    readonly Beams light = new() { Position = new(0, ModelAbove), Opacity = 0 };
    readonly Element tile, card, claim;
    readonly SceneObject claimPlace;

    /// <summary>
    /// Prizes stay in the list after they were shown, until Finish or CleanUp replaces it.
    /// </summary>
    List<PlayerPrizeReward> prizes = [];
    /// <summary>
    /// How many prizes were shown, and so also the index of the next one.
    /// </summary>
    int prizeCount;
    /// <summary>
    /// True from the start of a reveal until the prize has grown to its size, and all through
    /// Finish until it leaves. Claims are ignored meanwhile.
    /// </summary>
    bool _isShowingPrize;
    Action? onCompleteAction;

    public PrizeViewController()
    {
        claimButton.Clicked.Bind(OnClaimButtonPress);
        var button = Parts.MainButton(claimButton, Parts.Words("ClaimPrize", color: Style.Ground, weight: TypeWeight.Bold)).ByEnter();
        button.Add(new KeyTouch { Key = Key.Space });
        button.Add(new KeyTouch { Key = Key.Enter });
        tile = new Element { Position = new(0, ModelAbove), Size = new(RewardModule.Size * TileScale) };
        (artifactModule.icon.Size, artifactModule.rarityBacking.Size) = (new(260), new(290));
        // Moves the card up by half of what the button takes at the bottom, which centres it in
        // the room above. A button 88 high would give -(52 + 88) / 2 = -70.
        card = new Element { Position = new(0, -(ClaimBottom + Style.Tap) / 2), Size = new(900, 700), Flow = new Row { Across = Align.Stretch } };
        claim = new Element { Spot = Spot.Bottom, Position = new(0, -ClaimBottom), Size = new(320, Style.Tap), Flow = new Row() };
        claimPlace = new SceneObject("claim", claim).With(button);
        rewardsRemainingInfo = Parts.Pill(Icons.Gift, rewardsRemainingLabel);
        var badge = rewardsRemainingInfo.Get<Panel>()!;
        (badge.Spot, badge.Position) = (Spot.TopRight, new(-56, 48));
        _itemParent = Parts.Card(itemStatView.Build());
        var stats = _itemParent.Get<Panel>()!;
        (stats.Spot, stats.Position, stats.Size) = (Spot.Top with { Pivot = default }, new(0, StatsOfOthers), new(560, 0));
        // The stats fade in half a second after they are activated, when the tile has already
        // moved aside.
        _itemParent.Add(new TweenAnimation { way = Entrance.Fade with { Delay = SecondsToStats } });
        _itemParent.IsActive = false;
    }

    /// <summary>Until the player is on the way out, which brings what follows the last prize.</summary>
    public bool HasPrizes => prizes.Count > 0 || _isShowingPrize;

    /// <summary>The player has seen everything.</summary>
    public Signal E_FinishedShowingPrizes { get; } = new();

    public SceneObject Build() => new SceneObject("reveal", new Element { Spot = Spot.All }, this).With(
        light.Build(),
        new SceneObject("tile", tile).With(rewardModule.Build()),
        new SceneObject("card", card).With(artifactModule.Build().Wide()),
        _itemParent, new SceneObject("name", _prizeName), new SceneObject("rarity", rarityName), new SceneObject("quantity", _prizeQuantity),
        rewardsRemainingInfo, claimPlace);

    /// <summary>
    /// Expects the prize view to be open. What comes while others are shown joins them. The completion runs when the player has seen everything, and never for
    /// an empty list.
    /// </summary>
    public void ShowPrizes(List<PlayerPrizeReward>? prizes, Action? onComplete)
    {
        // Here the completion is dropped and the player is sent to the main view.
        if (prizes is not { Count: > 0 })
        {
            ViewManager.instance.ChangeView(viewName.mainView);
            return;
        }
        // Duplicates go into the list that the caller passed, so it can be longer afterwards.
        ShowDuplicatesIn(prizes);
        // Completions add up: if a second batch joins the first, both run, once, after the last
        // prize.
        onCompleteAction += onComplete;
        // Has to be read before the new prizes are added, or it would always be true and no reveal
        // would start. During Finish the list is already empty, so late prizes start a reveal of
        // their own.
        var isUnderWay = this.prizes.Count > 0;
        this.prizes.AddRange(prizes);
        if (isUnderWay)
        {
            UpdatePrizesRemaining();
            return;
        }
        rewardsRemainingInfo.IsActive = false;
        _isShowingPrize = true;
        StartRoutine(GivePrize(this.prizes[0]));
    }

    public void OnClaimButtonPress()
    {
        // The keys and the simulation end up here as well as taps, so the check can't be left to
        // the look of the button.
        if (_isShowingPrize || prizes.Count == 0) return;
        _isShowingPrize = true;
        HideClaimButton();
        // With three prizes the count is 1 after the first, so the next is prizes[1]. At 3 nothing
        // is left and Finish runs.
        StartRoutine(prizeCount < prizes.Count ? GivePrize(prizes[prizeCount]) : Finish());
    }

    public void CleanUp()
    {
        // The routines go first, as a running one would go on changing what is reset below.
        StopRoutines();
        HideClaimButton();
        foreach (var shown in new[] { tile, card })
        {
            shown.Place.StopTweens();
            shown.Place.LocalScale = default;
        }
        light.StopTweens();
        light.Opacity = 0;
        _itemParent.IsActive = rewardsRemainingInfo.IsActive = false;
        _prizeName.Text = rarityName.Text = _prizeQuantity.Text = "";
        // Taken out before the reset and raised after it, so that a completion which shows new
        // prizes starts from an empty state and isn't wiped.
        var complete = onCompleteAction;
        (prizes, prizeCount, _isShowingPrize, onCompleteAction) = ([], 0, false, null);
        rewardModule.Clear();
        // Whoever is hit before everything was seen has it all the same.
        complete.Raise();
    }

    protected override void OnCreated()
    {
        PrizeManager.Instance.OrNone()?.PrizeViewController = this;
        CleanUp();
    }

    static void ShowDuplicatesIn(List<PlayerPrizeReward> prizes)
    {
        var next = 0;
        // The i++ in the insert steps over the moonstones that have just moved back, so they don't
        // match twice. With moonstones, gun, moonstones and the duplicates A and B, the result is
        // A, moonstones, gun, B, moonstones.
        for (var i = 0; i < prizes.Count && next < duplicateRewards.Count; i++)
            if (prizes[i].serverObject?.localItemID == nameof(PlayFabVirtualCurrency.MS)) prizes.Insert(i++, duplicateRewards[next++]);
        // The list is static, so duplicates without matching moonstones are dropped here and don't
        // turn up in a later reveal.
        duplicateRewards.Clear();
    }

    IEnumerator<Wait> GivePrize(PlayerPrizeReward prize)
    {
        // The old prize has to be out of sight before the shared tile and card are filled anew.
        yield return Wait.For(StartRoutine(HidePrizeAnimation()));
        var definition = prize.serverObject!;
        if (definition is ArtifactData artifact) SetupArtifact(artifact, prize.maxedDuplicate);
        else rewardModule.Setup(definition, 0);
        StandFree(definition);
        // A gun is long and flat, and leaves the most room.
        rewardModule.iconImage.Size = new(definition is WeaponItemData ? GunSize : ModelSize);
        // Not each prize has a model, and the material and the swaying apply only to one.
        if (rewardModule.TryGetCurrentObject() is { } model)
        {
            if (IsUnidentified(prize)) ItemData.ChangeRendererMaterials(model, EquippableItemData.UIUnidentifiedMaterial);
            ModelStage.Sway(model, definition.BestSide, Sway, SecondsOfSway);
        }
        SetItemDetailsView(prize);
        SetPrizeName(prize);
        SetQuantityText(prize.quantity);
        light.Color = definition.rarityData.color;
        StartRoutine(ShowPrizeAnimation(prize));
        // Raised before the label is updated, so the prize on show no longer counts as remaining:
        // the first of three leaves 2.
        prizeCount++;
        UpdatePrizesRemaining();
    }

    IEnumerator<Wait> HidePrizeAnimation()
    {
        tile.Place.ScaleTo(0, Quick).RealTime();
        light.FadeTo(0, Quick).RealTime();
        // Waiting for the card is enough, since tile and light take the same time. The tile is
        // cleared only then, so its content doesn't vanish while still visible.
        yield return Wait.For(card.Place.ScaleTo(0, Quick).RealTime());
        rewardModule.Clear();
        yield return Wait.RealSeconds(Quick);
    }

    IEnumerator<Wait> ShowPrizeAnimation(PlayerPrizeReward prize)
    {
        if (collectSFX is not null) SoundManager.Instance.OrNone()?.PlaySound(collectSFX);
        light.FadeTo(0.3f, 0.5f).RealTime();
        var shown = prize.serverObject is ArtifactData ? card : tile;
        yield return Wait.For(shown.Place.ScaleTo(1, Quick).Ease(Ease.OutBack).RealTime());
        // Lowered before the button is enabled, as a claim made while the flag is up would be
        // ignored.
        _isShowingPrize = false;
        yield return Wait.RealSeconds(Quick);
        claim.Place.StopTweens();
        claimButton.IsInteractive = true;
        claim.Place.ScaleTo(1, 0.2f).Ease(Ease.OutBack).RealTime();
        // In a debug build with the simulation running, each prize claims itself and the reveal
        // runs through without a player.
        if (App.Options.IsDebugBuild && RiftManager.ContinueSimulation) OnClaimButtonPress();
    }

    /// <summary>The list is dropped at once, so that a second tap ends nothing twice.</summary>
    IEnumerator<Wait> Finish()
    {
        (prizes, prizeCount) = ([], 0);
        tile.Place.StopTweens();
        tile.Place.ScaleTo(0, Quick).RealTime();
        yield return Wait.RealSeconds(Quick);
        // The view can't be left in the middle of another transition, and prizes may still arrive
        // during this wait.
        yield return Wait.Until(() => !ViewManager.IS_IN_TRANSITION);
        // More has come in the last moment, and the view stays for it.
        if (prizes.Count > 0) yield break;
        // Taken and cleared before leaving, because the out animation of the panel calls CleanUp,
        // which would otherwise run the completion a second time.
        var complete = onCompleteAction;
        (onCompleteAction, _isShowingPrize) = (null, false);
        ViewManager.instance.GoToPreviousView(() =>
        {
            E_FinishedShowingPrizes.Raise();
            complete?.Invoke();
        });
    }

    void SetupArtifact(ArtifactData artifact, bool isMaxed)
    {
        artifactModule.ForceNoAnimation = isMaxed;
        artifactModule.Setup(artifact);
        // New means the first rank, and not a duplicate of an artifact that was already at its
        // highest.
        artifactModule.SetNewTag(artifact.GetRank() == 1 && !isMaxed);
        artifactModule.SetMaxDuplicateTag(isMaxed);
    }

    /// <summary>The prize needs no tile here: its rarity stands below its name, and lights the room.</summary>
    void StandFree(ServerObject definition)
    {
        // The tag has to be read before it is hidden below; the other way round the rarity would
        // always be blank.
        rarityName.Text = rewardModule.rarityTag.IsActive ? rewardModule.rarityLabel.Text : "";
        rarityName.Color = definition.rarityData.color;
        rewardModule.innerRarityHighlight.IsHidden = true;
        rewardModule.rarityTag.IsActive = false;
        // The card of an artifact has it on itself.
        _prizeName.IsHidden = definition is ArtifactData;
    }

    /// <summary>The stats stand beside the tile, which makes room for them.</summary>
    void SetItemDetailsView(PlayerPrizeReward prize)
    {
        _itemParent.IsActive = prize.item is not null;
        // The tile stands in the middle for a prize without stats and 350 to the left for one with
        // them.
        var aside = tile.Position with { X = prize.item is null ? 0 : TileBesideStats };
        tile.MoveTo(aside, Quick).RealTime();
        // The light jumps while the tile glides, which isn't seen because HidePrizeAnimation has
        // faded it out.
        light.Position = aside;
        if (prize.item is null) return;
        itemStatView.Setup(prize.item);
        var stats = _itemParent.Get<Panel>()!;
        stats.Position = stats.Position with { Y = prize.item.ItemData is WeaponItemData ? StatsOfWeapon : StatsOfOthers };
    }

    void SetPrizeName(PlayerPrizeReward prize) =>
        _prizeName.Text = IsUnidentified(prize) ? StatLine.Unknown : CVLocalization.GetTranslation(prize.serverObject!.displayName);

    /// <summary>
    /// A single item shows no amount, and 1500 shows as "x 1,500" where the comma separates
    /// thousands.
    /// </summary>
    void SetQuantityText(int quantity) => _prizeQuantity.Text = quantity >= 2 ? "x " + quantity.ToString("N0") : "";

    void UpdatePrizesRemaining()
    {
        // Counts prizes already shown too, so the badge stays up to the last one, where it reads
        // 0. A lone prize has no badge unless others join it.
        rewardsRemainingInfo.IsActive = prizes.Count >= 2;
        rewardsRemainingLabel.Text = $"{prizes.Count - prizeCount}";
    }

    void HideClaimButton()
    {
        claim.Place.StopTweens();
        claim.Place.LocalScale = default;
        // A scale of zero only hides the button, so it is disabled as well.
        claimButton.IsInteractive = false;
    }

    /// <summary>Nobody knows a new legendary item.</summary>
    static bool IsUnidentified(PlayerPrizeReward prize) => prize.item?.ItemData.rarityData.rarity == Rarity.RarityKey.legendary;
}
