// Where everything happens: on the landing pad, on the deck of the arena, and in the shipyard. All points are those of the base, as one sees it.
public sealed partial class TutorialController
{
    /// <summary>
    /// Other distances hang on these radii: GoTo counts the hero as arrived within a quarter of an
    /// area's radius (36 gives 9), and ToReach keeps loot within 0.6 of it (40 gives 24, 36 gives
    /// 21.6).
    /// </summary>
    const float FirstArea = 40, OtherAreas = 36, Stations = 11;

    /// <summary>
    /// These are also the middles of the kill area bounds below, so a hero who leaves an area is
    /// put back in its centre. Move both together.
    /// </summary>
    public readonly Vector3 playerKillArea1Location = Hub.ToWorld(0, 0), playerKillArea2Location = Hub.ToWorld(-70, -14),
        playerKillArea3Location = Hub.ToWorld(66, -15);
    /// <summary>
    /// Each travel point lies inside the box of its way, so a hero brought back there is within
    /// bounds again. The last point is the goal of the movement lesson, and FaceDummy puts the hero
    /// on it once more.
    /// </summary>
    public readonly Vector3 playerTravelToArea2Location = Hub.ToWorld(-40, -6.5f), playerTravelToArea3Location = Hub.ToWorld(40, -6.5f),
        movementTargetPosition = Hub.ToWorld(0, -14.5f);
    /// <summary>
    /// Looked up in Hub.Vendors while the controller is being constructed, so a robot without a
    /// vendor there makes First throw at once.
    /// </summary>
    public readonly Vector3 OpenLootBotPlayerLocation = PadOf(MechanicBot.Template), RiftTutorialPlayerLocation = PadOf(RiftBot.Template),
        FollowerStationPlayerLocation = PadOf(PetsBot.Template);
    public readonly Vector3 UpgradeStationPlayerLocation = PadOf(ItemUpgradeBot.Template), ResourceStationPlayerLocation = PadOf(CraftingBot.Template),
        OutskirtsStationPlayerLocation = Hub.ToWorld(-28, 28);

    public readonly Vector3 OpenLootBotTutorialBotLocation = Hub.ToWorld(68, -8), RiftTutorialBotLocation = Hub.ToWorld(6, 30),
        FollowerStationBotLocation = Hub.ToWorld(20, 13);
    public readonly Vector3 UpgradeStationBotLocation = Hub.ToWorld(-23, 7), ResourceStationBotLocation = Hub.ToWorld(-6, 22),
        OutskirtsStationBotLocation = Hub.ToWorld(-23, 30);

    /// <summary>In a line, as the first ability strikes, and side by side, as the bombs of the second do.</summary>
    public readonly Vector3 spawnPositionArea21 = Hub.ToWorld(-75, -19), spawnPositionArea22 = Hub.ToWorld(-78, -22),
        spawnPositionArea31 = Hub.ToWorld(73, -18), spawnPositionArea32 = Hub.ToWorld(75, -14);

    public readonly Vector3 killArea1LootSpawnPosition = Hub.ToWorld(10, -18);

    /// <summary>
    /// Built switched off. Watch hangs them under this object later, and GoTo and the moves between
    /// stations switch them over as the hero gets on.
    /// </summary>
    public readonly TutorialBounds killArea1Bounds = TutorialBounds.Build(Hub.ToWorld(0, 0), FirstArea),
        killArea2Bounds = TutorialBounds.Build(Hub.ToWorld(-70, -14), OtherAreas), killArea3Bounds = TutorialBounds.Build(Hub.ToWorld(66, -15), OtherAreas);
    /// <summary>
    /// Each box holds both areas that it joins: the first runs from -120 to 50, its areas from -106
    /// to 40. An area that moves or grows must still fit, or the hero is pulled back on the way to
    /// it.
    /// </summary>
    public readonly TutorialBounds moveToKillArea2Bounds = TutorialBounds.Build(Hub.ToWorld(-35, -5), new Vector3(170, 60, 110)),
        moveToKillArea3Bounds = TutorialBounds.Build(Hub.ToWorld(0, -5), new Vector3(240, 60, 110));
    public readonly TutorialBounds playerOpenLootBotBounds = TutorialBounds.Build(PadOf(MechanicBot.Template), Stations),
        playerEnterRiftBounds = TutorialBounds.Build(PadOf(RiftBot.Template), Stations);

    /// <summary>
    /// Filled by BuildPlaces, which has to run before any routine that uses the guide or the dummy.
    /// </summary>
    public TutorialBot tutorialBot = null!;
    public TutorialDummyBot dummyBot = null!;

    /// <summary>What the hero turns to at each station.</summary>
    Place lootBotOpenerTransform = null!, operationBotTransform = null!, followerBotTransform = null!, upgradeBotTransform = null!,
        resourceBotTransform = null!;

    void OnPlayerExceededTutorialBounds(TutorialBoundsType type)
    {
        if (FindLocation(type) is { } location) HeroManager.localHero.OrNone()?.Teleport(location, 0.2f, reviveOnFinish: false);
    }

    /// <summary>
    /// Null stands for a kind without a place to return to, and the hero is then left where it is.
    /// </summary>
    Vector3? FindLocation(TutorialBoundsType type) => type switch
    {
        TutorialBoundsType.killarea1 => playerKillArea1Location,
        TutorialBoundsType.killarea2 => playerKillArea2Location,
        TutorialBoundsType.killarea3 => playerKillArea3Location,
        TutorialBoundsType.moveToArea2 => playerTravelToArea2Location,
        TutorialBoundsType.moveToArea3 => playerTravelToArea3Location,
        TutorialBoundsType.enterRift => RiftTutorialPlayerLocation,
        TutorialBoundsType.openLootBot => OpenLootBotPlayerLocation,
        _ => null,
    };

    void BuildPlaces()
    {
        Watch(killArea1Bounds, TutorialBoundsType.killarea1);
        Watch(killArea2Bounds, TutorialBoundsType.killarea2);
        Watch(killArea3Bounds, TutorialBoundsType.killarea3);
        Watch(moveToKillArea2Bounds, TutorialBoundsType.moveToArea2);
        Watch(moveToKillArea3Bounds, TutorialBoundsType.moveToArea3);
        Watch(playerEnterRiftBounds, TutorialBoundsType.enterRift);
        Watch(playerOpenLootBotBounds, TutorialBoundsType.openLootBot);
        (lootBotOpenerTransform, operationBotTransform, followerBotTransform) = (Spot(MechanicBot.Template), Spot(RiftBot.Template), Spot(PetsBot.Template));
        (upgradeBotTransform, resourceBotTransform) = (Spot(ItemUpgradeBot.Template), Spot(CraftingBot.Template));
        var (bot, dummy) = (TutorialBot.Template.Build().At(Hub.ToWorld(-6, 3)), TutorialDummyBot.Template.Build().At(Hub.ToWorld(2, 2)));
        // Hidden until DoShootingStep switches it on.
        dummy.IsActive = false;
        Object.With(bot, dummy);
        (tutorialBot, dummyBot) = (bot.Get<TutorialBot>()!, dummy.Get<TutorialDummyBot>()!);
        tutorialBot.LookAtPlayer();
    }

    void Watch(TutorialBounds bounds, TutorialBoundsType type)
    {
        // Only leaving is bound here. Each call captures its own type, which is how one handler
        // knows where to send the hero back to.
        bounds.PlayerExceededTutorialBounds.Bind(() => OnPlayerExceededTutorialBounds(type));
        Object.With(bounds.Object);
    }

    /// <summary>The robots themselves come and go with the base.</summary>
    Place Spot(Template robot)
    {
        // Only X and Z come from the robot's place. The object made here stays, so the hero can be
        // turned towards it whether or not the robot is there.
        var place = VendorOf(robot).Place;
        var spot = new SceneObject("Station").At(Hub.ToWorld(place.X, place.Z));
        Object.With(spot);
        return spot.Place;
    }

    static Vendor VendorOf(Template robot) => Hub.Vendors.First(vendor => vendor.Robot == robot);
    static Vector3 PadOf(Template robot) => VendorOf(robot).Pad;
}
