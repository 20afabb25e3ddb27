/*
 * Builds the golem's joints, its clips and the graph that starts each clip by a trigger, and hands
 * them out through Template. The model also feeds Wreck, and its stone surface feeds Boulder, so
 * edits to either show there as well. Clips address joints by name, and some are cut to follow one
 * another: the punch starts from the last keys of the wind-up, and the blow to the ground starts
 * close to where the jump leaves the arms. Fields are initialised from top to bottom, so each must
 * stay below those it reads.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Rocks that fire holds together. Most of it is shoulders and fists.</summary>
static class GolemLook
{
    /// <summary>
    /// Goes only into Wreck. The glowing parts of the model take Paint.OrangeLight, so a new colour
    /// here does not reach them.
    /// </summary>
    static readonly Color fire = Color.Hex("#FF8A2B");
    static readonly Surface stone = Paint.Lined("#7F8BB0");
    static readonly Surface dark = Paint.Lined("#414A70");
    static readonly Surface pale = Paint.Lined("#B4BEDA");

    /// <summary>
    /// The hips are at 5.2 - 1.5 = 3.7 and the ankles at 0.7. With 0.4 sideways that makes about
    /// 3.03 to span with legs 3.4 long; raising the body or widening the step eats into this slack.
    /// </summary>
    static readonly Legs legs = new(1, dark, stone)
    {
        Hip = new(1.5f, -1.5f, 0), Stand = new(1.9f, 0.7f, 0), Length = new(1.7f, 1.7f), Knee = new(0.2f, 0, 1), Girth = 0.75f, Step = 1.3f,
        Foot = [Box(2, 1.3f, 2.6f, 0.3f).At(0, -0.1f, 0.3f).In(stone), Box(1.5f, 0.4f, 0.5f).At(0, -0.3f, 1.6f).In(pale)],
    };

    /// <summary>
    /// Everything hangs on Body, so a clip that turns it takes head, arms and hips along. Each fist
    /// is a joint below its arm and follows the arm's turns without keys of its own.
    /// </summary>
    static readonly Model model = new("Golem")
    {
        new Model("Body", 0, 5.2f, 0)
        {
            // The shapes from here to the head are fixed to the body. The arm joints, at x 3.4 and
            // y 1.8, lie inside the shoulder rocks centred on x 3 and y 2.2, which hides where the
            // arms turn.
            Box(3.4f, 2, 2.6f, 0.3f).At(0, -1.1f, 0).In(dark),
            Rock(3, 2.9f, 2.3f, 2.2f).At(0, 1.1f, 0).In(stone),
            Sphere(1.1f, 10).At(0, 0.7f, 1.5f).In(Paint.OrangeLight),
            Ring(1.4f, 0.6f, 0.75f, 10).At(0, 0.7f, 1.7f).Turned(90, 0, 0).In(dark),
            Both(
                Rock(5, 1.9f, 1.6f, 1.8f).At(3, 2.2f, -0.1f).In(stone), Cone(0.6f, 1.7f, 5).At(3.2f, 3.9f, -0.2f).Turned(0, 0, -16).In(pale),
                Cone(0.45f, 1.2f, 5).At(2.2f, 3.7f, -0.7f).Turned(-20, 0, 6).In(pale),
                Box(0.24f, 1.6f, 0.2f).At(1.6f, 1.5f, 1.9f).Turned(0, 0, 24).In(Paint.OrangeLight)),
            new Model("Head", 0, 3, 1.1f)
            {
                Box(1.9f, 1.5f, 1.7f, 0.25f).In(stone),
                Box(2.1f, 0.5f, 1.9f, 0.3f).At(0, 0.6f, 0.1f).In(pale),
                Box(1.5f, 0.9f, 1.1f, 0.25f).At(0, -0.8f, 0.4f).In(dark),
                Both(Box(0.5f, 0.26f, 0.3f).At(0.44f, 0.1f, 0.82f).Turned(0, 0, 14).In(Paint.OrangeLight)),
            },
            Arm("Left", -1),
            Arm("Right", 1),
            legs.Models,
        },
    };

    /// <summary>
    /// Climbs out of the ground. The body joint starts at 5.2 - 9.5 = -4.3 and the head joint, 3
    /// above it, at -1.3, while the arms point almost straight up and so come first. The body
    /// overshoots by 0.6 at 0.9 seconds and settles at 1.05, before the arms come down.
    /// </summary>
    static readonly Clip rise = new Clip(1.7f)
        .Shift("Body", (0, 0, -9.5f, 0), (0.9f, 0, 0.6f, 0), (1.05f, 0, 0, 0), (1.7f, 0, 0, 0))
        .Turn("Arm_Left", (0, -170, 0, 0), (0.9f, -150, 0, -20), (1.2f, -40, 0, -70), (1.7f, 0, 0, 0))
        .Turn("Arm_Right", (0, -170, 0, 0), (0.9f, -150, 0, 20), (1.2f, -40, 0, 70), (1.7f, 0, 0, 0))
        .Turn("Head", (0, 0, 0, 0), (0.9f, 20, 0, 0), (1.2f, -34, 0, 0), (1.7f, 0, 0, 0));

    /// <summary>
    /// Bends forward for a quarter of a second, then leans back and shakes its head 10 degrees to
    /// either side. The arms mirror each other by the sign of their last angle, so a change to one
    /// needs the same change, with that sign flipped, in the other.
    /// </summary>
    static readonly Clip roar = new Clip(1.2f)
        .Turn("Body", (0, 0, 0, 0), (0.25f, 14, 0, 0), (0.45f, -16, 0, 0), (0.9f, -14, 0, 0), (1.2f, 0, 0, 0))
        .Turn("Head", (0, 0, 0, 0), (0.45f, -34, 0, 0), (0.6f, -30, 10, 0), (0.75f, -34, -10, 0), (1.2f, 0, 0, 0))
        .Turn("Arm_Left", (0, 0, 0, 0), (0.25f, 20, 0, 30), (0.45f, -50, 0, -70), (0.9f, -46, 0, -66), (1.2f, 0, 0, 0))
        .Turn("Arm_Right", (0, 0, 0, 0), (0.25f, 20, 0, -30), (0.45f, -50, 0, 70), (0.9f, -46, 0, 66), (1.2f, 0, 0, 0));

    /// <summary>Draws both fists back.</summary>
    static readonly Clip windUp = new Clip(0.6f)
        .Turn("Body", (0, 0, 0, 0), (0.5f, -10, 24, 0), (0.6f, -11, 26, 0))
        .Turn("Arm_Right", (0, 0, 0, 0), (0.5f, 70, 0, 24), (0.6f, 74, 0, 26))
        .Turn("Arm_Left", (0, 0, 0, 0), (0.5f, 34, 0, -24), (0.6f, 36, 0, -26));

    /// <summary>The first fist lands after 0.2 seconds, the second after 0.6.</summary>
    static readonly Clip punch = new Clip(1)
        .Turn("Body", (0, -11, 26, 0), (0.16f, 16, -34, 0), (0.4f, 10, -30, 0), (0.56f, 16, 34, 0), (0.75f, 14, 28, 0), (1, 0, 0, 0))
        .Turn("Arm_Right", (0, 74, 0, 26), (0.16f, -96, 0, 0), (0.3f, -90, 0, 0), (0.56f, 20, 0, 10), (1, 0, 0, 0))
        .Turn("Arm_Left", (0, 36, 0, -26), (0.36f, 70, 0, -20), (0.56f, -98, 0, 0), (0.75f, -90, 0, 0), (1, 0, 0, 0))
        .Shift("Body", (0, 0, 0, 0), (0.16f, 0, -0.5f, 1.6f), (0.4f, 0, -0.4f, 1.4f), (0.56f, 0, -0.6f, 2.2f), (1, 0, 0, 0));

    /// <summary>Beats the ground until rocks jump out of it.</summary>
    static readonly Clip cast = new Clip(2)
        .Turn("Body", (0, 0, 0, 0), (0.4f, -16, 0, 0), (0.55f, 26, 0, 0), (0.95f, -14, 0, 0), (1.1f, 26, 0, 0), (1.5f, 22, 0, 0), (2, 0, 0, 0))
        .Turn("Arm_Left", (0, 0, 0, 0), (0.4f, -170, 0, -10), (0.55f, -60, 0, 0), (0.95f, -170, 0, -10), (1.1f, -60, 0, 0), (1.5f, -56, 0, 0), (2, 0, 0, 0))
        .Turn("Arm_Right", (0, 0, 0, 0), (0.4f, -170, 0, 10), (0.55f, -60, 0, 0), (0.95f, -170, 0, 10), (1.1f, -60, 0, 0), (1.5f, -56, 0, 0), (2, 0, 0, 0));

    /// <summary>
    /// Crouches by 1.2, then pushes off. The body rises no more than 0.4 above its stand, so this
    /// clip gives only the take-off and not the height of the leap. It leaves the arms at -170
    /// degrees, near the -165 where hitGround picks them up, which keeps the change between the two
    /// small.
    /// </summary>
    static readonly Clip jump = new Clip(1.2f)
        .Shift("Body", (0, 0, 0, 0), (0.24f, 0, -1.2f, 0), (0.34f, 0, 0.4f, 0), (1.2f, 0, 0, 0))
        .Turn("Body", (0, 0, 0, 0), (0.24f, 24, 0, 0), (0.4f, -12, 0, 0), (1.2f, 0, 0, 0))
        .Turn("Arm_Left", (0, 0, 0, 0), (0.24f, 60, 0, 0), (0.4f, -160, 0, -20), (1.2f, -170, 0, -10))
        .Turn("Arm_Right", (0, 0, 0, 0), (0.24f, 60, 0, 0), (0.4f, -160, 0, 20), (1.2f, -170, 0, 10));

    /// <summary>The fists come down after 1.4 seconds, when the ground bursts.</summary>
    static readonly Clip hitGround = new Clip(2)
        .Turn("Arm_Left", (0, -165, 0, -14), (1.25f, -178, 0, -16), (1.38f, -50, 0, 0), (1.6f, -50, 0, 0), (2, 0, 0, 0))
        .Turn("Arm_Right", (0, -165, 0, 14), (1.25f, -178, 0, 16), (1.38f, -50, 0, 0), (1.6f, -50, 0, 0), (2, 0, 0, 0))
        .Turn("Body", (0, -12, 0, 0), (1.25f, -20, 0, 0), (1.38f, 32, 0, 0), (1.6f, 28, 0, 0), (2, 0, 0, 0))
        .Shift("Body", (0, 0, 0, 0), (1.25f, 0, 0.3f, 0), (1.38f, 0, -1, 0.4f), (1.6f, 0, -0.9f, 0.4f), (2, 0, 0, 0));

    /// <summary>
    /// Sinks and falls on its front: the body joint goes from 5.2 down to 2 and 1 forward while it
    /// tilts by 74 degrees. The last keys are the pose it lies in, so they do not return to zero as
    /// those of the attacks do.
    /// </summary>
    static readonly Clip die = new Clip(1.9f)
        .Turn("Body", (0, 0, 0, 0), (0.3f, -20, 12, 0), (0.8f, 14, -10, 8), (1.3f, 40, 0, 0), (1.9f, 74, 0, 0))
        .Shift("Body", (0, 0, 0, 0), (0.8f, 0, -1.4f, 0), (1.3f, 0, -2, 0.4f), (1.9f, 0, -3.2f, 1))
        .Turn("Arm_Left", (0, 0, 0, 0), (0.3f, -60, 0, -80), (1.3f, -40, 0, -20), (1.9f, -120, 0, -30))
        .Turn("Arm_Right", (0, 0, 0, 0), (0.3f, -60, 0, 80), (1.3f, -40, 0, 20), (1.9f, -120, 0, 30));

    /// <summary>
    /// Each name is the trigger that plays its clip once, blended in over 0.05 seconds. That is too
    /// short to hide a jump between poses, so clips that follow one another need matching keys. The
    /// method legs.Crawl is bound to its object right here, which is why legs has to be initialised
    /// before this field.
    /// </summary>
    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1.7f, legs.Crawl) { IsLoop = true }, windUp, die,
        ("Arrive", rise), ("Roar", roar), ("Double Punch Attack", punch), ("Cast Spell", cast), ("Jump", jump), ("Hit Ground Attack", hitGround));

    public static readonly Template Template = new("Golem Look", () => new SceneObject("Golem", new Figure(model), new Animator(moves)));
    /// <summary>
    /// Takes the same model object as Template, so the wreck keeps the shape of the living golem.
    /// </summary>
    public static readonly Template Wreck = BossEffects.Wreck("Golem Wreck", model, fire);

    /// <summary>What it tears out of the ground and throws.</summary>
    public static readonly Template Boulder = BossZones.Thrown("Boulder", Rock(7, 1.7f, 1.5f, 1.6f).In(stone), Color.Hex("#B9A98C"));

    /// <summary>
    /// The sign of x picks the side and side completes the joint names. The arm hangs straight down
    /// from its joint, so -90 degrees around the first axis points it forward and -170 almost
    /// overhead; the punch lands at about -96.
    /// </summary>
    static Model Arm(string side, float x) => new("Arm_" + side, x * 3.4f, 1.8f, 0.2f)
    {
        Capsule(0.8f, 2.6f).At(0, -0.9f, 0).In(dark),
        new Model("Fist_" + side, x * 0.2f, -2.3f, 0.3f)
        {
            Box(2, 2.2f, 2.1f, 0.3f).At(0, -0.7f, 0).In(stone),
            Ring(1.3f, 0.5f, 0.7f, 8).At(0, 0.4f, 0).In(Paint.OrangeLight),
            Box(1.7f, 0.6f, 0.5f).At(0, -1.4f, 1).In(pale),
        },
    };
}
