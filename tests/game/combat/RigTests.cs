/*
 * Checks how the hero's figure plays actions, wears gear and passes its state on. The constructor
 * adds Controls to the scene and keeps the hero's animation and gear, which the tests then drive
 * directly. Actions are followed by running the app for measured times, since the animator, the
 * gun and the controls are given back at different moments. Gear is checked on the figure itself
 * and, where others must hear of it, in the property that the local player publishes.
 */
namespace Corvane.Tests;

/// <summary>What the hero's figure shows and does beyond walking and shooting.</summary>
public sealed class RigTests : HeroTest
{
    readonly CharacterAnimation animation;
    readonly CharacterGear gear;

    /// <summary>
    /// The base constructor runs first, so the hero is already there to take the two parts from.
    /// </summary>
    public RigTests()
    {
        Put("controls", default, new Controls());
        (animation, gear) = (Hero.character.CharacterAnimation, Hero.character.CharacterGear);
    }

    Figure Figure => animation.Get<Figure>()!;

    static EquippableItemData Find(string id) => DataStore.EquippableLookup[id]!;

    /// <summary>
    /// Two seconds of clip at speed 2 last one second of game time; the times in the tests below
    /// are chosen around that end.
    /// </summary>
    static AnimationData Cast => new() { clip = new Clip(2), speed = 2, allowMovement = false };

    [Fact]
    public void An_action_hides_the_gun_and_holds_the_hero_until_it_ends()
    {
        animation.PlayAnimation(Cast, disableWeapon: true, speed: 1);
        // At 0.9 seconds the action still runs. At 1.05 it is over and the animator's speed is
        // back at 1, but the controls are still held; they return by 1.15.
        App.RunFor(0.9f);
        Assert.False(Controls.instance.IsEnabled);
        Assert.True(animation.anim.Is("Action"));
        App.RunFor(0.15f);
        Assert.Equal((false, 1f, false), (animation.anim.Is("Action"), animation.anim.Speed, Controls.instance.IsEnabled));
        App.RunFor(0.1f);
        Assert.True(Controls.instance.IsEnabled);
    }

    [Fact]
    public void An_action_that_is_cut_short_gives_everything_back()
    {
        animation.PlayAnimation(Cast, disableWeapon: true, speed: 1);
        App.RunFor(0.2f);
        // The teleport comes at 0.2 seconds and the checks at 0.7, before the action could have
        // ended by itself, so whatever was given back was given back by the interruption.
        Hero.Teleport(new(5, 0, 5), 0.2f, reviveOnFinish: false);
        App.RunFor(0.5f);
        Assert.True(Controls.instance.IsEnabled);
        Assert.Equal((false, 1f), (animation.anim.Is("Action"), animation.anim.Speed));
        Assert.Equal(animation.defaultClip, animation.currentClip);
    }

    [Fact]
    public void Neither_another_player_nor_a_hidden_figure_holds_the_controls()
    {
        var other = PhotonPlayerManager.Template.Create<PhotonPlayerManager>(new(10, 0, 0), Quaternion.Identity);
        other.Character.CharacterAnimation.PlayAnimation(Cast, disableWeapon: true, speed: 1);
        // The hero's own figure is hidden before its action starts. The single check at the end
        // covers both cases, as either action would have switched the controls off.
        Hero.character.SetPartActive(false);
        animation.PlayAnimation(Cast, disableWeapon: true, speed: 1);
        Assert.True(Controls.instance.IsEnabled);
    }

    [Fact]
    public void Wings_that_are_put_on_during_a_ride_are_seen_when_it_ends()
    {
        Hero.character.SetPartActive(false);
        gear.TrySetPart(EquippableSlotType.Backpack, new EquippableItem(Find("backpack_wings_that_were_sold")));
        Assert.False(IsSeen());
        Hero.character.SetPartActive(true);
        Assert.True(IsSeen());

        // The backpack is made while its wearer is hidden, so it has to take over that state and
        // later follow the wearer back into view.
        bool IsSeen() => !gear.BackpackInstance!.GetBelow<Figure>()!.IsHidden;
    }

    [Theory]
    [InlineData(WeaponType.RIFLE, 1.1f, 2)]
    [InlineData(WeaponType.PISTOL, 2.3f, 0.5f)]
    public void The_hands_are_as_fast_as_the_gun(WeaponType weapon, float reloadTime, float speed)
    {
        animation.ChangeOverrideController(weapon);
        Give(ModifierStatType.Reload_Time, reloadTime);
        Give(ModifierStatType.Attack_Speed, 150);
        animation.Reload();
        // Speed times reload time is 2.2 for the rifle (1.1 × 2) and 1.15 for the pistol (2.3 ×
        // 0.5), so the same stat gives different speeds for different weapons.
        Assert.Equal(speed, animation.anim.Get("ReloadSpeed"), 2);
        Assert.Equal(1.5f, animation.anim.Get("AttackSpeed"), 2);
        Hero.heroStats!.ChangeStatMultiplier(1, ModifierStatType.Attack_Speed, ModifierType.Multiplicative);
        // Adding 1 to the multiplier doubles 1.5 to 3. No reload or other call comes between, so
        // the animator has to follow the change of the stat itself.
        Assert.Equal(3, animation.anim.Get("AttackSpeed"), 2);
    }

    [Fact]
    public void Empty_slots_show_the_first_gear_and_the_room_hears_of_all_changes_at_once()
    {
        // This is a function and not a value because the property has to be read again after each
        // change.
        var published = () => (string)PhotonManager.Client.LocalPlayer.Properties["g"];
        Assert.Equal("""{"e":{"Arms":"default_arms","Backpack":"default_backpack","Body":"default_body","Helmet":"default_helmet","Legs":"default_legs","Weapon":"default_weapon"}}""", published());

        gear.TrySetPart(EquippableSlotType.Weapon, new EquippableItem(Find("rifle_dustwalker")));
        Assert.Equal(WeaponType.RIFLE, animation.currentWeaponType);
        Assert.Equal(Find("rifle_dustwalker").model, Figure.Worn("Weapon"));
        // Putting a part on changes the figure at once, but the room hears nothing before
        // PushGearState, so several changes can go out as one.
        Assert.DoesNotContain("rifle_dustwalker", published());
        gear.PushGearState();
        Assert.Contains("rifle_dustwalker", published());

        // Taking the weapon off puts the default one in its place, and that is held like a pistol.
        gear.TrySetPart(EquippableSlotType.Weapon, null);
        Assert.Equal(WeaponType.PISTOL, animation.currentWeaponType);
    }

    /// <summary>
    /// An unknown id, an item that belongs to another slot, a missing table and text that is not
    /// JSON each fall back to the default of the slot, without an exception.
    /// </summary>
    [Theory]
    [InlineData("""{"e":{"Weapon":"rifle_dustwalker","Body":"default_body"}}""", "rifle_dustwalker")]
    [InlineData("""{"e":{"Weapon":"nobody knows this"}}""", "default_weapon")]
    [InlineData("""{"e":{"Weapon":"default_helmet"}}""", "default_weapon")]
    [InlineData("""{"e":null}""", "default_weapon")]
    [InlineData("no json at all", "default_weapon")]
    public void Another_player_is_shown_in_what_its_device_sends_as_far_as_that_makes_sense(string sent, string shown)
    {
        gear.SetNetworkState(sent);
        Assert.Equal(Find(shown).model, Figure.Worn("Weapon"));
        Assert.Equal(Find("default_body").model, Figure.Worn("Body"));
    }

    [Fact]
    public void A_gun_takes_over_how_it_is_held()
    {
        // The offset starts at a value other than the expected one, so that a call that writes
        // nothing would be noticed.
        var gun = new WeaponItemData { fireOffset = Vector3.One };
        Hero.character.SetFireTransform(new(0, 0.5f, 3));
        Hero.character.CharacterGear.weaponInstance = new SceneObject("gun").At(new(1, 2, 3), -30);
        // Despite their names both calls write: they copy the current fire offset and the
        // placement of the held gun into the item's own fields.
        gun.GetCurrentEquippedOffsetPosition();
        gun.GetCurrentEquippedPosition();
        Assert.Equal((new Vector3(0, 0.5f, 3), new Vector3(1, 2, 3)), (gun.fireOffset, gun.equippedPosition));
        // A turn of -30 is stored as 330.
        Assert.Equal(330, gun.equippedRotation.Y, 0.01f);
    }
}
