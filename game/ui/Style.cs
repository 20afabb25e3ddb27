namespace Corvane.UI;

/// <summary>The palette and the measures of every screen, in units of the canvas. Change them here and nowhere else.</summary>
public static class Style
{
    public static readonly Color Ground = Color.Hex("#0E1326");
    public static readonly Color Panel = Color.Hex("#151B33").WithAlpha(0.88f);
    public static readonly Color Line = Color.Hex("#2A3460");
    public static readonly Color Text = Color.Hex("#F2F5FF");
    public static readonly Color Quiet = Color.Hex("#9AA6CF");
    public static readonly Color Accent = Color.Hex("#00FFFD");
    public static readonly Color Warm = Color.Hex("#FF9F43");
    public static readonly Color Danger = Color.Hex("#FF4D5E");
    public static readonly Color Good = Color.Hex("#4CE0A0");

    public static readonly Color Common = Color.Hex("#B8C4D9");
    public static readonly Color Rare = Color.Hex("#3FA9FF");
    public static readonly Color Epic = Color.Hex("#B46BFF");
    public static readonly Color Legendary = Color.Hex("#FFB02E");
    public static readonly Color Mythic = Color.Hex("#FF4D9D");

    public static readonly Color Frozen = Color.Hex("#7FE3FF");
    public static readonly Color Burned = Color.Hex("#FF7A33");
    public static readonly Color Stunned = Color.Hex("#FFE14D");
    public static readonly Color Poisoned = Color.Hex("#8BE04E");
    public static readonly Color Cursed = Color.Hex("#9B5CFF");

    /// <summary>The six sizes of type.</summary>
    public const float Display = 92, Title = 64, Heading = 44, Body = 30, Small = 24, Tiny = 20;

    static readonly float[] sizesOfType = [Display, Title, Heading, Body, Small, Tiny];

    /// <summary>Distances are multiples of this.</summary>
    public const float Step = 8;

    public const float Corner = 16, WideCorner = 28;

    /// <summary>Nothing to tap is smaller.</summary>
    public const float Tap = 96;

    /// <summary>The size of type that comes nearest to one: for things that are drawn in many sizes.</summary>
    public static float TypeNear(float size) => sizesOfType.MinBy(own => MathF.Abs(own - size));
}
