namespace Corvane.Engine;

/// <summary>
/// The joints of a figure as a clip or a piece of code has set them, each against its rest. Joints that a model lacks are passed over, so that one clip serves
/// many models.
/// </summary>
public sealed class Pose
{
    internal Pose(Rig rig)
    {
        Rig = rig;
        Joints = new JointPose[rig.Count];
        Clear();
    }

    /// <summary>Seconds since the beginning of the clip.</summary>
    public float Time { get; internal set; }

    /// <summary>How much of the clip has passed, from 0 to 1.</summary>
    public float Part { get; internal set; }

    internal Rig Rig { get; }
    internal JointPose[] Joints { get; }
    internal AnimatorValues? Values { get; set; }

    /// <summary>A value of the animator, evened out over a tenth of a second so that nothing jumps when it does.</summary>
    public float this[Handle value] => Values?.Soft(value) ?? 0;

    /// <summary>Turns a joint from its rest, in degrees.</summary>
    public void Turn(Handle joint, float x, float y, float z) => Turn(joint, Engine.Turn.Euler(x, y, z));

    public void Turn(Handle joint, Quaternion turn)
    {
        if (Rig.Find(joint) is >= 0 and var at) (Joints[at].Turn, Joints[at].Weight) = (turn, 1);
    }

    /// <summary>Moves a joint away from its rest, along the axes of the joint above.</summary>
    public void Shift(Handle joint, float x, float y, float z)
    {
        if (Rig.Find(joint) is >= 0 and var at) (Joints[at].Shift, Joints[at].Weight) = (new Vector3(x, y, z), 1);
    }

    public void Stretch(Handle joint, float x, float y, float z)
    {
        if (Rig.Find(joint) is >= 0 and var at) (Joints[at].Scale, Joints[at].Weight) = (new Vector3(x, y, z), 1);
    }

    /// <summary>A point that goes with a joint, in the figure's own space. Set the joints above first.</summary>
    public Vector3 PointOn(Handle joint, float x, float y, float z)
    {
        var (position, rotation) = FrameOf(Rig.Find(joint));
        return position + Vector3.Transform(new Vector3(x, y, z), rotation);
    }

    /// <summary>How a joint stands in the figure's own space.</summary>
    public Quaternion RotationOf(Handle joint) => FrameOf(Rig.Find(joint)).Rotation;

    /// <summary>
    /// Bends a limb of two pieces so that its end comes to a point in the figure's own space and stands there as <paramref name="stand"/> says, or level.
    /// The joint between goes towards <paramref name="bend"/>: forward for knees, back for elbows. Set the joints above first.
    /// </summary>
    public void Reach(Handle upper, Handle lower, Handle end, Vector3 target, Vector3 bend, Quaternion? stand = null)
    {
        var (first, second, last) = (Rig.Find(upper), Rig.Find(lower), Rig.Find(end));
        if (first < 0 || second < 0 || last < 0) return;

        var (root, above) = FrameOf(Rig.Parent(first));
        var start = root + Vector3.Transform(Rig.Position(first) + Joints[first].Shift, above);
        var (long1, long2) = (Rig.Position(second).Length(), Rig.Position(last).Length());
        var way = target - start;
        var distance = Math.Clamp(way.Length(), MathF.Abs(long1 - long2) + 0.01f, long1 + long2 - 0.01f);
        way = Vector3.Normalize(way);

        var side = Vector3.Normalize(bend - way * Vector3.Dot(bend, way));
        var cos = Math.Clamp((long1 * long1 + distance * distance - long2 * long2) / (2 * long1 * distance), -1, 1);
        var middle = start + (way * cos + side * MathF.Sqrt(1 - cos * cos)) * long1;
        var front = bend.Z < 0 ? -side : side;

        var upperTurn = Align(Rig.Position(second), middle - start, front);
        var lowerTurn = Align(Rig.Position(last), start + way * distance - middle, front);
        Set(first, above, upperTurn);
        Set(second, upperTurn, lowerTurn);
        Set(last, lowerTurn, stand ?? Quaternion.Identity);

        void Set(int joint, Quaternion parent, Quaternion wanted) =>
            (Joints[joint].Turn, Joints[joint].Weight) = (Quaternion.Inverse(parent * Rig.Rotation(joint)) * wanted, 1);
    }

    internal void Clear() => Array.Fill(Joints, JointPose.Rest);

    internal void CopyFrom(Pose other) => other.Joints.CopyTo(Joints, 0);

    (Vector3 Position, Quaternion Rotation) FrameOf(int joint)
    {
        if (joint < 0) return (Vector3.Zero, Quaternion.Identity);
        var (position, rotation) = FrameOf(Rig.Parent(joint));
        return (position + Vector3.Transform(Rig.Position(joint) + Joints[joint].Shift, rotation),
            rotation * Rig.Rotation(joint) * Joints[joint].Turn);
    }

    /// <summary>The rotation that lays a bone along a way with its front to a side.</summary>
    static Quaternion Align(Vector3 bone, Vector3 way, Vector3 front) => Basis(way, front) * Quaternion.Inverse(Basis(bone, Vector3.UnitZ));

    static Quaternion Basis(Vector3 along, Vector3 front)
    {
        var y = -Vector3.Normalize(along);
        var z = Vector3.Normalize(front - y * Vector3.Dot(front, y));
        var x = Vector3.Cross(y, z);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }
}
