using static Corvane.Engine.Shapes;

/// <summary>
/// A pad of the shipyard on which the class of the hero turns for all to see. Whoever steps up to it gets a closer look, is looked at, and may read what the
/// class can learn.
/// </summary>
public sealed class ShipyardPad : Component
{
    const float SecondsRound = 5, Size = 1.7f, Reach = 6, PadHeight = 1;

    /// <summary>The feet follow the eyes.</summary>
    const float TurnSharpness = 3;

    static readonly Model plinth = new Model("Hero Stand")
    {
        Cylinder(3.1f, 0.5f, 0.95f, sides: 24).At(0, 0.25f, 0).In(Corvane.Paint.Frame), Cylinder(2.5f, 0.5f, 0.94f, sides: 24).At(0, 0.75f, 0)
            .In(Corvane.Paint.Shell),
        Ring(2.56f, 0.12f, 0.92f, 24).At(0, PadHeight, 0).In(Corvane.Paint.CyanLight),
        Enumerable.Range(0, 6).Select(i => Box(0.7f, 0.18f, 0.3f).Turned(0, i * 60, 0).In(Corvane.Paint.OrangeLight)
            with { Position = Turn.Direction(i * 60) * 2.9f + new Vector3(0, 0.5f, 0) }),
    }.Merge();

    public static readonly Template Template = new("Shipyard Pad", () =>
    {
        var pad = new ShipyardPad();
        var look = new InteractiveAction { title = nameof(Corvane.viewName.abilityView), icon = Corvane.UI.Icons.Burst };
        look.action.Bind(() => Corvane.ViewManager.instance.ChangeView(Corvane.viewName.abilityView));
        var ground = InteractiveItem.Build(Reach, look);
        var zone = ground.Get<InteractiveItem>()!;
        zone.Greets = true;
        zone.E_shipEntered += () => pad.SetFocused(true);
        zone.E_shipLeft += () => pad.SetFocused(false);
        return new SceneObject("Shipyard Pad", new Figure(plinth), new CapsuleCollider { Radius = 3, Height = 10, Centre = new(0, 4, 0) }, Obstacle.Round(3),
            pad).With(
            ground, new SceneObject("Camera", pad.vCam).At(new(0, 3, 0)), pad.stand.At(new(0, PadHeight, 0)));
    });

    public ShipData? data;

    /// <summary>From here the hero and its likeness are both in the picture.</summary>
    public readonly CameraRig vCam = new() { IsEnabled = false, Priority = 2, Distance = 36, Pitch = 34 };

    readonly SceneObject stand = new("Stand");
    readonly CharacterAim eyes = new();

    public void Setup()
    {
        data ??= HeroManager.PlayedShip;
        var model = data.SpawnModel(stand);
        model.Place.LocalScale = new(Size);
        model.Add(eyes);
        SetFocused(false);
    }

    public void SetFocused(bool val)
    {
        vCam.IsEnabled = val;
        eyes.Target = val ? HeroManager.localHero.OrNone()?.centralBodyTransform : null;
        stand.Place.StopTweens();
        if (!val) stand.Place.TurnBy(new(0, 360, 0), SecondsRound).Ease(Ease.Linear).Repeat();
    }

    protected override void OnStart() => Setup();

    protected override void OnFrame()
    {
        // Whoever was taken into another room did not walk off.
        if (eyes.Target is { IsGone: true }) SetFocused(false);
        if (eyes.Target is not { } visitor) return;
        var turn = Turn.Difference(stand.Place.Yaw, Turn.YawOf(visitor.Position - Place.Position));
        stand.Place.Yaw += turn * (1 - MathF.Exp(-TurnSharpness * App.Time.Delta));
    }
}
