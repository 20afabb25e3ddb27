/// <summary>Leans away from whoever walks through it, and rises again behind them.</summary>
public sealed class GivesWay : Component
{
    /// <summary>
    /// MostLean is in degrees and is converted to radians only where the rotation is built.
    /// </summary>
    const float Reach = 2.6f, MostLean = 62, Quickness = 9;

    Figure figure = null!;
    Quaternion upright;
    Vector3 lean;

    protected override void OnCreated() => figure = Get<Figure>()!;
    protected override void OnStart() => upright = Place.Rotation;

    protected override void OnFrame()
    {
        if (!figure.IsSeen) return;
        var push = Vector3.Zero;
        foreach (var position in InteractionHolder.Positions)
        {
            var way = (Place.Position - position) with { Y = 0 };
            var distance = way.Length();
            // Push fades evenly with distance: at 1.3 of 2.6 it is 0.5, at the rim 0. The lower
            // bound avoids dividing by almost nothing.
            if (distance is < Reach and > 0.01f) push += way / distance * (1 - distance / Reach);
        }
        if (push == default && lean == default) return;
        // The exponential share keeps the pace the same at any frame rate.
        lean = Vector3.Lerp(lean, push, 1 - MathF.Exp(-Quickness * App.Time.Delta));
        // Lerp alone would only creep towards zero. An exact zero lets the early return above work
        // again and spares Normalize a vector without length.
        if (push == default && lean.LengthSquared() < 1e-5f) lean = default;
        var degrees = MathF.Min(1, lean.Length()) * MostLean;
        Place.Rotation = lean == default
            ? upright : Quaternion.CreateFromAxisAngle(Vector3.Normalize(Vector3.Cross(Vector3.UnitY, lean)), degrees * MathF.PI / 180) * upright;
    }
}
