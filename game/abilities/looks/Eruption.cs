using static Corvane.Engine.Shapes;

/// <summary>Spikes that shoot out of the ground along a line, one after the other, stand for a moment and sink back. The object goes with them.</summary>
sealed class Eruption(float length, float width, Surface spike, Surface core) : Component
{
    const float SecondsToEnd = 0.24f, Stay = 1.1f, Lasts = 2;

    /// <summary>Between two rows.</summary>
    const float Gap = 2.2f;

    protected override void OnStart()
    {
        var rows = (int)(length / Gap);
        for (var i = 0; i < rows; i++)
            foreach (var side in (ReadOnlySpan<int>)[-1, 0, 1]) Add(i, side, (float)i / rows);
        this.PerformActionAfterDelay(Object.Destroy, Lasts);
    }

    void Add(int row, int side, float part)
    {
        // The same pattern each time, and no two neighbours alike.
        var odd = (row * 7 + side * 5 + 13) % 5 / 5f;
        var height = (side == 0 ? 3.2f : 2) * (0.7f + 0.6f * odd) * (0.8f + 0.4f * part);
        var shape = Cone(0.55f + 0.3f * odd, height, 5).At(0, height / 2 - 0.2f, 0);
        var thing = new SceneObject("Spike", new Figure(new Model("Spike") { shape.In(side == 0 ? core : spike) }), new Upthrust(part * SecondsToEnd, Stay))
            .At(new Vector3(side * width * (0.24f + 0.12f * odd), 0, (row + 0.5f) * Gap), row * 40);
        thing.Place.LocalRotation = Turn.Euler(18, row * 40, -side * 26);
        thing.SetParent(Object, keepWorldPlace: false);
    }
}
