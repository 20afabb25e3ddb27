/*
 * Builds robots, crates and rocks from a few basic meshes and puts them into a DrawList. Each
 * figure gets one matrix that places it as a whole, and the private Add joins the size and offset
 * of a part to that matrix. Nothing is remembered between calls, so the caller fills a new list
 * for each picture.
 */
namespace Corvane.Pictures;

/// <summary>Simple figures and things to fill a scene with.</summary>
static class Toys
{
    static readonly Color Dark = Color.Hex("#2B3252");

    public static void AddRobot(DrawList list, Vector3 at, float yaw, Color color, Color eye, float scale = 1)
    {
        // The scale comes before the translation and so leaves the position alone: a robot at x =
        // 10 with scale 2 still stands at x = 10.
        var base4 = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(Turn.Yaw(yaw)) * Matrix4x4.CreateTranslation(at);
        var shell = Body(color);
        var joint = Body(Dark);
        Add(list, Shapes.Box, new(-0.7f, 0.5f, 0.15f), new(0.45f, 0.5f, 0.65f), shell, base4);
        Add(list, Shapes.Box, new(0.7f, 0.5f, 0.15f), new(0.45f, 0.5f, 0.65f), shell, base4);
        Add(list, Shapes.Box, new(0, 1.3f, 0), new(0.7f, 0.35f, 0.5f), joint, base4);
        Add(list, Shapes.Box, new(0, 2.4f, 0), new(1.15f, 0.85f, 0.8f), shell, base4);
        Add(list, Shapes.Ball, new(0, 4, 0), new(0.95f, 0.8f, 0.85f), shell, base4);
        Add(list, Shapes.Box, new(0, 4, 0.55f), new(0.7f, 0.28f, 0.35f), joint, base4);
        // The eye sticks out a little from the visor: if a box reaches 1 from its centre, its
        // front is at 0.88 + 0.06 = 0.94, against 0.55 + 0.35 = 0.9.
        Add(list, Shapes.Box, new(0, 4, 0.88f), new(0.5f, 0.1f, 0.06f), new Surface(eye) { Glow = eye.Times(1.2f) }, base4);
        Add(list, Shapes.Ball, new(-1.5f, 2.3f, 0.2f), new(0.42f, 0.8f, 0.42f), joint, base4);
        Add(list, Shapes.Box, new(1.5f, 2.3f, 0.8f), new(0.32f, 0.32f, 1.1f), joint, base4);
        Add(list, Shapes.Box, new(1.5f, 2.3f, 1.95f), new(0.2f, 0.2f, 0.1f), new Surface(eye) { Glow = eye.Times(1.5f) }, base4);
    }

    public static void AddCrate(DrawList list, Vector3 at, float yaw, float size, Color color)
    {
        var place = Matrix4x4.CreateFromQuaternion(Turn.Yaw(yaw)) * Matrix4x4.CreateTranslation(at);
        Add(list, Shapes.Box, new(0, size, 0), new(size), Body(color), place);
        // The band is 4 % wider than the crate, so that its sides do not lie in the same plane as
        // the crate's.
        Add(list, Shapes.Box, new(0, size, 0), new(size * 1.04f, size * 0.15f, size * 1.04f), Body(Dark), place);
    }

    /// <summary>
    /// The turn is worked out from the x position, so rocks at different x show different sides,
    /// yet a scene looks the same each time it is drawn.
    /// </summary>
    public static void AddRock(DrawList list, Vector3 at, float size, Color color) =>
        Add(list, Shapes.Rock, new(0, size * 0.4f, 0), new(size, size * 0.8f, size), new Surface(color) { Outline = Dark, OutlineWidth = 0.07f },
            Matrix4x4.CreateFromQuaternion(Turn.Yaw(at.X * 77)) * Matrix4x4.CreateTranslation(at));

    public static Surface Body(Color color) => new(color) { Outline = Color.Hex("#11162B"), OutlineWidth = 0.09f, Rim = Color.Hex("#9FE8FF").WithAlpha(0.5f) };

    static void Add(DrawList list, Mesh mesh, Vector3 at, Vector3 scale, in Surface surface, in Matrix4x4 place) =>
        list.Add(mesh, Matrix4x4.CreateScale(scale) * Matrix4x4.CreateTranslation(at) * place, surface);
}
