/// <summary>The world holds its breath for as long as the finger is down.</summary>
public sealed class FocusEnergy : Ability
{
    static readonly Color calm = Color.Hex("#B46BFF");

    /// <summary>Dust that comes to the hero from all sides, in the hero's own time.</summary>
    static readonly Template aura = new("Focus Aura", () => new SceneObject("Aura", new Particles(
        new Emitter { Rate = 46, Life = (0.4f, 0.7f), From = EmitFrom.Rim, Radius = 9, Middle = new(0, 1.4f, 0), IsOutward = true, Speed = (-17, -12),
            Size = (0.3f, 0.6f), Streak = 0.09f, IsLocal = true, Colors = [calm.WithAlpha(0), calm.Times(1.4f), Color.White.Times(1.4f)] },
        new Emitter { Rate = 3, Life = 1, Middle = new(0, 0.1f, 0), Size = 110, Shape = SpriteShape.Soft, IsFlat = true, IsLocal = true,
            Colors = [Color.Hex("#1A1040").WithAlpha(0), Color.Hex("#1A1040").WithAlpha(0.3f), Color.Hex("#1A1040").WithAlpha(0)] },
        new Emitter { Rate = 2, Life = 0.9f, Middle = new(0, 0.16f, 0), Size = 18, Sizes = [1, 0.5f, 0.1f], Shape = SpriteShape.Ring, IsFlat = true,
            IsLocal = true,
            Colors = [calm.WithAlpha(0), calm.Times(1.3f)] },
        new Emitter { Burst = 30, Rate = 20, Life = (2, 3.4f), From = EmitFrom.Disc, Radius = 30, Middle = new(0, 2, 0), Speed = (0.4f, 1.4f),
            Size = (0.3f, 0.8f), Sizes = [0.2f, 1, 0.8f, 0],
            Shape = SpriteShape.Star, Turned = (0, 90), Spin = (-20, 20),
            Colors = [calm.WithAlpha(0), calm.Times(1.3f), Color.White.WithAlpha(0.7f), calm.WithAlpha(0)] }) { IsRealTime = true }));

    /// <summary>Of the edges of the picture, as long as it lasts.</summary>
    static readonly Color edge = calm.WithAlpha(0.6f);

    const float FadeTime = 0.4f;

    public static readonly Template Template =
        Make("Focus Energy", () => new FocusEnergy { networkSync = false, heldTimeScale = 0.2f, initialSFX = Sound("time_slows"),
        releaseSFX = Sound("time_goes_on") });

    SceneObject? shown;

    protected override void OnPressed()
    {
        this.StopTweens();
        shown = aura.Create(Object);
    }

    protected override void OnHeld()
    {
        // A hit may light them up in its own colour for a moment.
        if (App.Atmosphere.Flash.A < edge.A) App.Atmosphere.Flash = edge;
    }

    protected override void OnLetGo()
    {
        shown!.Destroy();
        this.Glide(edge.WithAlpha(0), FadeTime, _ => App.Atmosphere.Flash, (_, value) => App.Atmosphere.Flash = value);
    }

    /// <summary>The hero may go before they have faded, as with a lost connection. What a hit lights up is written anew each frame.</summary>
    protected override void OnDestroyed() => App.Atmosphere.Flash = Color.Clear;
}
