namespace Corvane.UI;

/// <summary>Beams of light that go out from one point, fade on their way, and turn slowly.</summary>
sealed class Beams : Element
{
    const int Count = 18;
    const float Width = 120, Length = 1500, SecondsRound = 60;

    readonly Panel[] beams = [.. Enumerable.Range(0, Count).Select(_ => new Panel
        { Spot = Spot.Middle with { Pivot = new(0.5f, 0) }, Size = new(Width, Length), Color = Color.Clear, TakesTouch = false })];

    /// <summary>Without one there is no light.</summary>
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

    protected override void OnCreated() => Place.TurnBy(new(0, 0, 360), SecondsRound).Ease(Ease.Linear).RealTime().Repeat();
}
