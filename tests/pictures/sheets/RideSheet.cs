/*
 * Plays one ride from charging to leaving and takes a picture after each short wait. The result of
 * Next is not used here, so every step is drawn.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>The vehicle comes, is ridden, and leaves, moment by moment, as the player sees it.</summary>
sealed class RideSheet : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        Player.Begin(new(640, 400));
        Game.SetCurrentGameMode(GameMode.Operation);
        HeroManager.localHero!.AddSuper(60);
        Next("charging");
        yield return After(0.4f);
        HeroManager.localHero.AddSuper(60);
        Next("charged");
        yield return After(0.5f);
        HeroManager.localHero.ActivateSuper();
        // The waits add up, so the landing is seen 0.1, 0.3, 0.5, 0.58, 0.64, 0.74 and 0.94
        // seconds after the start, closest together around 0.6.
        foreach (var seconds in new[] { 0.1f, 0.2f, 0.2f, 0.08f, 0.06f, 0.1f, 0.2f })
        {
            Next("landing");
            yield return After(seconds);
        }
        App.Touches.Keys.Press(Key.D);
        Next("ride");
        yield return After(0.4f);
        // D is still held, so the vehicle is pictured with both keys down.
        App.Touches.Keys.Press(Key.Space);
        Next("fire");
        yield return After(0.5f);
        App.Touches.Keys.Lift(Key.D);
        App.Touches.Keys.Lift(Key.Space);
        App.RunFor(1);
        HeroManager.localHero.DeactivateSuper();
        foreach (var seconds in new[] { 0.15f, 0.3f, 0.4f })
        {
            Next("end");
            yield return After(seconds);
        }
    }

    static Picture After(float seconds)
    {
        App.RunFor(seconds);
        return Player.Look();
    }
}
