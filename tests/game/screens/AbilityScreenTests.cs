/*
 * Checks how the ability screen locks, marks and assigns abilities, and how the module for looks
 * of the class sells or swaps one. Most steps go through ClassDisplayPanel: DisplayAbility chooses
 * what is described, and AssignAbility then puts that into a slot of Hero.heroAbilities. The level
 * of the class, set before the view is opened, decides what is unlocked. The inventory is static,
 * so the constructor fills it with one of each artifact and Dispose empties it again.
 */
namespace Corvane.Tests;

public class AbilityScreenTests : ItemScreenTest
{
    public AbilityScreenTests() =>
        PlayfabManager.InventoryItems =
            [.. DataStore.Artifacts.itemDataList.Select(artifact => new Server.Contract.ItemInstance { ItemId = artifact.localItemID, RemainingUses = 1 })];

    public override void Dispose()
    {
        PlayfabManager.InventoryItems = [];
        base.Dispose();
    }

    static ClassDisplayPanel Panel => App.Scenes.FindAll<ClassDisplayPanel>()[0];

    /// <summary>
    /// Takes the first match in the order of the panel and throws when there is none.
    /// </summary>
    static HeroAbilityModule Entry(Func<AbilityData, bool> wanted) => Panel.modules.First(entry => wanted(entry.data!));

    [Fact]
    public void An_ability_is_new_once_and_only_when_it_is_unlocked()
    {
        Player.classInfo.PlayerXpData.normalLevel = 2;
        Open(viewName.abilityView);
        Assert.Equal(Panel.modules.Select(entry => entry.data!.unlockLevel).Order(), Panel.modules.Select(entry => entry.data!.unlockLevel));
        var entry = Entry(ability => ability.unlockLevel == 3);
        // At level 2 an ability for level 3 is locked, and a locked one is not announced as new.
        Assert.Equal((true, false), Marks());

        Player.classInfo.PlayerXpData.normalLevel = 3;
        // The first visit at level 3 shows the mark and uses it up, so the second visit must find
        // it gone.
        for (var visit = 0; visit < 2; visit++)
        {
            Open(viewName.mainView);
            Open(viewName.abilityView);
            Assert.Equal((false, visit == 0), Marks());
        }

        (bool IsLocked, bool IsNew) Marks() => (entry.lockObject.Object.IsActive, entry.newAbilityNotification.Object.IsActive);
    }

    /// <summary>
    /// The last row passes the id of an artifact, which counts as owned because the constructor put
    /// it into the inventory. A price is shown only for what can still be bought.
    /// </summary>
    [Theory]
    [InlineData("skin_copper", false, "1,200")]
    [InlineData("skin_default", true, "")]
    [InlineData("artifact_12", true, "")]
    public void A_look_of_the_class_is_bought_once_and_then_put_on(string id, bool isOwned, string price)
    {
        var (row, bought, chosen) = (new ShipSkinModule(), 0, 0);
        App.Scenes.Add(row.Build());
        row.Setup(new SkinData { Id = id, price = 1200 }, (_, _) => bought++, (_, _) => chosen++);
        Assert.Equal((price, !isOwned, isOwned), (row._priceLabel.Text, row.buyButton.IsInteractive, row.swapButton.IsInteractive));
        if (isOwned) row.OnSwapClicked();
        else row.OnBuyClicked();
        Assert.Equal((isOwned ? 0 : 1, isOwned ? 1 : 0, false), (bought, chosen, row.buyButton.IsInteractive));
    }

    [Fact]
    public void The_described_ability_goes_where_the_player_taps_unless_something_speaks_against_it()
    {
        Player.classInfo.PlayerXpData.normalLevel = 9;
        Open(viewName.abilityView);
        var abilities = Hero.heroAbilities;
        // The free ability must be neither in a slot nor otherwise held by the hero, or its
        // assignment below would prove nothing.
        var (free, locked) = (Entry(ability => ability.IsUnlocked() && !abilities.IsAbilityEquipped(ability.id)
            && !abilities.TryGetAbility(ability.id, out _)), Entry(ability => !ability.IsUnlocked()));
        // A copy, because comparing the live slots with themselves would always succeed.
        var before = abilities.currentAblities.slots.ToArray();
        Panel.DisplayAbility(locked.data!);
        Panel.AssignAbility(1);
        Assert.Equal(before, abilities.currentAblities.slots);

        Panel.DisplayAbility(free.data!);
        Panel.AssignAbility(1);
        Assert.Equal(free.data!.id, abilities.currentAblities.slots[1]);
        Assert.Equal((true, free.data), (free.equippedIcon.Object.IsActive, abilities.Abilities[1]?.data));
        // The ability already sits in slot 1, so slot 2 keeps what it had.
        Panel.AssignAbility(2);
        Assert.Equal(before[2], abilities.currentAblities.slots[2]);
    }

    [Fact]
    public void What_is_chosen_in_the_box_of_slots_shows_at_once_behind_it()
    {
        Player.classInfo.PlayerXpData.normalLevel = 9;
        Open(viewName.abilityView);
        var free = Entry(ability => ability.IsUnlocked() && !Hero.heroAbilities.IsAbilityEquipped(ability.id)
            && !Hero.heroAbilities.TryGetAbility(ability.id, out _));
        Panel.DisplayAbility(free.data!);
        Panel.OnAssignButtonPressed();
        // Gives the box time to open before its panel is looked up.
        App.RunFor(0.7f);
        App.Scenes.FindAll<AbilitySelectionPanel>()[0].AssignAbility(0);
        App.RunFor(1.5f);
        // The view behind the box was not opened anew, so its icon must have been refreshed by the
        // assignment.
        Assert.Equal(viewName.abilityView, Views.CurrentView!.name);
        Assert.True(free.equippedIcon.Object.IsActive);
    }
}
