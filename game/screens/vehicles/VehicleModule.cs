/*
 * Builds and runs one store card for a vehicle, with its model on a turntable beside it. Build
 * creates the tree and fills modelParent and values; Setup then binds a catalog item, spawns the
 * model and calls UpdateDisplay, which derives the buttons, stars, price and stat lines from the
 * current rank. Choosing, upgrading, inventory news and refreshes lead back to UpdateDisplay, so
 * the card keeps no copy of the rank. An upgrade is settled by the server first, and isPaying
 * blocks a second one until the answer is there.
 */
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>The card of a vehicle: how good it is and how much better the next rank would be, and the ways to buy, choose and upgrade it.</summary>
public sealed class VehicleModule : StoreModule
{
    const float Width = 640, moveY = 0.22f, moveTime = 1.4f, SecondsRound = 18, DropHeight = 13, DropTime = 0.42f;

    public static readonly Template Template = new("Store Vehicle", () => new VehicleModule().Build());

    public readonly Label displayNameLabel = new() { Size = new(0, 70), FitsWidth = true, TypeSize = Style.Title, Weight = TypeWeight.Bold,
        Across = Align.Start };
    public readonly Label followText = Parts.Text("", Style.Body, weight: TypeWeight.Bold),
        upgradeCost = Parts.Text("", Style.Body, Style.Ground, TypeWeight.Bold);
    public readonly Panel activeBorder = new() { Spot = Spot.All, IsFree = true, Corner = Style.WideCorner, Color = Color.Clear, Border = Style.Accent,
        BorderWidth = 5, TakesTouch = false, Opacity = 0 };
    /// <summary>
    /// The upgrade button does not come on merely by being shown: ResetUpgradeButton decides that
    /// from isPaying, so a payment under way keeps it off.
    /// </summary>
    public readonly CVButton equipButton = new() { disableAfterClick = false }, upgradeButton = new() { disableAfterClick = false, enableOnShow = false };
    public readonly StatPointDisplay topSpeedStatPointDisplay = new(), accelerationStatPointDisplay = new();

    /// <summary>Marks a vehicle that comes outside of operations too.</summary>
    public readonly SceneObject freeRoamObject;

    readonly Label description = new() { TypeSize = Style.Body, Color = Style.Quiet, Wraps = true, FitsHeight = true, Across = Align.Start };
    /// <summary>
    /// The value label of each stat under its name. Line fills it while the card is built, and
    /// SetStatValues reads it with the same names; a name that is missing here throws.
    /// </summary>
    readonly Dictionary<string, Label> values = [];
    readonly StarDisplay starDisplay;
    readonly SceneObject stars, lockedNote;
    /// <summary>
    /// Set in Build by Hangar.BuildTable, so Setup and Land work only on a card made through the
    /// Template.
    /// </summary>
    SceneObject modelParent = null!;

    /// <summary>The server has not answered yet, whatever the player looks at meanwhile.</summary>
    bool isPaying;

    public VehicleModule()
    {
        stars = StarDisplay.Build(VehicleData.MaxRank, 34, out starDisplay);
        followText.FitsWidth = upgradeCost.FitsWidth = levelLockText.FitsWidth = true;
        freeRoamObject = Parts.Button("Free Roam", OnFreeRoamButtonPressed, isRepeated: true);
        lockedNote = new SceneObject("lock",
            new Panel { Size = new(0, Style.Tap), Corner = Style.Corner, Color = Style.Ground.WithAlpha(0.6f), TakesTouch = false,
            Flow = new Row { Gap = 14, Along = Align.Middle } }).With(
            new SceneObject("sign", new ImageBox { Image = Icons.Lock, Size = new(40), Color = Style.Quiet }), new SceneObject("level", levelLockText));
    }

    /// <summary>
    /// Null until Setup has run, and Rank, UpdateDisplay and the button handlers all need it.
    /// </summary>
    public VehicleData data { get; private set; } = null!;

    /// <summary>
    /// Rank 0 stands for a vehicle that the player does not own; owned ones count from 1 to
    /// VehicleData.MaxRank.
    /// </summary>
    int Rank => data.GetRank() ?? 0;

    /// <summary>
    /// Once owned, a vehicle can only be upgraded, so the buying side of the base class is closed
    /// from rank 1 on.
    /// </summary>
    protected override bool IsForSale => Rank == 0 && base.IsForSale;

    public override void Setup(StoreItem item, string storeID, StoreLocation location)
    {
        // IsForSale reads data through Rank, so data has to be there before the base class can ask
        // for it.
        data = DataStore.VehicleLookup[item.ItemId]!;
        base.Setup(item, storeID, location);
        // The children are copied to an array first, because destroying them in the loop could
        // change the list that is being walked.
        foreach (var old in modelParent.Children.ToArray()) old.Destroy();
        var model = data.SpawnUIModel(modelParent);
        // The slow floating moves the model itself, while Land moves its parent. The two movements
        // therefore add up, and Land can stop its own tweens without ending this one.
        model.Place.LocalMoveTo(new(0, moveY, 0), moveTime).Ease(Ease.InOutSine).BackAndForth().RealTime();
        displayNameLabel.Text = CVLocalization.GetTranslation(data.displayName);
        description.Text = CVLocalization.GetTranslation(data.description);
        UpdateDisplay(animateDisplay: false);
    }

    public void UpdateDisplay(bool animateDisplay)
    {
        // Rank and choice are read once here, so that the whole card shows the same state.
        var (rank, isEquipped) = (Rank, VehicleManager.IsEquipped(data.localItemID));
        freeRoamObject.IsActive = data.freeRoam;
        followText.Text = CVLocalization.GetTranslation(isEquipped ? "Active" : "Inactive");
        // A fade still running from the last update would pull the opacity the other way.
        activeBorder.StopTweens();
        activeBorder.FadeTo(isEquipped ? 1 : 0, 0.2f).RealTime();
        // The animated path follows a finished upgrade, when the rank has already risen: going
        // from 2 to 3 plays the stars from rank - 1 = 2 to 3.
        if (animateDisplay) starDisplay.AnimateDisplayButton(rank - 1, rank, 1);
        else starDisplay.Setup(rank, 0, VehicleData.MaxRank);
        equipButton.Object.IsActive = rank != 0;
        // With rank 0 neither choosing nor upgrading is offered, from 1 to MaxRank - 1 both are,
        // and at MaxRank only choosing is left.
        upgradeButton.Object.IsActive = rank is >= 1 and < VehicleData.MaxRank;
        // Written for every rank, also for 0 and the last one, where the button that carries the
        // price is hidden.
        upgradeCost.Text = data.GetUpgradePrice(rank).ToString("N0");
        lockedNote.IsActive = rank == 0 && IsLevelLocked();
        SetBuyButtonState();
        SetStatValues(rank, isNew: animateDisplay);
    }

    /// <summary>It falls from the sky, as everywhere else.</summary>
    public void Land()
    {
        // A drop or bounce that is still running is ended first, or it would fight with the new
        // position. The parent then starts 13 up, falls faster and faster to its origin in 0.42
        // seconds, and is squashed once it arrives.
        modelParent.Place.StopTweens();
        modelParent.Place.LocalPosition = new(0, DropHeight, 0);
        modelParent.Place.LocalMoveTo(default, DropTime).Ease(Ease.InQuad).RealTime()
            .Then(() => modelParent.Place.PunchScale(new(0.12f, -0.2f, 0.12f), 0.4f, vibrato: 3, elasticity: 0.6f).RealTime());
    }

    /// <summary>Chooses the vehicle, or goes back to the one that everybody has. Nobody changes horses in the middle of a ride.</summary>
    public void OnEquipPressed()
    {
        // Without a local hero there is nobody to hand the vehicle to, so the press does nothing.
        if (HeroManager.localHero.OrNone() is not { super: var super }) return;
        if (super.IsActive)
        {
            AlertModule.Instance.Show(CVLocalization.GetTranslation("NoChangeOnRide"), AlertType.ERROR, 1);
            return;
        }
        if (VehicleManager.IsEquipped(data.localItemID)) VehicleManager.UnequipVehicle(data.localItemID);
        else VehicleManager.EquipVehicle(data.localItemID, SetDirty: true);
        // Read after the switch above, so the hero gets whatever VehicleManager now holds, whether
        // a vehicle was put on or taken off.
        super.SetStateLocalPlayer(VehicleManager.serverData.vehicleID);
        UpdateDisplay(animateDisplay: false);
    }

    /// <summary>The price and the copy that makes the next rank change hands together.</summary>
    public void OnUpgradePressed()
    {
        // Leaves on a payment under way, on a vehicle not owned and on the last rank; otherwise
        // the pattern also binds the rank, so the check and the price use the same value.
        if (isPaying || Rank is not (>= 1 and < VehicleData.MaxRank and var rank)) return;
        var price = data.GetUpgradePrice(rank);
        if (!CurrencyManager.Instance.HasEnoughCurrency(CurrencyManager.COIN_ID, price, out var amountShort))
        {
            // Offers to buy just the missing amount and ends here; the player has to press upgrade
            // again afterwards.
            PurchaseHelper.Instance.Setup(amountShort, CurrencyManager.COIN_ID);
            return;
        }
        // Set before the request goes out, so that the answer, however early it comes, finds the
        // flag up and can take it down.
        isPaying = true;
        upgradeButton.DisableButton();
        PlayfabManager.Instance.Settle(new Exchange { costs = { [CurrencyManager.COIN_ID] = price }, items = { [data.serverID] = 1 },
            spentOn = "upgrade_vehicle" }, settled =>
        {
            isPaying = false;
            // There are three ways out. A null answer shows an error and frees the button. Success
            // while the vehicle view is open plays the effect and leaves the button off. Success
            // after the player has gone elsewhere shows nothing and only frees the button, since
            // the next refresh draws the new rank.
            if (settled is null) AlertModule.Instance.Show(CVLocalization.GetTranslation("popup_error"), AlertType.ERROR);
            else if (ViewManager.instance.CurrentView?.name == viewName.vehicleView)
            {
                // A second click, while the screen fades, would pay for the next rank too: the button comes back with the panel.
                UpgradeEffectScreen.Instance.ShowEffect("upgradingVehicle", () => UpdateDisplay(animateDisplay: true));
                return;
            }
            ResetUpgradeButton();
        });
    }

    public void ResetUpgradeButton() => upgradeButton.Switch(!isPaying);

    public void OnFreeRoamButtonPressed() =>
        InformationPopup.Instance.Open(CVLocalization.GetTranslation("Free Roam"), CVLocalization.GetTranslation("Free Roam Description"));

    public override void OnRefresh()
    {
        ResetUpgradeButton();
        UpdateDisplay(animateDisplay: false);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        equipButton.Clicked.Bind(OnEquipPressed);
        upgradeButton.Clicked.Bind(OnUpgradePressed);
        // Every card listens, because choosing one vehicle also changes what the card of the
        // former one must show. OnDestroyed has to take the handler off again.
        VehicleManager.OnVehicleEquipped += OnVehicleSetActive;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // Without this the event would go on holding the destroyed card and calling UpdateDisplay
        // on it.
        VehicleManager.OnVehicleEquipped -= OnVehicleSetActive;
    }

    protected override void OnInventory(List<ItemInstance> inventory)
    {
        base.OnInventory(inventory);
        // The inventory can arrive before Setup has given the card a vehicle, and UpdateDisplay
        // cannot work without one.
        if (data is not null) UpdateDisplay(animateDisplay: false);
    }

    /// <summary>
    /// The id is not looked at: the card that loses the choice has to redraw as well as the one
    /// that gains it.
    /// </summary>
    void OnVehicleSetActive(string id) => UpdateDisplay(animateDisplay: false);

    /// <summary>Of a vehicle that the player owns its values and what the next rank adds; of any other the way from the first rank to the last.</summary>
    void SetStatValues(int rank, bool isNew)
    {
        // Damage and attack speed are held as fractions, so 0.25 is multiplied by 100 and written
        // as "25%". The gain texts are used as they come and are not scaled here.
        Show("Damage", data.GetDamage, data.GetDamageUpgradeText, "%", value => value * 100);
        Show("Attack speed", data.GetAttackSpeed, data.GetAttackSpeedUpgradeText, "%", value => value * 100);
        Show("Duration", r => data.GetDuration(r), data.GetDurationUpgradeText, "s");
        Show("Range", r => data.GetRange(r), data.GetRangeUpgradeText, "m");
        Show("RequiredSuper", r => data.GetRequiredSuper(r), data.GetRequiredSuperUpgradeText, "");
        ShowSteps("Top speed", topSpeedStatPointDisplay, data.GetTopSpeed, data.GetTopSpeedUpgradeValue);
        ShowSteps("Acceleration", accelerationStatPointDisplay, data.GetAcceleration, data.GetAccelerationUpgradeValue);

        // Writes one of three forms. At rank 0 it is the range from rank 1 to the last, such as
        // "5s - 9s"; at an owned rank it is the value followed by the gain in gold; and where the
        // gain text is null or empty, it is the value alone.
        void Show(string stat, Func<int?, float> value, Func<int?, string> gain, string unit, Func<float, float>? scale = null)
        {
            // Without a scale the call gives null and the plain value is taken. The format keeps
            // at most two decimals and drops zeros at the end, so 2.50 becomes 2.5.
            string Write(int at) => (scale?.Invoke(value(at)) ?? value(at)).ToString("0.##");
            values[stat].Text = rank == 0
                ? $"{Write(1)}{unit}<color=white> - </color><color=#FFC000>{Write(VehicleData.MaxRank)}{unit}</color>"
                : gain(rank) is { Length: > 0 } more ? $"{Write(rank)}{unit}  <color=#FFC000>{more}</color>" : $"{Write(rank)}{unit}";
        }

        void ShowSteps(string stat, StatPointDisplay points, Func<int?, int> value, Func<int?, int> gain)
        {
            // A vehicle not owned shows the number of its last rank here, in line with the full
            // row of points below.
            values[stat].Text = $"{value(rank == 0 ? VehicleData.MaxRank : rank)}";
            // Plays only if the new rank really added points: from 4 to 6 the fifth and sixth come
            // in one by one, and then the next gain is shown. If the value stayed the same, the
            // row is set at once.
            if (isNew && value(rank) > value(rank - 1)) points.AnimateDisplayButton(value(rank - 1), value(rank), gain(rank));
            else points.Setup(value(Math.Max(1, rank)), rank == 0 ? value(VehicleData.MaxRank) - value(1) : gain(rank));
        }
    }

    SceneObject Build()
    {
        var ground = Parts.Panel();
        (ground.Spot, ground.Position, ground.Size, ground.Flow) =
            (Spot.RightEdge, new(-28, 0), new(Width, -56), new Column { Padding = new(34, 26), Gap = 10 });
        var equip = Parts.Sign(Icons.Vehicle, equipButton).With(new SceneObject("text", followText));
        equip.Get<Panel>()!.Size = freeRoamObject.Get<Panel>()!.Size = new(0, Style.Tap);
        var upgrade = Parts.MainButton(upgradeButton, Parts.Words("Upgrade", color: Style.Ground, weight: TypeWeight.Bold), Coin(),
            new SceneObject("cost", upgradeCost));
        (priceLabel.Color, currencyIcon.Color) = (Style.Ground, Style.Ground);
        var buy = Parts.MainButton(buyButton, Parts.Words("Buy", color: Style.Ground, weight: TypeWeight.Bold), new SceneObject("currency", currencyIcon),
            new SceneObject("price", priceLabel));
        var table = Hangar.BuildTable(out modelParent);
        // Turns the table, the first child of the view, once round in 18 seconds at an even pace;
        // the vehicle goes along because modelParent hangs below it.
        table.Children[0].Place.TurnBy(new(0, 360, 0), SecondsRound).Ease(Ease.Linear).Repeat().RealTime();
        // The empty "room" element takes the height that is left over, which keeps the buttons at
        // the lower edge however long the description is.
        return new SceneObject("vehicle", new Element { Share = 1 }, this).With(table, new SceneObject("card", ground).With(
            new SceneObject("border", activeBorder), new SceneObject("name", displayNameLabel), stars, new SceneObject("description", description),
            new SceneObject("stats", new Element { FitsHeight = true, Flow = new Column { Padding = new(0, 2, 0, 0), Gap = 2 } }).With(
                Line("Damage"), Line("Attack speed"), Line("Duration"), Line("Range"), Line("RequiredSuper"), Line("Top speed", topSpeedStatPointDisplay),
                Line("Acceleration", accelerationStatPointDisplay)),
            new SceneObject("room", new Element { Share = 1 }), lockedNote, Parts.Pair(equip, freeRoamObject), Parts.Pair(upgrade, buy)));
    }

    /// <summary>
    /// Makes one row and files its label under the stat's name. A new stat needs a Line here and a
    /// Show or ShowSteps with exactly the same name in SetStatValues.
    /// </summary>
    SceneObject Line(string stat, StatPointDisplay? points = null)
    {
        var value = values[stat] = new Label { Size = new(0, 38), FitsWidth = true, TypeSize = Style.Body, Weight = TypeWeight.Bold, Across = Align.End };
        var line = new SceneObject(stat, new Element { Size = new(0, 38), Flow = new Row { Gap = 18 } })
            .With(Parts.Words(stat, Style.Small, Style.Quiet).Wide());
        if (points is not null) line.With(points.Build());
        return line.With(new SceneObject("value", value));
    }

    static SceneObject Coin() => new("coin", new ImageBox { Image = Icons.Coin, Size = new(36), Color = Style.Ground });
}
