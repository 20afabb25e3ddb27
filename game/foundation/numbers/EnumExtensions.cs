using System.Globalization;

/// <summary>Questions to flags of any kind.</summary>
public static class EnumExtensions
{
    /// <summary>Whether a value has at least one of some flags.</summary>
    public static bool HasAnyFlag(this Enum? value, Enum flags) =>
        value is not null && (Convert.ToInt64(value, CultureInfo.InvariantCulture) & Convert.ToInt64(flags, CultureInfo.InvariantCulture)) != 0;
}
