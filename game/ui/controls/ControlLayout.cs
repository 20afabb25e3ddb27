using Corvane.UI;

/// <summary>
/// Puts the buttons of abilities and vehicle where the player's hands are: around the right thumb, or, for whoever plays with keys, in a row beside the
/// ammunition.
/// </summary>
sealed class ControlLayout(SceneObject[] buttons) : Component
{
    const float Size = Style.Tap, Gap = 16, FirstAt = 260, Bottom = 100;

    /// <summary>Where they lie for a thumb.</summary>
    readonly (Spot Spot, Vector2 Position, float Size)[] thumb =
        Array.ConvertAll(buttons, button => (button.Get<Panel>()!.Spot, button.Get<Panel>()!.Position, button.Get<Panel>()!.Size.X));

    bool isRow;

    protected override void OnFrame()
    {
        if (isRow == App.Touches.AreByKeys) return;
        isRow = !isRow;
        for (var i = 0; i < buttons.Length; i++)
        {
            if (isRow) Put(buttons[i], Spot.Bottom with { Pivot = new(0.5f) }, new(FirstAt + i * (Size + Gap), -Bottom), Size, Style.Corner, Spot.Top);
            else Put(buttons[i], thumb[i].Spot, thumb[i].Position, thumb[i].Size, thumb[i].Size / 2, Spot.Bottom);
        }
    }

    static void Put(SceneObject button, Spot spot, Vector2 position, float size, float corner, Spot key)
    {
        var ground = button.Get<Panel>()!;
        (ground.Spot, ground.Position, ground.Size, ground.Corner) = (spot, position, new(size), corner);
        button.Find("icon")!.Get<Element>()!.Size = new(size / 2);
        button.Find("key")!.Get<Element>()!.Spot = key with { Pivot = new(0.5f) };
    }
}
