/*
 * Tests the robots of the hub: their pads, talks, screens and the training dummy. The constructor
 * brings up the world and its main view, GoTo puts the hero on a robot's pad, and the test then
 * uses the action offered, a key or a direct call and reads the view, the dialog or the hits. One
 * dialog and one current action item are shared by the robots, so many tests are about who has
 * them and when they are given back.
 */
using Corvane.Engine.Tests;

namespace Corvane.Tests;

public sealed class RobotTests : HeadlessTest
{
    public RobotTests()
    {
        WorldLayers.Define();
        App.Load(typeof(HeroUnit).Assembly);
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        App.Canvas.ScreenSize = new Vector2(1600, 900);
        App.Scenes.Load("World");
        App.RunFor(0.2f);
        // The first view opens only after the world has run, and gets a second to settle so that
        // tests start from the main view.
        ViewManager.instance.InitialView();
        App.RunFor(1);
    }

    public override void Dispose()
    {
        // The game mode is static and outlives the test. Some tests switch to an operation or a
        // duel, which would otherwise leak into the next one.
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        base.Dispose();
    }

    static viewName Shown => ViewManager.instance.CurrentView!.name;
    static NPCText Dialog => NPCManager.Instance.npcTextDialogView;

    /// <summary>
    /// Throws unless exactly one such robot stands in the world.
    /// </summary>
    static T Robot<T>() where T : Component => App.Scenes.FindAll<T>().Single();

    static void GoTo(Template robot) => Go(Hub.Vendors.Single(vendor => vendor.Robot == robot).Pad);

    static void Go(Vector3 place)
    {
        PhotonManager.localPlayer!.Place.Position = place;
        // Long enough for a pad to notice who came or left.
        App.RunFor(0.6f);
    }

    static void Tap(Key key)
    {
        App.Touches.Keys.Press(key);
        // One frame between down and up, so that the game sees the key held.
        App.RunFrame(1 / 60f);
        App.Touches.Keys.Lift(key);
    }

    [Fact]
    public void Every_robot_offers_something_to_whoever_stands_before_it()
    {
        foreach (var vendor in Hub.Vendors)
        {
            GoTo(vendor.Robot);
            Assert.NotEmpty(ActionManager.CurrentItem!.Actions);
            Assert.All(ActionManager.CurrentItem.Actions, action => Assert.NotEqual("", action.Title));
            // Some robots do more than offer: the quest robot holds the hero for a while, and this
            // lets it finish before the hero is moved away.
            App.RunFor(2);
            Go(HeroManager.HOME_TELEPORT_LOCATION);
            Assert.Null(ActionManager.CurrentItem);
        }
    }

    [Theory]
    [InlineData(-7)]
    [InlineData(7)]
    public void A_robot_looks_at_the_hero_who_comes_near(float aside)
    {
        var robot = Robot<MerchantBot>();
        // The offset is turned with the robot, so the hero comes from 45 degrees to its left or
        // right, about 9.9 units away, wherever it faces.
        Go(robot.Place.Position + Vector3.Transform(new Vector3(aside, 0, 7), robot.Place.Rotation));
        App.RunFor(1);
        var figure = robot.GetBelow<Figure>()!;
        var way = HeroManager.localHero!.centralBodyTransform.Position - figure.PositionOf("Head");
        // The head's forward axis must point at the hero's body to within about 14 degrees. The
        // upper limit lies a little above 1 for rounding.
        Assert.InRange(Vector3.Dot(Vector3.Transform(Vector3.UnitZ, figure.RotationOf("Head")), Vector3.Normalize(way)), 0.97f, 1.001f);
    }

    [Fact]
    public void One_speaks_at_a_time_and_each_line_waits_for_the_player()
    {
        var isDone = false;
        Robot<PetsBot>().Talk();
        Robot<StashBot>().StartRoutine(Ask());
        // The second robot's routine ends at once, because the dialog is taken. Its message is
        // dropped and not queued, which is why "Beep" is missing from the lines below.
        Assert.True(isDone);
        var lines = new List<string>();
        while (NPCManager.Instance.NPCTextViewBusy)
        {
            // Half a second passes before each confirmation, so a line that went on by itself
            // would be missing from the list.
            App.RunFor(0.5f);
            lines.Add($"{Dialog.npcNameText.Text}: {Dialog.npcMessageText.Text}");
            Dialog.OnOkButtonClicked();
            App.RunFor(0.1f);
        }
        Assert.Equal(((string[])["pets_bot_1", "pets_bot_2", "pets_bot_3"]).Select(line => $"Nuzzle: {App.Texts.Find(line)}"), lines);
        Assert.Null(ViewManager.instance.currentModalView);

        IEnumerator<Wait> Ask()
        {
            yield return Wait.For(Robot<StashBot>().StartRoutine(NPCManager.Instance.ShowMessagesRoutine(new("Beep", ["?"]))));
            isDone = true;
        }
    }

    [Fact]
    public void The_key_of_the_pad_reads_on_while_a_robot_speaks_and_opens_the_screen_otherwise()
    {
        GoTo(StashBot.Template);
        Robot<StashBot>().Talk();
        // Either key reads on. The last one is E on purpose: it closes the talk but must not open
        // the stash with the same press.
        foreach (var (line, key) in ((string, Key)[])[("stash_l_1", Key.Escape), ("stash_l_2", Key.E)])
        {
            App.RunFor(1);
            Assert.Equal(App.Texts.Find(line), Dialog.npcMessageText.Text);
            Tap(key);
        }
        App.RunFor(0.5f);
        Assert.Equal((false, viewName.mainView), (NPCManager.Instance.NPCTextViewBusy, Shown));
        // The same key, pressed again with nobody speaking, now opens the screen.
        Tap(Key.E);
        App.RunFor(1);
        Assert.Equal(viewName.stashView, Shown);
    }

    [Fact]
    public void A_robot_that_is_gone_leaves_the_dialog_to_others()
    {
        var robot = Robot<PetsBot>();
        robot.Talk();
        robot.Object.Destroy();
        // Three confirmations, one for each line of the robot's talk, are sent after it is gone.
        // They must free the dialog, so that the next robot can use it.
        for (var line = 0; line < 3; line++)
        {
            App.RunFor(0.1f);
            Dialog.OnOkButtonClicked();
        }
        App.RunFor(0.1f);
        Robot<VehiclesBot>().Talk();
        Assert.Equal("Torque", Dialog.npcNameText.Text);
    }

    [Theory]
    [InlineData(ItemState.unidentified, viewName.mainView)]
    [InlineData(ItemState.none, viewName.itemUpgradeView)]
    public void Only_what_is_identified_can_be_upgraded(ItemState state, viewName expected)
    {
        var legend = new EquippableItem(App.Definitions.All<EquippableItemData>().First(item => item.rarityData.rarity == Rarity.RarityKey.legendary));
        // The state alone decides: with the same item the robot either opens the upgrade view or
        // stays in the main view and explains itself.
        legend.CustomItemData.SetState(state);
        InventoryManager.Instance.Add(legend, overrideBagLimit: false);
        Robot<ItemUpgradeBot>().OpenPanel();
        App.RunFor(1);
        Assert.Equal((expected, expected == viewName.mainView), (Shown, NPCManager.Instance.NPCTextViewBusy));
    }

    [Theory]
    [InlineData(GameMode.FreeRoam, viewName.mainView)]
    [InlineData(GameMode.Operation, viewName.riftView)]
    public void Whoever_walks_away_from_the_merchant_has_finished_shopping_but_not_who_is_taken_into_a_run(GameMode mode, viewName expected)
    {
        GoTo(MerchantBot.Template);
        ActionManager.CurrentItem!.Actions[0].InvokeAction();
        App.RunFor(1);
        Assert.Equal(viewName.shopView, Shown);
        Game.SetCurrentGameMode(mode);
        // The view is changed by hand, as a run would do. Walking off the pad must then leave that
        // view alone, whereas in free roam it closes the shop.
        if (mode == GameMode.Operation) ViewManager.instance.ChangeView(viewName.riftView);
        App.RunFor(1);
        Go(HeroManager.HOME_TELEPORT_LOCATION);
        App.RunFor(1);
        Assert.Equal(expected, Shown);
    }

    [Fact]
    public void A_button_that_was_held_on_one_pad_does_nothing_on_the_next()
    {
        var (action, done) = (new InteractiveAction(), 0);
        action.action.Add(() => done++);
        var pad = InteractiveItem.Build(3, action).At(Hub.ToWorld(0, -15)).Get<InteractiveItem>()!;
        App.Scenes.Add(pad.Object);
        // There is one button, and it is held by its flag instead of a touch. The flag is never
        // cleared here, so it is up to the game to forget it.
        var held = App.Scenes.FindAll<ActionButton>().Single();
        Go(pad.Place.Position);
        held.buttonIsHeldDown = true;
        App.RunFor(0.5f);
        Assert.NotEqual(0, done);
        Go(HeroManager.HOME_TELEPORT_LOCATION);
        // Set back only after the hero has left, so what counts from here on is caused by the
        // return alone.
        done = 0;
        Go(pad.Place.Position);
        Assert.Equal((pad, 0), (ActionManager.CurrentItem, done));
    }

    [Fact]
    public void The_energy_robot_opens_the_shop_at_the_energy()
    {
        GoTo(EnergyBot.Template);
        ActionManager.CurrentItem!.Actions[0].InvokeAction();
        App.RunFor(1);
        Assert.Equal(viewName.shopView, Shown);
        var shop = App.Scenes.FindAll<ShopDisplay>()[0];
        // The shop scrolls sideways. The middle of the energy's store must lie within the width of
        // the screen, so the player sees it without scrolling.
        Assert.InRange(shop.storeList.Find(store => store.playfabStoreID == "GENERAL_STORE")!.Get<Element>()!.MiddlePixel.X, 0, App.Canvas.ScreenSize.X);
    }

    [Fact]
    public void The_quest_robot_holds_the_hero_until_the_quests_are_there()
    {
        GoTo(QuestBot.Template);
        // Checked right after arrival, when the hero is already held but the quest view is not
        // open yet.
        Assert.Equal((true, viewName.mainView), (HeroManager.localHero!.restrictMovement, Shown));
        App.RunFor(2);
        Assert.Equal((false, viewName.questView), (HeroManager.localHero!.restrictMovement, Shown));
    }

    [Fact]
    public void Robots_let_go_whoever_is_taken_into_a_duel()
    {
        // Two holds at once: one robot is talking while another keeps the hero for its screen.
        Robot<PetsBot>().Talk();
        GoTo(QuestBot.Template);
        Game.SetCurrentGameMode(GameMode.Pvp);
        // Two seconds were enough for the quest view in free roam, so its absence now means that
        // it was called off.
        App.RunFor(2);
        Assert.Equal((false, viewName.mainView), (NPCManager.Instance.NPCTextViewBusy, Shown));
    }

    [Fact]
    public void The_dummy_shows_each_hit_and_never_falls()
    {
        var (dummy, hits) = (Robot<DummyBot>(), new List<float>());
        dummy.TookDamageEvent += (_, value) => hits.Add(value);
        GoTo(DummyBot.Template);
        for (var shot = 0; shot < 3; shot++) dummy.TakeDamage(new Damage(1e6f, DamageTarget.ENEMY));
        // Each hit is reported in full, however much it exceeds the dummy's health, which stays at
        // 1.
        Assert.Equal([1e6f, 1e6f, 1e6f], hits);
        Assert.Equal((1, 3), (((IDamageable)dummy).CurrentHp, NotifLayer.Instance.hpNotifs.Count(notice => notice.isActive)));
    }

    [Fact]
    public void Shots_reach_the_dummy()
    {
        var hits = 0;
        // Counts hits through the event, because the dummy's health does not show them.
        Robot<DummyBot>().TookDamageEvent += (_, _) => hits++;
        GoTo(DummyBot.Template);
        App.Touches.Keys.Press(Key.Space);
        App.RunFor(3);
        App.Touches.Keys.Lift(Key.Space);
        Assert.True(hits > 0);
    }
}
