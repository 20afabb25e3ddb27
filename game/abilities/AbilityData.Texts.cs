/*
 * Turns numbers, statuses and elements into coloured pieces of text, all wrapped by In. The
 * methods are static and keep nothing, and words are translated anew on each call. Percentages are
 * cut, not rounded: 12.7 with Additive reads 12% [+].
 */
using static Corvane.CVLocalization;

// How values stand in the descriptions of abilities and items.
public sealed partial class AbilityData
{
    const string Highlight = "#00FFFD";

    /// <summary>
    /// The float overload ends here too, so 15 becomes &lt;color=#00FFFD&gt;15&lt;/color&gt;.
    /// </summary>
    public static string GetValue(string s) => In(Highlight, s);
    public static string GetValue(float val) => GetValue($"{val}");

    /// <summary>Whole percent, with a sign that says how it counts.</summary>
    public static string GetPercentageValue(float val, ModifierType type) => $"{GetValue($"{(int)val}%")} {GetModifierString(type)}";

    /// <summary>
    /// The switch sits inside In, so an unlisted type still yields a pair of tags with nothing
    /// between.
    /// </summary>
    public static string GetModifierString(ModifierType type) => In("#FFFFFF66", type switch
    {
        ModifierType.Additive => "[+]",
        ModifierType.Multiplicative => "[x]",
        _ => "",
    });

    /// <summary>
    /// An unlisted status gives a wholly empty string, without tags, since In is called per case.
    /// </summary>
    public static string GetEffect(UnitStatus status) => status switch
    {
        UnitStatus.FROZEN => In("#00B6FF", GetTranslation("Freeze")),
        UnitStatus.BURNED => In("#FF6B00", GetTranslation("Burn")),
        UnitStatus.STUNNED => In(Highlight, GetTranslation("Stun")),
        UnitStatus.POISONED => In("#34FF2D", GetTranslation("Poisoned")),
        UnitStatus.CURSED => In("#C02DFF", GetTranslation("Cursed")),
        _ => "",
    };

    /// <summary>
    /// NONE falls through to the empty string.
    /// </summary>
    public static string GetAbiltyType(AbilityType type) => type switch
    {
        AbilityType.FIRE => In("#FF6B00", GetTranslation("Fire")),
        AbilityType.ICE => In("#00B6FF", GetTranslation("Ice")),
        AbilityType.ELECTRIC => In(Highlight, GetTranslation("Electric")),
        AbilityType.MAGIC => In(Highlight, GetTranslation("Magic")),
        AbilityType.PHYSICAL => In(Highlight, GetTranslation("Physical")),
        _ => "",
    };

    static string In(string color, string text) => $"<color={color}>{text}</color>";
}
