/*
 * Tries out what a hero walks up to during an operation: portals that sell an item or a buff, and
 * pads whose actions appear on a button or in a panel. Offer sets up a portal around a Bought
 * item, and the tests then invoke its action or call OnChosen directly. Pad builds a bare
 * interactive item, and Go moves the local player to a point and checks which item has become
 * current. The tests work on the running app and its singletons, so a purchase needs the balance
 * set first.
 */
namespace Corvane.Tests;

public sealed class PortalTests : OperationTest
{
    sealed class Bought : RiftItemData
    {
        /// <summary>
        /// Stays 0 until the item is used, which tells a refused purchase from one that passed on
        /// the rolled value.
        /// </summary>
        public float Used;
        public override void UseItem(float value) => Used = value;
    }

    /// <summary>
    /// Far enough that a pad placed there does not notice the hero until a test moves him or
    /// triggers the pad by hand.
    /// </summary>
    static readonly Vector3 away = new(30, 0, 0);

    static ItemPortal Offer(Bought item, bool requiresPurchase)
    {
        // The roll of 7 is what UseItem receives later, so a 7 in Used shows that the item went
        // through this portal. Item and roll are filled in before Setup is called.
        var portal = ItemPortal.Template.Create<ItemPortal>(Hero.Place.Position + away, Quaternion.Identity);
        (portal.riftItemData, portal.rolledValue) = (item, 7);
        portal.Setup(requiresPurchase, showRiftMap: false);
        return portal;
    }

    /// <summary>
    /// The price is 50. The first row sits exactly on it, so a check that demanded more than the
    /// price would fail here, and the second row must leave all 20 gems in place.
    /// </summary>
    [Theory]
    [InlineData(50, true, 0)]
    [InlineData(20, false, 20)]
    public void A_thing_is_given_for_its_price_or_not_at_all(int gems, bool isGiven, int left)
    {
        var sales = 0;
        Action sold = () => sales++;
        // The event belongs to the class and not to this portal, so the handler would stay
        // subscribed during later tests if it were not taken off at the end.
        RiftPortal.OperationBuffPurchased += sold;
        CurrencyManager.Instance.Gems = gems;
        var item = new Bought { cost = 50, currency = PlayFabVirtualCurrency.SD };
        var portal = Offer(item, requiresPurchase: true);
        Assert.Equal("Buy", portal.item.Actions[0].Title);
        portal.item.Actions[0].InvokeAction();
        // With 50 gems the expected values are (7, 0, true, 1), with 20 gems (0, 20, false, 0). A
        // refusal must therefore leave the item unused, the gems whole, the portal standing and
        // the event silent.
        Assert.Equal((isGiven ? 7 : 0, left, isGiven, isGiven ? 1 : 0), (item.Used, CurrencyManager.Instance.LocalGems, portal.IsGone, sales));
        RiftPortal.OperationBuffPurchased -= sold;
    }

    [Fact]
    public void What_is_free_costs_nothing()
    {
        CurrencyManager.Instance.Gems = 60;
        var item = new Bought { cost = 50, currency = PlayFabVirtualCurrency.SD };
        // The hero could afford the item, so a portal that charged for it would leave 10 gems and
        // not 60.
        Offer(item, requiresPurchase: false).OnChosen();
        Assert.Equal((7, 60), (item.Used, CurrencyManager.Instance.LocalGems));
    }

    /// <summary>Each promises something that the hero can feel, whatever it wears.</summary>
    [Fact]
    public void Every_buff_that_is_for_sale_raises_its_stat()
    {
        foreach (var data in App.Definitions.All<BuffData>())
        {
            var portal = BuffPortal.Template.Create<BuffPortal>(Hero.Place.Position + away, Quaternion.Identity);
            portal.Setup(data, requiresPurchase: true);
            // One coin too few must be refused. The same portal is then chosen again with the
            // exact price, which shows that a refusal does not use it up.
            Own(data.GetCost() - 1);
            portal.OnChosen();
            Assert.False(portal.IsGone);
            Own(data.GetCost());
            var before = Hero.heroStats!.GetHeroStat(data.stat.statType);
            portal.OnChosen();
            Assert.Equal((true, 0), (portal.IsGone, CurrencyManager.Instance.LocalCoins));
            // The gain must be at least 4 percent: a stat of 100 has to reach 104.
            Assert.True(Hero.heroStats.GetHeroStat(data.stat.statType) >= before * 1.04f, $"{data} does nothing");
            // Otherwise the buffs would pile up, and the next round would measure from a hero who
            // is already raised.
            Hero.RemoveAllBuffs();
        }

        // Adds the difference to reach the wanted balance: with 30 held and 49 wanted it adds 19,
        // with 50 held and 20 wanted it adds -30.
        static void Own(int coins) => CurrencyManager.Instance.AddLootCoins(coins - CurrencyManager.Instance.LocalCoins);
    }

    /// <summary>What may stand in a fight besides enemies finds its offer by itself.</summary>
    [Fact]
    public void Surprises_are_ready_for_use()
    {
        // Each template gets a column of its own with five copies in it, 10 units apart both ways.
        // The second copy of the third template stands at an offset of (20, 0, 10).
        foreach (var (i, template) in App.Definitions.Find<RiftObjectSpawnData>("surprises")!.possibleObjects.Keys.Index())
            for (var times = 0; times < 5; times++)
                template.Create(Room.startPosition.Position + new Vector3(10 * i, 0, 10 * times), Quaternion.Identity, Room.Object);
        // The test calls no Setup itself, so the spawned objects need this time to find their
        // offers.
        App.RunFor(0.2f);
        // Spawned things that are no RiftPortal are passed over. A cost label that holds no number
        // makes int.Parse throw, which fails the test just as a zero does.
        Assert.All(App.Scenes.FindAll<RiftPortal>(),
            portal => Assert.True(portal is { requiresPurchase: true, rarity: not null } && portal.description.Text.Length > 5
            && int.Parse(portal.costLabel.Text) > 0));
    }

    [Fact]
    public void An_offer_is_not_written_under_the_controls()
    {
        Await(() => ViewManager.instance.CurrentView?.name == viewName.riftView && !ViewManager.IS_IN_TRANSITION);
        App.RunFor(3);
        // For keys there is no button to fire.
        App.Touches.Press(App.Canvas.ScreenSize / 2).Lift();
        var portal = Offer(new Bought(), requiresPurchase: true);
        var (vehicle, sign) = (App.Scenes.Find("vehicle")!.Get<Element>()!, portal.background);
        Assert.Equal(0, OpacityOver(vehicle.MiddlePixel));
        Assert.Equal(1, OpacityOver(App.Canvas.ScreenSize / 2));

        // Takes the ground point under the pixel but sets its height to 0, then waits half a
        // second, because the sign's opacity is expected to be exactly 0 or 1 and a value in the
        // middle of a fade would fail.
        float OpacityOver(Vector2 pixel)
        {
            portal.Place.Position = App.Cameras.Main.ToGround(pixel, 8)!.Value with { Y = 0 };
            App.RunFor(0.5f);
            return sign.Opacity;
        }
    }

    [Fact]
    public void Of_two_pads_that_overlap_the_one_entered_last_counts_and_only_the_local_hero_does()
    {
        var here = Hero.Place.Position;
        var other = PhotonPlayerManager.Template.Create(here + 2 * away, Quaternion.Identity);
        var (first, second) = (Pad(here + away), Pad(here + away + new Vector3(5, 0, 0)));
        // The other player steps onto the first pad while the local hero is still 30 units away. A
        // pad that reacted to any player would set CurrentItem now.
        other.Place.Position = here + away;
        App.RunFor(0.1f);
        Assert.Null(ActionManager.CurrentItem);
        // The pads' centres lie 5 units apart. The hero first reaches one pad, then stands halfway
        // between both, where the newer one must win, then on the second, and at last back where
        // no pad is in reach.
        Go(here + away - new Vector3(1, 0, 0), first);
        Go(here + away + new Vector3(2.5f, 0, 0), second);
        Go(here + away + new Vector3(5, 0, 0), second);
        Go(here, null);
    }

    [Fact]
    public void The_button_does_it_again_for_as_long_as_it_is_held()
    {
        Await(() => ViewManager.instance.CurrentView?.name == viewName.riftView && !ViewManager.IS_IN_TRANSITION);
        App.RunFor(3);
        var times = 0;
        Pad(Hero.Place.Position).Actions[0].action.Add(() => times++);
        App.RunFor(0.5f);
        var finger = App.Touches.Press(App.Scenes.FindAll<ActionButton>().Single().Get<Element>()!.MiddlePixel);
        App.RunFor(0.5f);
        finger.Lift();
        // Half a second passes after the lift as well, so a button that went on repeating would
        // run past the upper limit of 4.
        App.RunFor(0.5f);
        Assert.InRange(times, 3, 4);
    }

    /// <summary>What was offered before would take the key of what is offered now.</summary>
    [Fact]
    public void Only_the_last_pad_offers_something_and_none_that_is_gone()
    {
        // One pad uses the button, the other has two actions and goes to the panel. The hero is
        // away from both, so entering happens where the test triggers it by hand.
        var (single, several) = (Pad(Hero.Place.Position + away), Pad(Hero.Place.Position + away));
        (several.UsesInteractiveButton, several.Actions) = (false, [new InteractiveAction(), new InteractiveAction()]);
        var (button, panel) = (App.Scenes.FindAll<ActionButton>().Single().button, App.Scenes.FindAll<ActionPanel>().Single());
        several.InvokeTriggerEnter();
        Assert.Equal((false, 2), (button.IsInteractive, panel.moduleList.Count));
        // Button and panel must change over in the same call, with no frame in between, or two
        // offers would be live at once.
        single.InvokeTriggerEnter();
        Assert.Equal((true, 0), (button.IsInteractive, panel.moduleList.Count));
        several.InvokeTriggerEnter();
        Assert.Equal((false, 2), (button.IsInteractive, panel.moduleList.Count));
        // Nobody leaves the pad here: switching its object off has to be enough to withdraw the
        // offer.
        several.Object.IsActive = false;
        Assert.Equal((null, 0), (ActionManager.CurrentItem, panel.moduleList.Count));
    }

    static InteractiveItem Pad(Vector3 position)
    {
        var pad = InteractiveItem.Build(4, new InteractiveAction { title = "Select" }).At(position);
        App.Scenes.Add(pad);
        return pad.Get<InteractiveItem>()!;
    }

    /// <summary>
    /// Lets a little time pass after the move, so that the pads can react before CurrentItem is
    /// read. An expected null means that no pad may be current.
    /// </summary>
    static void Go(Vector3 point, InteractiveItem? expected)
    {
        PhotonManager.localPlayer!.Place.Position = point;
        App.RunFor(0.1f);
        Assert.Equal(expected, ActionManager.CurrentItem);
    }
}
