namespace Corvane.Engine;

/// <summary>How far a joint is from its rest. The weight tells how much whoever posed it cares: joints that a clip does not touch are left to others.</summary>
struct JointPose
{
    public static readonly JointPose Rest = new() { Turn = Quaternion.Identity, Scale = Vector3.One };

    public Vector3 Shift;
    public Quaternion Turn;
    public Vector3 Scale;
    public float Weight;

    /// <summary>From one to the other. Where only one of the two has an opinion, its weight fades and its pose stays.</summary>
    public static JointPose Blend(in JointPose start, in JointPose to, float part)
    {
        if (start.Weight == 0) return to with { Weight = to.Weight * part };
        if (to.Weight == 0) return start with { Weight = start.Weight * (1 - part) };
        return Mix(start, to, part);
    }

    public static JointPose Mix(in JointPose start, in JointPose to, float part) => new()
    {
        Shift = Vector3.Lerp(start.Shift, to.Shift, part),
        Turn = Quaternion.Lerp(start.Turn, to.Turn, part),
        Scale = Vector3.Lerp(start.Scale, to.Scale, part),
        Weight = float.Lerp(start.Weight, to.Weight, part),
    };
}
