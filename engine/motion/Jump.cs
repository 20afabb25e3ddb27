/*
 * Moves a Place straight through world space from where it stands when the motion begins, with a
 * height added on the y axis.
 */
namespace Corvane.Engine;

/// <summary>Carries an object to a point of the world in one or more arcs.</summary>
sealed class Jump : Motion
{
    Vector3 from;
    Vector3 to;
    float power;
    int count;

    public static Jump Take(Vector3 to, float power, int count)
    {
        var jump = Spare<Jump>.Take();
        (jump.to, jump.power, jump.count) = (to, power, Math.Max(1, count));
        return jump;
    }

    public override void Recycle()
    {
        base.Recycle();
        Spare<Jump>.Give(this);
    }

    protected override void Read() => from = ((Place)Target).Position;

    protected override void Write(float part)
    {
        var inArc = part * count - MathF.Floor(part * count);
        // Zero at both ends of an arc and equal to power in its middle: with count 2, part 0.25
        // gives inArc 0.5.
        var height = 4 * power * inArc * (1 - inArc);
        ((Place)Target).Position = part == 1 ? to : from + (to - from) * part + new Vector3(0, height, 0);
    }
}
