using static Corvane.Engine.Shapes;

/// <summary>Ground that has burst: rifts run out from a middle, with light in them, and close again.</summary>
static class Cracks
{
    const int Arms = 7, Pieces = 3;

    static readonly Surface dark = new(Color.Hex("#20264A"));

    public static Template Make(string name, float radius, Color light, float seconds)
    {
        var glow = new Surface(light.Times(0.4f)) { Glow = light.Times(1.1f) };
        var model = new Model("Cracks") { Enumerable.Range(0, Arms * Pieces).SelectMany(i => Rift(i / Pieces, i % Pieces, radius, glow)) };
        return new(name, () => new SceneObject(name, new Figure(model) { CastsShadow = false }, new Upthrust(0, seconds),
            Effects.SmokePuff(radius * 0.6f, Color.Hex("#C3CFE2"))));
    }

    /// <summary>Each piece of an arm goes on a little beside the way of the one before, and is thinner.</summary>
    static IEnumerable<Part> Rift(int arm, int piece, float radius, Surface glow)
    {
        var length = radius / Pieces;
        var yaw = arm * 360f / Arms + (arm * 7 + piece * 5) % 4 * 9 - 14;
        var middle = Turn.Direction(arm * 360f / Arms + piece * (arm % 2 * 12 - 6)) * length * (piece + 0.5f);
        var width = radius * 0.11f * (1 - piece * 0.3f);
        yield return Box(width, 0.05f, length * 1.15f, 0).At(middle.X, 0.08f, middle.Z).Turned(0, yaw, 0).In(dark);
        yield return Box(width * 0.4f, 0.06f, length * 1.1f, 0).At(middle.X, 0.1f, middle.Z).Turned(0, yaw, 0).In(glow);
    }
}
