/// <summary>What a stat is called, how its value is written, and between which bounds it stays.</summary>
public sealed class StatData : Definition
{
    public ModifierStatType statType;
    [Wording] public string displayName = "", description = "";
    public bool HasIcon;
    public Image? icon;
    public Cue? sound;
    public string formatString = "0";
    public string suffix = "";

    /// <summary>
    /// The bounds of the factor that changes of the stat add up to. They must enclose 1, from which every factor starts, or the hero would be dead at once.
    /// </summary>
    public float additiveMinValue, additiveMaxValue;

    public string GetDisplayName() => CVLocalization.GetTranslation(displayName);

    /// <summary>How the hero's stat is read. Whole amounts count in play without what stands behind the point.</summary>
    public string Write(float value) => (formatString.Contains('.') ? value : MathF.Truncate(value)).ToString(formatString);

    public float Clamp(float val) => val < additiveMinValue ? additiveMinValue : val > additiveMaxValue ? additiveMaxValue : val;
}
