/// <summary>The beams that bosses let turn about the middle of a room.</summary>
static class Lasers
{
    /// <summary>Below the middle of the beams, at the height of a hero's chest.</summary>
    const float Low = -1.5f;

    static readonly Color fire = Color.Hex("#FF7A33"), violet = Color.Hex("#B46BFF"), pink = Color.Hex("#FF4FB0");

    /// <summary>
    /// FlameLaser reads the speed of the stream to know how far it has come: at 42 it needs 34 /
    /// 42, about 0.81 seconds, for its full length. The sparks have the same speed, so both
    /// emitters get the same life and end at the same place.
    /// </summary>
    public static readonly Template Fire = Make("Fire Beams", 3, () =>
        [
            new FlameLaser { MaxLength = 34, width = 3 },
            new Particles(
                new Emitter { Rate = 70, Life = 0.8f, Direction = Vector3.UnitZ, Angle = 3, Speed = 42, Size = (2, 3.2f), Sizes = [0.35f, 0.8f, 1],
                    Shape = SpriteShape.Disc, Colors = [Color.Hex("#FFF3C4").Times(1.2f), Color.Hex("#FFC24A").Times(1.15f), fire, Color.Hex("#D8401F")] },
                new Emitter { Rate = 26, Life = 0.8f, Direction = Vector3.UnitZ, Angle = 7, Speed = 42, Size = (0.3f, 0.7f), Shape = SpriteShape.Square,
                    Spin = (-300, 300), Colors = [Color.Hex("#FFF3C4").Times(1.3f), fire.Times(1.3f)] }),
        ]);

    public static readonly Template Stare = Make("Mind Beams", 2, () => [new LineLaser(), Line(violet)]);
    public static readonly Template Deep = Make("Deep Beams", 4, () => [new LineLaser { MaxLength = 38, width = 1.8f }, Line(pink)]);

    /// <summary>
    /// The line is local because LineLaser sets its end to (0, 0, length) in the beam's own space,
    /// so it swings along when the parent turns.
    /// </summary>
    static Beam Line(Color color) => new() { IsLocal = true, IsLight = false, Color = color.Times(1.2f), Core = Color.White.Times(1.3f) };

    /// <summary>So many beams, evenly around.</summary>
    static Template Make(string name, int count, Func<Component[]> beam) => new(name, () =>
    {
        // LaserAttack turns only this parent. The beams are its children and keep their places
        // around it.
        var parent = new LaserParent();
        var root = new SceneObject(name, parent);
        for (var i = 0; i < count; i++)
        {
            // With three beams the angles are 0, 120 and 240 degrees. Each beam starts 2.5 out
            // from the middle and looks outwards.
            var yaw = 360f * i / count;
            var one = new SceneObject("Beam", beam()).At(Turn.Direction(yaw) * 2.5f + new Vector3(0, Low, 0), yaw);
            // The list is how LaserAttack finds the beams, first on the template to mark the
            // ground and then to set their damage. A beam left out would come without a mark and
            // keep its default damage.
            parent.laserList.Add(one.Get<LaserBeamBase>()!);
            root.With(one);
        }
        return root;
    });
}
