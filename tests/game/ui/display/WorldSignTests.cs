/*
 * Checks how signs in the world and names of loot share the screen with the display. Hang places a
 * sign by pixel, so a test can put it over a health bar, the thumbstick or another sign. After
 * half a second for fading, opacity tells the outcome: 1 is shown, 0 has given way.
 */
using Corvane.UI;

namespace Corvane.Tests;

public class WorldSignTests : DisplayTest
{
    /// <summary>Hangs a sign where the player sees it at a pixel.</summary>
    static Element Hang(Vector2 pixel)
    {
        var thing = new SceneObject("thing");
        WorldSign.Over(thing, 0, Icons.Talk, Style.Accent).Text = "Hello";
        // Turns the pixel into a spot on the ground below it. A pixel that meets no ground makes
        // the test fail here.
        App.Scenes.Add(thing.At(App.Cameras.Main.ToGround(pixel)!.Value));
        return thing.Find("sign")!.Get<Element>()!;
    }

    [Fact]
    public void A_sign_keeps_clear_of_the_display_and_of_signs_that_are_nearer_to_the_hero()
    {
        var hero = App.Cameras.Main.ToScreen(Hero.Place.Position);
        var near = Hang(new(hero.X, hero.Y - 100));
        // One sign lies 20 pixels beside and 20 above the near one and overlaps it. The other is
        // 100 pixels further up and has room.
        var (behind, free) = (Hang(new(hero.X + 20, hero.Y - 120)), Hang(new(hero.X, hero.Y - 200)));
        var hidden = Hang(Find<PlayerVitals>().healthBar.Get<Element>()!.MiddlePixel);
        App.RunFor(0.5f);
        Assert.Equal((1, 0, 1, 0), (near.Opacity, behind.Opacity, free.Opacity, hidden.Opacity));

        // The sign's parent is the thing it hangs over. With that gone the place is free, and the
        // sign behind comes into view.
        near.Object.Parent!.Destroy();
        App.RunFor(0.5f);
        Assert.Equal(1, behind.Opacity);
        Views.ChangeView(viewName.deathOptionsView);
        App.RunFor(1);
        Assert.Equal((0, 0), (behind.Opacity, free.Opacity));
    }

    [Fact]
    public void The_stick_covers_a_sign_only_for_whoever_sees_it()
    {
        // Sign and stick must be measured in the same pixels, so the camera takes the canvas size.
        App.Cameras.Main.ScreenSize = App.Canvas.ScreenSize;
        var sign = Hang(ThumbstickUI.Instance.holder.MiddlePixel);
        App.RunFor(0.5f);
        Assert.Equal(1, sign.Opacity);
        // Until this first touch the stick takes no room, although its holder is already there.
        App.Touches.Press(App.Canvas.ScreenSize / 2).Lift();
        App.RunFor(0.5f);
        Assert.Equal(0, sign.Opacity);
    }

    /// <summary>The daily chest's find goes on lying in the base while its finder fights in an operation.</summary>
    [Fact]
    public void The_name_of_loot_keeps_clear_as_well_and_behind_the_camera_it_is_neither_seen_nor_in_the_way()
    {
        var place = App.Cameras.Main.ToScreen(Hero.Place.Position) + new Vector3(0, -100, 0);
        var health = Find<PlayerVitals>().healthBar.Get<Element>()!.MiddlePixel;
        var loot = new SceneObject("loot", new SphereCollider()).At(App.Cameras.Main.ToGround(health)!.Value);
        App.Scenes.Add(loot);
        var name = NotifLayer.ShowNotif("Sunbreaker", NotifLayer.NotifType.ITEM, Color.White, loot.Get<Collider>()!, default)!.Get<Element>()!;
        App.RunFor(0.5f);
        Assert.Equal(0, name.Opacity);
        // Moves the loot from under the health bar to a free spot 100 pixels above the hero.
        loot.Place.Position = App.Cameras.Main.ToGround(new(place.X, place.Y))!.Value;
        App.RunFor(0.5f);
        Assert.Equal((1, false), (name.Opacity, name.IsOutOfView));

        // A depth of -100 puts the loot behind the camera. The new sign then takes the pixel where
        // the name was, and full opacity shows that the name no longer blocks it.
        loot.Place.Position = App.Cameras.Main.ToWorld(App.Cameras.Main.ScreenSize / 2, -100);
        var sign = Hang(new(place.X, place.Y));
        App.RunFor(0.5f);
        Assert.Equal((true, 1), (name.IsOutOfView, sign.Opacity));
    }

    [Fact]
    public void The_players_own_health_lies_over_that_of_enemies()
    {
        var enemy = PutEnemy();
        enemy.TakeDamage(new Damage(1, DamageTarget.ENEMY));
        var (own, other) = (Hero.Object.Parent!.GetBelow<PlayerUI>()!, enemy.GetBelow<UnitUI>()!);
        // Compares the drawing order only; the two bars need not overlap for it.
        Assert.True(own.Get<Element>()!.Order > other.Get<Element>()!.Order);
    }
}
