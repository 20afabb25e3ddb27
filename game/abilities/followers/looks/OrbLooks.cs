/*
 * Builds the orbs that an Orbiter takes from the pool and hangs on its ring. Make prepares skin
 * and model once for a kind; its factory then puts damage, trigger, trail and sparks on one
 * object, and the model on a child that moves with the followers' clips.
 */
using static Corvane.Engine.Shapes;

/// <summary>The small ones that circle a hero.</summary>
static class OrbLooks
{
    /// <summary>
    /// The trigger reaches 0.35 beyond the body, whose sphere has a radius of 0.85.
    /// </summary>
    const float Radius = 1.2f;

    /// <summary>Seconds until one burns out.</summary>
    const float Seconds = 18;

    static readonly Template ember = Make("Ember Orb", Color.Hex("#FF7A33"), SpriteShape.Disc, Cone(0.5f, 1.2f, 6).At(0, 0.9f, -0.3f).Turned(-24, 0, 0));
    static readonly Template flake = Make("Flake Orb", Color.Hex("#7FE3FF"), SpriteShape.Star, Cone(0.3f, 1, 4).At(0, 1, 0));

    static Template Make(string name, Color color, SpriteShape piece, Part crest)
    {
        var skin = new Surface(color) { Glow = color.Times(0.5f), Rim = Color.White, Outline = color.Times(0.35f), OutlineWidth = 0.06f };
        var model = new Model(name)
        {
            new Model("Body")
            {
                Sphere(0.85f, 12).In(skin), crest.In(skin),
                new Model("Eyes", 0, 0.1f, 0.72f) { Sphere(0.18f, 8).At(0.3f, 0, 0).In(Paint.Dark), Sphere(0.18f, 8).At(-0.3f, 0, 0).In(Paint.Dark) },
            },
        };
        // No damage is set here: OrbiterObject looks up the AreaDamage beside it when created, and
        // fills it from the hero's roll whenever the Orbiter takes the orb out.
        return new(name, () => new SceneObject(name,
            new OrbiterObject { returnToPoolTime = Seconds },
            new AreaDamage { damageTarget = DamageTarget.ENEMY, allowMultipleTriggers = true, timeoutInSeconds = 0, statusChance = 1 },
            new SphereCollider { Radius = Radius, IsTrigger = true },
            new Trail { Width = 1.5f, Seconds = 0.5f, Color = color.WithAlpha(0.7f), End = color.WithAlpha(0) },
            new Particles(new Emitter { Rate = 16, Life = (0.4f, 0.8f), From = EmitFrom.Ball, Radius = 0.6f, Speed = (1, 3), Gravity = -4, Size = (0.4f, 0.8f),
                Sizes = [1, 0], Shape = piece, Turned = (0, 90), Colors = [Color.White.Times(1.3f), color.Times(1.2f)] }))
        { Layer = WorldLayers.Zones }.With(new SceneObject("Seen", new Figure(model), new Animator(FollowerLooks.Moves))));
    }
}
