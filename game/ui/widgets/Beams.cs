namespace Corvane.UI;

/// <summary>Beams of light that go out from one point and fade on their way.</summary>
sealed class Beams : Element
{
    const int Count = 18;
    const float Width = 120, Length = 1500;

    readonly Panel[] beams =
        [.. Enumerable.Range(0, Count).Select(_ => new Panel { Spot = Spot.Middle with { Pivot = new(0.5f, 0) }, Size = new(Width, Length), TakesTouch = false })];

    public Color Color
    {
        set
        {
            foreach (var beam in beams) (beam.Color, beam.LowerColor) = (value, value.WithAlpha(0));
        }
    }

    public SceneObject Build() => new SceneObject("light", this).With([.. beams.Index().Select(beam =>
    {
        var made = new SceneObject("beam", beam.Item);
        made.Place.LocalRotation = Turn.Euler(0, 0, beam.Index * 360f / Count);
        return made;
    })]);
}
