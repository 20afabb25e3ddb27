namespace Corvane.Engine;

/// <summary>One particle as it was born; where it is later follows from its age.</summary>
record struct Particle(Vector3 Start, Vector3 Velocity, double Born, float Life, float Size, float Angle, float Spin)
{
    /// <summary>Where it is at an age, slowed by the air and pulled down.</summary>
    public readonly Vector3 At(float age, float drag, float gravity)
    {
        var way = drag < 0.001f ? age : (1 - MathF.Exp(-drag * age)) / drag;
        var fall = drag < 0.001f ? age * age / 2 : (age - way) / drag;
        return Start + Velocity * way - new Vector3(0, gravity * fall, 0);
    }
}
