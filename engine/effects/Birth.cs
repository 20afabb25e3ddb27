/*
 * Rolls one particle from an emitter's settings: Of picks a starting offset, then velocity, size,
 * life and turning, first in the object's space. Outward and Near give directions of length one,
 * which the picked speed then stretches. All rolls draw on one shared sequence.
 */
namespace Corvane.Engine;

/// <summary>Throws the dice for new particles.</summary>
static class Birth
{
    /// <summary>Chance of its own: what is seen must not change what is played.</summary>
    static readonly Chance chance = new(1);

    public static Particle Of(Emitter emitter, Place place, double now)
    {
        var offset = emitter.From switch
        {
            EmitFrom.Ball => chance.InSphere(),
            EmitFrom.Disc => Level(chance.InCircle()),
            EmitFrom.Rim => Turn.Direction(chance.Between(0, 360)),
            _ => default,
        };
        var start = emitter.Middle + offset * emitter.Radius;
        var velocity = (emitter.IsOutward ? Outward(offset, emitter.From) : Near(emitter.Direction, emitter.Angle)) * Pick(emitter.Speed);
        var size = Pick(emitter.Size);
        // Local particles stay in the object's space. The others are put into the world once,
        // here, with speed and size following the X scale alone.
        if (!emitter.IsLocal)
        {
            var scale = place.Scale.X;
            (start, velocity, size) = (place.ToWorld(start), Vector3.Transform(velocity, place.Rotation) * scale, size * scale);
        }
        return new Particle(start, velocity, now, MathF.Max(0.01f, Pick(emitter.Life)), size, Pick(emitter.Turned), Pick(emitter.Spin));
    }

    static Vector3 Outward(Vector3 offset, EmitFrom from)
    {
        // An offset near zero has no direction to normalise, as with Point, so one is rolled; a
        // disc keeps it level.
        if (offset.LengthSquared() > 1e-6f) return Vector3.Normalize(offset);
        return from == EmitFrom.Disc ? Turn.Direction(chance.Between(0, 360)) : chance.OnSphere();
    }

    /// <summary>Any direction within an angle of another, all equally likely.</summary>
    static Vector3 Near(Vector3 direction, float angle)
    {
        if (angle <= 0) return direction;
        if (angle >= 180) return chance.OnSphere();
        // Equal steps of the cosine cover equal areas of a sphere, so directions do not crowd
        // around the middle. For 60 degrees, along runs from 0.5 to 1.
        var along = chance.Between(MathF.Cos(angle * MathF.PI / 180), 1);
        var side = Vector3.Cross(direction, chance.OnSphere());
        return side.LengthSquared() < 1e-6f ? direction : direction * along + Vector3.Normalize(side) * MathF.Sqrt(1 - along * along);
    }

    static Vector3 Level(Vector2 point) => new(point.X, 0, point.Y);
    static float Pick(Spread spread) => spread.Low == spread.High ? spread.Low : chance.Between(spread.Low, spread.High);
}
