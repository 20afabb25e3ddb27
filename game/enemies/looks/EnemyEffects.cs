/*
 * Defines four short particle effects as templates, each a name paired with a function that builds
 * a new SceneObject whenever it is called. Three of them assemble their own Particles from
 * emitters that set a Burst count, while the arrival takes its look from Effects.Teleport and
 * passes in only a colour. The three colours below are shared between the effects, so changing one
 * alters several at once.
 */
namespace Corvane;

/// <summary>What is seen where enemies strike and fall.</summary>
static class EnemyEffects
{
    /// <summary>
    /// First in the colour lists of both the smoke in Break and the ring in Ground, each of which
    /// goes on to dust.
    /// </summary>
    static readonly Color hot = Color.Hex("#FFE9B0");
    /// <summary>
    /// Shared by the bite and the arrival. Slice scales it by 1.3 and puts it after a white scaled
    /// by 1.4.
    /// </summary>
    static readonly Color danger = Color.Hex("#FF4D5E");
    /// <summary>
    /// The ring in Ground ends on this colour at alpha 0, since its sizes end at 1 and would not
    /// hide it. The smoke in Break stops at alpha 0.5 and shrinks to size 0 instead.
    /// </summary>
    static readonly Color dust = Color.Hex("#8E98B8");

    /// <summary>Falls apart in dust and scraps.</summary>
    public static readonly Template Break = new("Enemy Break", () => new SceneObject("Enemy Break", new Particles(
        new Emitter { Burst = 9, Life = (0.35f, 0.7f), From = EmitFrom.Ball, Radius = 0.8f, IsOutward = true, Speed = (4, 10), Drag = 4, Gravity = -4,
            Size = (1.4f, 2.8f), Sizes = [0.4f, 1, 0.8f, 0], Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-80, 80),
            Colors = [hot, dust, dust.WithAlpha(0.5f)] },
        new Emitter { Burst = 14, Life = (0.5f, 0.9f), Angle = 70, Speed = (12, 26), Drag = 1.5f, Gravity = 50, Size = (0.3f, 0.7f), Sizes = [1, 0.9f, 0],
            Shape = SpriteShape.Square, Turned = (0, 90), Spin = (-600, 600), Colors = [Color.Hex("#6C7AA6"), Color.Hex("#2B3358")] }).AndEnd()));

    /// <summary>A ring of dust on the ground below it.</summary>
    public static readonly Template Ground = new("Enemy Ground", () => new SceneObject("Enemy Ground", new Particles(
        new Emitter { Burst = 1, Life = 0.35f, Size = 9, Sizes = [0.3f, 0.85f, 1], Shape = SpriteShape.Ring, IsFlat = true,
            Colors = [hot, dust.WithAlpha(0.6f), dust.WithAlpha(0)] }).AndEnd()));

    /// <summary>A cut through the air before whoever bites.</summary>
    public static readonly Template Slice = new("Enemy Slice", () => new SceneObject("Enemy Slice", new Particles(
        new Emitter { Burst = 1, Life = 0.14f, Middle = new(0, 1.6f, 3), Size = 6, Sizes = [0.5f, 1, 0.2f], Shape = SpriteShape.Star, Turned = (0, 90),
            Colors = [Color.White.Times(1.4f), danger.Times(1.3f)] },
        new Emitter { Burst = 10, Life = (0.15f, 0.3f), Middle = new(0, 1.4f, 3), Angle = 80, Speed = (14, 30), Drag = 3, Size = (0.4f, 0.8f), Sizes = [1, 0],
            Streak = 0.06f, Colors = [Color.White.Times(1.4f), danger.Times(1.3f)] }).AndEnd()));

    /// <summary>Announces somebody who comes out of nowhere.</summary>
    public static readonly Template Arrival = new("Enemy Arrival", () => new SceneObject("Enemy Arrival", Effects.Teleport(danger).AndEnd()));
}
