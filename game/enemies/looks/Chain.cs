namespace Corvane;

/// <summary>A row of joints, each at the end of the one before: a neck, a tail, an arm without bones, a whole snake.</summary>
sealed class Chain(string name, int count, Vector3 step)
{
    readonly Handle[] joints = [.. Enumerable.Range(0, count).Select(i => new Handle($"{name}_{i}"))];

    /// <summary>The joints with what is on each of them. The last one carries what comes at the end.</summary>
    public Model Build(Vector3 start, Func<int, IEnumerable<Part>> parts, params ReadOnlySpan<Model> end)
    {
        Model? next = null;
        for (var i = count - 1; i >= 0; i--)
        {
            var joint = new Model(joints[i], i == 0 ? start : step) { parts(i) };
            if (next is not null) joint.Add(next);
            else
                foreach (var model in end) joint.Add(model);
            next = joint;
        }
        return next!;
    }

    /// <summary>Bends every joint by so many degrees, and lets waves run along that sway it by others.</summary>
    public void Wave(Pose pose, Vector3 bend, Vector3 sway, float beat, float lag = 0.7f)
    {
        for (var i = 0; i < joints.Length; i++)
        {
            var turn = bend + sway * MathF.Sin(beat - i * lag);
            pose.Turn(joints[i], turn.X, turn.Y, turn.Z);
        }
    }

    /// <summary>Gives all joints the same keys: it curls and stretches as a whole.</summary>
    public Clip Bend(Clip clip, params ReadOnlySpan<(float Time, float X, float Y, float Z)> keys)
    {
        foreach (var joint in joints) clip.Turn(joint, keys);
        return clip;
    }
}
