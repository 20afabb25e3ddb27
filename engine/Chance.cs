namespace Corvane.Engine;

/// <summary>The engine's source of chance. A seed makes a run repeatable.</summary>
public sealed class Chance(int seed)
{
    readonly Random random = new(seed);

    /// <summary>A whole number from <paramref name="from"/> up to but without <paramref name="to"/>.</summary>
    public int Whole(int from, int to) => to <= from ? from : random.Next(from, to);

    /// <summary>One of some things. There must be one.</summary>
    public T Pick<T>(IReadOnlyList<T> things) => things[Whole(0, things.Count)];

    /// <summary>A number between the two, both possible.</summary>
    public float Between(float from, float to) => from + (to - from) * random.Next(0, (1 << 24) + 1) / (1 << 24);

    /// <summary>From 0 up to but without 1, as fine as it gets.</summary>
    public double Part() => random.NextDouble();

    public Vector2 InCircle()
    {
        var angle = Between(0, MathF.Tau);
        return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * MathF.Sqrt(Between(0, 1));
    }

    public Vector3 OnSphere()
    {
        var y = Between(-1, 1);
        var angle = Between(0, MathF.Tau);
        var radius = MathF.Sqrt(1 - y * y);
        return new Vector3(MathF.Cos(angle) * radius, y, MathF.Sin(angle) * radius);
    }

    public Vector3 InSphere() => OnSphere() * MathF.Cbrt(Between(0, 1));
}
