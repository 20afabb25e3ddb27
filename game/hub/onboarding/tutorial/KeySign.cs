/*
 * Builds a sign from nested objects: one cap per key, one line per row, and a column that holds
 * the lines. Put hangs it all under the owner, which ties their lifetimes together, and returns
 * the outer object so that the caller can remove it sooner.
 */
using Corvane.UI;

namespace Corvane;

/// <summary>Shows on the ground, as large caps, which keys do what is asked for.</summary>
static class KeySign
{
    const float Size = 88, Gap = 10;

    /// <summary>The rows lie as on a keyboard. The sign goes with its owner at the latest.</summary>
    public static SceneObject Put(SceneObject owner, Vector3 point, params ReadOnlySpan<Key[]> rows)
    {
        var caps = new SceneObject("keys",
            new Element { Order = -1, IsTouchable = false, FitsWidth = true, FitsHeight = true, Flow = new Column { Gap = Gap, Across = Align.Middle } },
            new WorldAnchor(), new ForKeys());
        foreach (var row in rows)
        {
            var line = new SceneObject("row", new Element { Size = new(0, Size), FitsWidth = true, Flow = new Row { Gap = Gap } });
            foreach (var key in row) line.With(Cap(key));
            caps.With(line);
        }
        // Starts at nothing, so that the tween below can let the caps spring up to full size.
        caps.Place.LocalScale = Vector3.Zero;
        var sign = new SceneObject("Key Sign").With(caps);
        owner.With(sign);
        // Set after the sign has joined its owner, since point is a place in the world and not an
        // offset.
        sign.Place.Position = point;
        caps.Place.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
        return sign;
    }

    /// <summary>
    /// A name of one character keeps the cap square at 88; longer ones widen it.
    /// </summary>
    static SceneObject Cap(Key key) => new SceneObject($"{key}", new Panel
    {
        Size = new(Size), FitsWidth = Parts.NameOf(key).Length > 1, Corner = 20, Flow = new Row { Padding = new(28, 0), Along = Align.Middle },
        Color = Color.White, LowerColor = Color.Lerp(Color.White, Style.Quiet, 0.5f),
        Border = Style.Ground.WithAlpha(0.8f), BorderWidth = 5, Shadow = Style.Accent.WithAlpha(0.5f), ShadowSize = 26, ShadowDrop = 6,
    }).With(new SceneObject("name",
        new Label { Text = Parts.NameOf(key), TypeSize = Style.Heading, Weight = TypeWeight.Bold, Color = Style.Ground, FitsWidth = true,
        Size = new(0, Size) }));
}
