/*
 * Plays a row of short shots, each with a model, a line of text and a sound, over everything else.
 * Play builds the scene and adds it; OnStart then sets off the progress bar and the routine that
 * changes the shots. The routine closes the film as watched, while the button or Escape closes it
 * as not watched, and both go through Close, which tells the caller once.
 */
using Corvane.UI;

/// <summary>A short film about the game, played by the game. It covers everything, and can be closed before its end.</summary>
public sealed class Trailer : Component
{
    /// <summary>
    /// In the 2.8 seconds of a shot a model turns by 63 of its 360 degrees.
    /// </summary>
    const float SecondsPerShot = 2.8f, SecondsPerTurn = 16, CutTime = 0.25f;

    /// <summary>
    /// Holds builders and not objects, because each shot's model is destroyed when the next begins
    /// and a later film needs new ones.
    /// </summary>
    static readonly (string Line, Color Light, string Sound, Func<SceneObject> Build)[] shots =
    [
        ("TrailerHero", Style.Accent, "portal_opens", BuildHero),
        ("TrailerBoss", Style.Danger, "golem_rumble", GolemLook.Template.Build),
        ("TrailerVehicle", Style.Warm, "vehicle_fall", Vehicles.Admiral.Build),
        ("TrailerPet", Style.Epic, "chicken", Pets.Cinder.Build),
        ("TrailerEnd", Style.Legendary, "coins", () => new("Old Goldie", new Figure(LootBots.OldGoldie))),
    ];

    readonly Panel ground = new() { Spot = Spot.All, Order = 100 };
    readonly Bar progress = new() { Spot = Spot.BottomEdge, Size = new(0, 10), Color = Style.Text, Ground = Style.Text.WithAlpha(0.15f) };
    readonly Label line = new() { Spot = Spot.BottomEdge, Position = new(0, -96), Size = new(-160, 90), TypeSize = Style.Title, Weight = TypeWeight.Bold,
        Outline = Style.Ground.WithAlpha(0.6f) };
    readonly SceneObject stage = new("stage", new Element { Spot = Spot.All, Position = new(0, -70), Size = new(0, -300) });
    readonly Action<bool> closed;

    Trailer(Action<bool> closed) => this.closed = closed;

    /// <summary>The callback hears whether the film was watched to its end.</summary>
    public static void Play(Action<bool> closed) => App.Scenes.Add(new Trailer(closed).Build());

    protected override void OnStart()
    {
        // The bar and the shots run apart and meet only because both use SecondsPerShot in real
        // time: five shots make 14 seconds.
        progress.ValueTo(1, shots.Length * SecondsPerShot).Ease(Ease.Linear).RealTime();
        StartRoutine(PlayShots());
    }

    IEnumerator<Wait> PlayShots()
    {
        foreach (var (term, light, sound, build) in shots)
        {
            // Walks over a copy, since destroying may change the list of children.
            foreach (var old in stage.Children.ToArray()) old.Destroy();
            (ground.Color, ground.LowerColor) = (Color.Lerp(Style.Ground, light, 0.5f), Style.Ground);
            var model = ModelStage.Show(stage, build());
            // Starts a little to one side, so that the turn from -25 to 38 degrees shows the model
            // mostly from the front.
            model.Place.LocalRotation = Turn.Euler(0, -25, 0);
            model.Place.TurnBy(new(0, 360, 0), SecondsPerTurn).Ease(Ease.Linear).RealTime();
            stage.Place.LocalScale = new(0.7f);
            stage.Place.ScaleTo(1, CutTime).Ease(Ease.OutBack).RealTime();
            line.Text = CVLocalization.GetTranslation(term);
            line.Place.LocalScale = new(1.6f);
            line.Place.ScaleTo(1, CutTime).RealTime();
            App.Definitions.Find<SoundData>(sound)?.PlaySound();
            // Real time, as for the movements above, so the film does not depend on the speed of
            // the game's clock.
            yield return Wait.RealSeconds(SecondsPerShot);
        }
        Close(isWatched: true);
    }

    public void Close(bool isWatched)
    {
        // The routine and the button can both get here; whoever comes second must not call the
        // callback again.
        if (IsGone) return;
        // The film goes before the callback runs, so what the callback opens does not share the
        // screen with it.
        Object.Destroy();
        closed(isWatched);
    }

    SceneObject Build()
    {
        var close = Parts.Button("CloseVideo", () => Close(isWatched: false), icon: Icons.Close);
        var place = close.Get<Element>()!;
        (place.Spot, place.Position, place.Size, place.FitsWidth) = (Spot.TopRight, new(-36, 36), new(0, Style.Tap), true);
        close.Add(new KeyTouch { Key = Key.Escape });
        var name = Wordmark.Build(52);
        (name.Get<Element>()!.Spot, name.Get<Element>()!.Position) = (Spot.TopLeft, new(48, 48));
        return new SceneObject("Trailer", ground, this).With(stage, new SceneObject("line", line), new SceneObject("progress", progress), name, close);
    }

    /// <summary>In the suit that everybody begins with.</summary>
    static SceneObject BuildHero()
    {
        var figure = new Figure(HeroSkeleton.Joints);
        var hero = new SceneObject("Hero", figure, new Animator(HeroMoves.Graph) { IsRealTime = true });
        foreach (var (slot, gear) in HeroRig.DefaultGear) HeroRig.Show(figure, slot, gear);
        return hero;
    }
}
