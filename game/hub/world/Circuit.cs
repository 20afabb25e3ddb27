namespace Corvane;

/// <summary>Moves its object round and round the point where it was put, with its nose ahead.</summary>
sealed class Circuit : Component
{
    /// <summary>How far the round reaches to the sides and ahead.</summary>
    public required Vector2 Reach { get; init; }

    public required float Height { get; init; }

    /// <summary>For one round; below 0 it goes the other way.</summary>
    public required float Seconds { get; init; }

    Vector3 middle;

    protected override void OnCreated()
    {
        middle = Place.LocalPosition;
        OnFrame();
    }

    protected override void OnFrame()
    {
        var (sin, cos) = MathF.SinCos((float)(App.Time.Now / Seconds % 1) * MathF.Tau);
        var swing = 1 + 0.05f * MathF.Sin((float)(3 * App.Time.Now % Math.Tau));
        Place.LocalPosition = middle + new Vector3(sin * Reach.X, Height * swing, cos * Reach.Y);
        Place.LocalRotation = Turn.Towards(new Vector3(cos * Reach.X, 0, -sin * Reach.Y) * MathF.Sign(Seconds));
    }
}
