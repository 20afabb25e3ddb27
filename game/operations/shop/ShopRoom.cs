/*
 * Shows the shop when the hero enters and counts as cleared when something is taken. Enter rolls
 * the offers into the static OperationShop.PortalList; the choice comes back through
 * SE_OnItemSelected to OnSelectedItem, which puts out the glow and calls Complete. The portal
 * opens the map independently of that. SimulateRoutine takes nothing: it completes the room, uses
 * the portal and lets the map choose.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;

/// <summary>A quiet room with a shop. Taking something counts as clearing it; the way on is open in any case.</summary>
public sealed class ShopRoom : Room
{
    const int Offers = 3;
    /// <summary>
    /// Build names the portal with this and SimulateRoutine finds it by the same name.
    /// </summary>
    const string PortalName = "MapPortal";

    static readonly Model stall = new Model("Stall")
    {
        Cylinder(7, 0.4f, 0.95f, soft: 0, sides: 8).At(0, 0.2f, 0).In(Paint.Frame), Ring(6.6f, 0.52f, 0.94f, 8).At(0, 0.22f, 0).In(Paint.OrangeLight),
        Box(8, 2, 2.4f, 0.14f, 0.96f).At(0, 1.4f, -1.6f).In(Paint.Shell), Box(8.4f, 0.4f, 2.8f, 0.2f).At(0, 2.5f, -1.6f).In(Paint.Orange),
        Cylinder(0.3f, 7, sides: 8).At(-4, 3.6f, 0).In(Paint.Steel), Cylinder(0.3f, 7, sides: 8).At(4, 3.6f, 0).In(Paint.Steel),
        Box(10, 0.5f, 5, 0.2f).At(0, 7.2f, -0.4f).Turned(-12, 0, 0).In(Paint.Orange), Box(10.1f, 0.3f, 1.2f, 0).At(0, 7.36f, -1.4f).Turned(-12, 0, 0)
            .In(Paint.Shell),
        Box(1.6f, 1.5f, 1.5f, 0.16f).At(-2.4f, 3.4f, -1.6f).In(Paint.Violet), Sphere(0.8f, 10).At(0, 3.4f, -1.6f).In(Paint.CyanLight),
        Rock(3, 0.9f, 1, 0.9f).At(2.4f, 3.5f, -1.6f).In(Paint.VioletLight),
    }.Merge();

    /// <summary>What shines as long as there is something to take.</summary>
    public List<SceneObject> fxList = [];

    public override string Progress => "";
    public override Icon ProgressSign => Icons.Shop;

    internal static SceneObject Build(Surroundings around)
    {
        // The glow is both a child of the room and an entry of fxList, through which
        // OnSelectedItem turns it off.
        var glow = new SceneObject("Glow", Effects.LootGlow(AreaLooks.Done)).At(new(0, 0, 8));
        var choose = new InteractiveAction { title = "ChooseWay", icon = Icons.Map };
        choose.action.Bind(() => ViewManager.instance.ChangeViewWhenFree(viewName.riftMapView));
        return new SceneObject("Shop Room", new ShopRoom { roomType = RoomType.SHOP, initializeOnEnter = false, fxList = { glow } }).With(
            new SceneObject("Stall", new Figure(stall), new BoxCollider { Size = new(9, 8, 5), Centre = new(0, 4, 0) }, Obstacle.Rectangle(9, 5))
                .At(new(0, 0, 10)), glow,
            new SceneObject(PortalName).With(PortalLooks.Portal().At(default, 180), InteractiveItem.Build(5.5f, choose)).At(new(14, 0, 0)));
    }

    public override void Enter()
    {
        ViewManager.instance.OrNone()?.ChangeViewWhenFree(viewName.riftShopView);
        // Must be written in this same call, since the panel reads the list one frame after it
        // starts dealing.
        OperationShop.PortalList = RiftManager.Instance.GetRiftShopRolls(Offers);
        base.Enter();
        this.PerformActionAfterDelay(() => AlertModule.Instance.OrNone()?.Show(CVLocalization.GetTranslation("Explorers Shop"), AlertType.DEFAULT, 3), 1);
        // Marks the place as done on entering, so nothing has to be taken; RoomCompleted is
        // reported only by Complete.
        GridPosition.completed = true;
    }

    /// <summary>
    /// The card is not needed here, as it has used its item before raising the event.
    /// </summary>
    public void OnSelectedItem(RiftShopModule module)
    {
        foreach (var effect in fxList) effect.IsActive = false;
        Complete();
        if (!RiftManager.ContinueSimulation) TimeScaler.SlowTime(0.2f, 2);
    }

    public override IEnumerator<Wait> SimulateRoutine()
    {
        yield return Wait.Seconds(1);
        Complete();
        // The portal has a single action, the one that opens the map. Another put before it would
        // be invoked here instead.
        Object.Find(PortalName)!.GetBelow<InteractiveItem>()!.Actions[0].InvokeAction();
        yield return Wait.Seconds(2);
        Map.Instance.SimulateMapSelection();
    }

    /// <summary>The shop itself is what one sees here.</summary>
    protected override void ShowDisplay(bool addCurrentToStack) { }

    /// <summary>
    /// The event is static, so a destroyed shop room left on it would complete again when something
    /// is taken in the next shop.
    /// </summary>
    protected override void OnCreated() => OperationShop.SE_OnItemSelected += OnSelectedItem;

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        OperationShop.SE_OnItemSelected -= OnSelectedItem;
    }

    void Complete()
    {
        // Set before the event, so listeners already find the place completed.
        GridPosition.completed = true;
        RiftManager.E_RoomComplete.Raise(this);
        RiftManager.Instance.RoomCompleted();
    }
}
