/*
 * Hands Glide a goal, a duration and two lambdas that read and write one property, so a tween's
 * steps go through that property's own setter. Those of Position and Size ask for a new layout,
 * the others only for drawing.
 */
namespace Corvane.Engine;

/// <summary>How elements change over time. They turn, grow and get knocked by their <see cref="Component.Place"/>, as everything does.</summary>
public static class ElementTweens
{
    /// <summary>
    /// Moves nothing while a parent's Flow arranges the element, unless IsFree is set: the flow
    /// places it without reading Position.
    /// </summary>
    public static Tween MoveTo(this Element element, Vector2 position, float seconds) =>
        element.Glide(position, seconds, e => e.Position, (e, v) => e.Position = v);
    /// <summary>
    /// Between spots that lie apart, Size is added to the stretch: from 0 to 1 in a parent 400
    /// wide, -20 gives 380.
    /// </summary>
    public static Tween SizeTo(this Element element, Vector2 size, float seconds) => element.Glide(size, seconds, e => e.Size, (e, v) => e.Size = v);
    public static Tween FadeTo(this Element element, float opacity, float seconds) => element.Glide(opacity, seconds, e => e.Opacity, (e, v) => e.Opacity = v);
    /// <summary>
    /// Leaves LowerColor alone, so a panel that has one changes only at the top.
    /// </summary>
    public static Tween ColorTo(this Panel panel, Color color, float seconds) => panel.Glide(color, seconds, p => p.Color, (p, v) => p.Color = v);
    /// <summary>
    /// Glyphs with a colour of their own keep it.
    /// </summary>
    public static Tween ColorTo(this Label label, Color color, float seconds) => label.Glide(color, seconds, l => l.Color, (l, v) => l.Color = v);
    public static Tween ColorTo(this ImageBox box, Color color, float seconds) => box.Glide(color, seconds, b => b.Color, (b, v) => b.Color = v);
    public static Tween FillTo(this ImageBox box, float fill, float seconds) => box.Glide(fill, seconds, b => b.Fill, (b, v) => b.Fill = v);
    public static Tween ValueTo(this Bar bar, float value, float seconds) => bar.Glide(value, seconds, b => b.Value, (b, v) => b.Value = v);
    public static Tween ValueTo(this Dial dial, float value, float seconds) => dial.Glide(value, seconds, d => d.Value, (d, v) => d.Value = v);
}
