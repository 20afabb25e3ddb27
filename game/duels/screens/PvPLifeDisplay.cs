using Corvane.UI;

/// <summary>The lives that a fighter has left, a sign for each.</summary>
public sealed class PvPLifeDisplay : Component
{
    const int Most = 3;

    public readonly List<ImageBox> lives = [.. Enumerable.Range(0, Most).Select(_ => new ImageBox { Image = StatIcons.Health, Size = new(34) })];

    readonly Element row = new() { Size = new(0, 36) };

    public SceneObject Build() => new SceneObject("lives", row, this).With([.. lives.Select(life => new SceneObject("life", life))]);

    public void Align(Align side) => row.Flow = new Row { Gap = 10, Along = side };

    /// <summary>What is lost leaves its place dark.</summary>
    public void SetAmount(int value)
    {
        for (var i = 0; i < lives.Count; i++) lives[i].Color = i < value ? Color.White : Style.Ground.WithAlpha(0.55f);
    }
}
