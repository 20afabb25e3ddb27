using System.Globalization;
using System.Reflection;
using System.Text.Json.Serialization;

namespace Corvane.Engine;

/// <summary>
/// How a tween spends its time. Data files write the name of one of the fields below ("OutBack"), one of the back kinds with its overshoot ("OutBack 3"),
/// or a <see cref="Curve"/> as a list of points.
/// </summary>
[JsonConverter(typeof(EaseConverter))]
public sealed class Ease(Func<float, float> shape)
{
    const float Overshoot = 1.7f;

    public static readonly Ease Linear = new(t => t);
    public static readonly Ease InSine = In(t => 1 - MathF.Cos(t * MathF.PI / 2));
    public static readonly Ease OutSine = Out(InSine);
    public static readonly Ease InOutSine = InOut(InSine);
    public static readonly Ease InQuad = In(t => t * t);
    public static readonly Ease OutQuad = Out(InQuad);
    public static readonly Ease InOutQuad = InOut(InQuad);
    public static readonly Ease InCubic = In(t => t * t * t);
    public static readonly Ease OutCubic = Out(InCubic);
    public static readonly Ease InOutCubic = InOut(InCubic);
    public static readonly Ease InExpo = In(t => t <= 0 ? 0 : MathF.Pow(2, 10 * t - 10));
    public static readonly Ease OutExpo = Out(InExpo);
    public static readonly Ease InOutExpo = InOut(InExpo);
    public static readonly Ease InCirc = In(t => 1 - MathF.Sqrt(MathF.Max(0, 1 - t * t)));
    public static readonly Ease OutCirc = Out(InCirc);
    public static readonly Ease InOutCirc = InOut(InCirc);
    public static readonly Ease InBack = InBackBy(Overshoot);
    public static readonly Ease OutBack = OutBackBy(Overshoot);
    public static readonly Ease InOutBack = InOut(InBack);
    public static readonly Ease InElastic = In(t => t is <= 0 or >= 1 ? t : -MathF.Pow(2, 10 * t - 10) * MathF.Sin((t * 10 - 10.75f) * MathF.Tau / 3));
    public static readonly Ease OutElastic = Out(InElastic);
    public static readonly Ease InBounce = Out(new Ease(Bounce));
    public static readonly Ease OutBounce = new(Bounce);

    static readonly Dictionary<string, Ease> byName = typeof(Ease).GetFields(BindingFlags.Public | BindingFlags.Static)
        .ToDictionary(field => field.Name, field => (Ease)field.GetValue(null)!, StringComparer.OrdinalIgnoreCase);

    public static IEnumerable<string> Names => byName.Keys;

    /// <summary>Draws back first, by as much as the overshoot says (1.7 is a tenth of the way).</summary>
    public static Ease InBackBy(float overshoot) => new(t => t * t * ((overshoot + 1) * t - overshoot));

    /// <summary>Shoots past the end first, by as much as the overshoot says (1.7 is a tenth of the way).</summary>
    public static Ease OutBackBy(float overshoot) => Out(InBackBy(overshoot));

    public static bool TryParse(string text, out Ease ease)
    {
        ease = Linear;
        var words = text.Split(' ', 2, StringSplitOptions.TrimEntries);
        if (words.Length == 1) return byName.TryGetValue(text.Trim(), out ease!);
        if (!float.TryParse(words[1], CultureInfo.InvariantCulture, out var overshoot)) return false;
        var isIn = words[0].Equals("InBack", StringComparison.OrdinalIgnoreCase);
        if (!isIn && !words[0].Equals("OutBack", StringComparison.OrdinalIgnoreCase)) return false;
        ease = isIn ? InBackBy(overshoot) : OutBackBy(overshoot);
        return true;
    }

    public static implicit operator Ease(Curve curve) => new(curve.At);

    /// <summary>How far the way is done when a part of the time is over, both from 0 to 1. An ease may leave that range in between.</summary>
    public float At(float part) => shape(part);

    static Ease In(Func<float, float> shape) => new(shape);
    static Ease Out(Ease mirrored) => new(t => 1 - mirrored.At(1 - t));
    static Ease InOut(Ease half) => new(t => t < 0.5f ? half.At(t * 2) / 2 : 1 - half.At(2 - t * 2) / 2);

    static float Bounce(float t) => t switch
    {
        < 1 / 2.75f => 7.5625f * t * t,
        < 2 / 2.75f => 7.5625f * (t -= 1.5f / 2.75f) * t + 0.75f,
        < 2.5f / 2.75f => 7.5625f * (t -= 2.25f / 2.75f) * t + 0.9375f,
        _ => 7.5625f * (t -= 2.625f / 2.75f) * t + 0.984375f,
    };
}
