/// <summary>Hops off, the way that it looks, and changes its mind now and then.</summary>
sealed class RunAway : Component
{
    const float Speed = 12, HopsPerSecond = 5, HopHeight = 0.7f, SecondsBetweenTurns = 0.5f;

    float time;

    protected override void OnFrame()
    {
        var before = (int)(time / SecondsBetweenTurns);
        time += App.Time.Delta;
        if ((int)(time / SecondsBetweenTurns) > before) Place.TurnBy(new(0, App.Chance.Between(-80, 80), 0), 0.15f);
        var height = MathF.Abs(MathF.Sin(time * HopsPerSecond * MathF.PI)) * HopHeight;
        Place.Position = (Place.Position + Place.Forward * Speed * App.Time.Delta) with { Y = height };
    }
}
