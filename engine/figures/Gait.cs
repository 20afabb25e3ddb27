namespace Corvane.Engine;

/// <summary>How feet go: half of the time a foot stands and the ground takes it along, the other half it swings forward.</summary>
public static class Gait
{
    /// <summary>
    /// Where a foot is at a part of its cycle: along the way from 1 in front to -1 behind, and raised from 0 to 1. <c>Swing</c> runs from 0 to 1 while it is in
    /// the air.
    /// </summary>
    public static (float Along, float Height, float Swing) Foot(float part)
    {
        part -= MathF.Floor(part);
        if (part < 0.5f) return (1 - 4 * part, 0, 0);
        var swing = 2 * part - 1;
        var (sin, cos) = MathF.SinCos(MathF.PI * swing);
        return (-cos, sin, swing);
    }
}
