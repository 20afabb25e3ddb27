/*
 * Holds two plain pieces of armour for each slot, put together from simple boxes, cylinders and
 * rings over the frames that Suit supplies. Each call passes the frame's surface and then one list
 * of parts for each joint, in the order Suit expects, from the body outwards. Limb lists describe
 * the right side and are mirrored by Suit; the others are used as they stand, which lets patches
 * and pockets be lopsided. The surfaces come first because the models read them during static
 * initialisation.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Common armour: whatever the old world left lying about, mended with rope.</summary>
static class Scrapwear
{
    static readonly Surface tin = Paint.Lined("#A8B4C8");
    static readonly Surface worn = Paint.Lined("#7C879E");
    static readonly Surface canvas = Paint.Lined("#C9A873");
    static readonly Surface leather = Paint.Lined("#8A5A3C");
    static readonly Surface moss = Paint.Lined("#7C9A5E");
    static readonly Surface rust = Paint.Lined("#C06A3E");
    static readonly Surface eyes = Paint.Light("#8FE9F2");

    /// <summary>
    /// The brim lies at the height where the can ends and the dome begins, and hides the seam. The
    /// can's radius of 0.72 leaves the glass, which ends at 0.75, just in front of it.
    /// </summary>
    public static readonly Model TinBonnet = Helmet(Paint.Frame,
    [
        Cylinder(0.72f, 0.9f, 0.95f, 0.2f).At(0, 0.58f, 0).In(tin),
        Dome(0.78f, 0.5f).At(0, 1, 0).In(tin),
        Cylinder(1.12f, 0.14f, 0.8f).At(0, 1, 0).In(worn),
        .. Face(eyes, 0.24f),
        Cylinder(0.1f, 0.3f).At(0, 1.56f, 0).In(rust),
        Box(0.34f, 0.3f, 0.08f).At(0.5f, 1.2f, 0.52f).Turned(-20, 40, 8).In(rust),
    ]);

    /// <summary>
    /// The canvas sphere reaches Z 0.7 and the glass 0.75, so the hood can come forward by less
    /// than 0.05 before it swallows the middle of the face. The cone leans back by 62 to make the
    /// hood's drooping point.
    /// </summary>
    public static readonly Model DriftersHood = Helmet(leather,
    [
        Box(1.24f, 1, 1.1f, 0.3f, 0.9f).At(0, 0.62f, 0).In(worn),
        .. Face(eyes, 0.24f),
        Sphere(0.9f, 12).At(0, 0.72f, -0.2f).In(canvas),
        Cone(0.5f, 0.9f, 8).At(0, 1.2f, -0.84f).Turned(-62, 0, 0).In(canvas),
        Ring(0.86f, 0.3f, 0.86f, 12).At(0, 0.74f, 0.22f).Turned(80, 0, 0).In(leather),
        Box(1.3f, 0.34f, 0.5f, 0.3f).At(0, 0.2f, 0.5f).In(moss),
        .. Both(Cylinder(0.26f, 0.12f).At(0.28f, 1.06f, 0.84f).Turned(70, 0, 0).In(leather), Cylinder(0.18f, 0.16f).At(0.28f, 1.07f, 0.86f).Turned(70, 0, 0)
            .In(Paint.Teal)),
    ]);

    /// <summary>
    /// The belt is in the hips' list, so it turns with them and not with the chest. Its buckle ends
    /// at Z 0.44, 0.07 in front of the leather.
    /// </summary>
    public static readonly Model PatchworkVest = Body(leather,
    [
        Box(1.06f, 1.02f, 0.86f, 0.2f, 1.24f).At(0, 0.58f, 0).In(canvas),
        Box(0.5f, 0.46f, 0.14f).At(-0.3f, 0.82f, 0.46f).Turned(0, 0, 8).In(moss),
        Box(0.42f, 0.4f, 0.14f).At(0.28f, 0.5f, 0.42f).Turned(0, 0, -10).In(rust),
        Box(0.5f, 0.5f, 0.14f).At(0.2f, 0.7f, -0.46f).Turned(0, 0, 12).In(Paint.Steel),
        Ring(0.5f, 0.26f, 0.7f).At(0, 1.1f, 0).In(moss),
    ],
    [
        Box(0.94f, 0.16f, 0.74f, 0.3f).At(0, 0.1f, 0).In(leather),
        Box(0.24f, 0.24f, 0.12f).At(0, 0.1f, 0.38f).In(tin),
    ]);

    /// <summary>
    /// The apron is two pieces, a bib on the chest and a skirt on the hips, so that each follows
    /// its own joint when the hero bends.
    /// </summary>
    public static readonly Model MinersApron = Body(worn,
    [
        Box(1, 1, 0.8f, 0.2f, 1.26f).At(0, 0.6f, 0).In(worn),
        Box(0.86f, 0.9f, 0.16f, 0.3f, 0.8f).At(0, 0.56f, 0.48f).In(leather),
        .. Both(Box(0.16f, 0.2f, 1.1f, 0.3f).At(0.42f, 1.12f, 0).In(leather)),
        Cylinder(0.15f, 0.14f).At(0, 0.86f, 0.6f).Turned(90, 0, 0).In(Paint.Light("#FFD98A")),
    ],
    [
        Box(0.98f, 0.9f, 0.14f, 0.3f, 0.9f).At(0, -0.26f, 0.42f).Turned(-8, 0, 0).In(leather),
        Box(0.3f, 0.3f, 0.16f, 0.3f).At(0.24f, -0.16f, 0.52f).In(canvas),
    ]);

    /// <summary>
    /// The wraps are 0.22 high and 0.18 apart, so they overlap by 0.04 and leave no gap; their
    /// alternating tilts make them look wound by hand.
    /// </summary>
    public static readonly Model RagWraps = Arms(leather,
    [
        Sphere(0.36f, 8).At(0.88f, 0.98f, 0).In(canvas),
        Ring(0.36f, 0.14f, 0.7f).At(0.84f, 0.72f, 0).In(moss),
    ],
    [
        Cylinder(0.25f, 0.22f, 0.9f, 0.3f, 8).At(0, -0.16f, 0).Turned(0, 0, 8).In(canvas),
        Cylinder(0.27f, 0.22f, 0.9f, 0.3f, 8).At(0, -0.34f, 0).Turned(0, 0, -8).In(moss),
        Cylinder(0.26f, 0.22f, 0.9f, 0.3f, 8).At(0, -0.52f, 0).Turned(0, 0, 6).In(canvas),
    ],
    [Box(0.42f, 0.12f, 0.46f, 0.3f).At(0, -0.06f, 0.02f).In(canvas)]);

    /// <summary>
    /// The rivet has the same roll of -16 as the plate so that it sits square on it. On the hand,
    /// the box at X -0.3 is the thumb: inwards on the right, and mirrored to 0.3 on the left.
    /// </summary>
    public static readonly Model WeldersMitts = Arms(worn,
    [
        Box(0.66f, 0.36f, 0.76f, 0.3f, 0.8f).At(0.94f, 1.08f, 0).Turned(0, 0, -16).In(tin),
        Cylinder(0.09f, 0.12f).At(1, 1.28f, 0).Turned(0, 0, -16).In(rust),
    ],
    [Cylinder(0.24f, 0.66f, 1, 0.2f, 8).At(0, -0.34f, 0).Turned(180, 0, 0).In(leather), Ring(0.36f, 0.14f, 0.6f, 8).At(0, -0.12f, 0).In(rust)],
    [Box(0.56f, 0.5f, 0.58f, 0.3f).At(0, -0.16f, 0.04f).In(leather), Box(0.2f, 0.34f, 0.24f, 0.3f).At(-0.3f, -0.1f, 0.18f).In(leather)]);

    /// <summary>
    /// The leather pouch is mirrored with the rest, so each thigh carries one on its outer side.
    /// </summary>
    public static readonly Model CouriersGreaves = Legs(Paint.Frame,
    [Box(0.54f, 0.5f, 0.6f, 0.25f, 1.1f).At(0, -0.26f, 0).In(moss), Box(0.2f, 0.3f, 0.4f, 0.3f).At(0.32f, -0.2f, 0).In(leather)],
    [
        Box(0.48f, 0.62f, 0.52f, 0.2f, 0.9f).At(0, -0.38f, 0).In(canvas),
        Box(0.4f, 0.54f, 0.16f, 0.3f, 1.1f).At(0, -0.34f, 0.3f).In(tin),
    ],
    [Box(0.62f, 0.28f, 1.06f, 0.3f).At(0, -0.13f, 0.14f).In(leather), Box(0.66f, 0.1f, 1.1f).At(0, -0.24f, 0.14f).In(worn)]);

    /// <summary>
    /// The shaft belongs to the shin and rises 0.12 above the knee joint. The sole ends 0.29 below
    /// the foot joint, as the courier's does, so both boots stand level.
    /// </summary>
    public static readonly Model Mudwaders = Legs(worn,
    [Cylinder(0.34f, 0.34f, 1.1f, 0.2f, 8).At(0, -0.46f, 0).In(rust)],
    [Cylinder(0.36f, 0.8f, 1.05f, 0.15f, 8).At(0, -0.28f, 0).In(moss), Ring(0.42f, 0.14f, 0.7f, 8).At(0, 0.08f, 0).In(canvas)],
    [Box(0.78f, 0.36f, 1.16f, 0.36f).At(0, -0.1f, 0.14f).In(moss), Box(0.84f, 0.14f, 1.22f, 0.3f).At(0, -0.22f, 0.14f).In(leather)]);

    /// <summary>
    /// The strap is 0.08 deeper than the sack around the same centre, so it stands out by 0.04 in
    /// front and behind.
    /// </summary>
    public static readonly Model CanvasSack = Backpack(
    [
        Box(1.02f, 1.04f, 0.66f, 0.3f, 0.8f).At(0, -0.02f, -0.26f).In(canvas),
        Cylinder(0.24f, 1.24f, 1, 0.3f, 8).At(0, 0.66f, -0.2f).Turned(0, 0, 90).In(moss),
        Box(0.5f, 0.4f, 0.2f, 0.3f).At(0.14f, -0.2f, -0.6f).Turned(0, 0, 6).In(leather),
        Box(0.12f, 1.06f, 0.74f).At(-0.3f, 0, -0.26f).In(leather),
    ]);

    /// <summary>
    /// The shelf's top is at -0.35, where the crate's underside rests. The red light sits at the
    /// aerial's tip: half of 1.1, leaning by 8, leads from 0.46, 0.9 to about 0.54, 1.44.
    /// </summary>
    public static readonly Model SparePartsRack = Backpack(
    [
        Box(0.9f, 1.16f, 0.14f).At(0, 0.1f, -0.08f).In(worn),
        Box(1.06f, 0.14f, 0.62f).At(0, -0.42f, -0.3f).In(tin),
        Box(0.42f, 0.46f, 0.42f).At(-0.26f, -0.12f, -0.34f).Turned(0, 12, 0).In(rust),
        Cylinder(0.2f, 0.6f, 1, 0.2f, 8).At(0.26f, -0.06f, -0.34f).In(moss),
        Ring(0.36f, 0.16f, 0.5f, 8).At(0.1f, 0.5f, -0.24f).Turned(90, 0, 0).In(tin),
        Cylinder(0.04f, 1.1f, 1, 0.2f, 6).At(0.46f, 0.9f, -0.1f).Turned(0, 0, -8).In(Paint.Frame),
        Sphere(0.09f, 8).At(0.54f, 1.44f, -0.1f).In(Paint.RedLight),
    ]);
}
