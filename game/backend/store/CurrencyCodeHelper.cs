using System.Globalization;

/// <summary>Finds out how a country writes its money.</summary>
public static class CurrencyCodeHelper
{
    /// <summary>The first culture whose money has an ISO code, such as "USD"; nothing when none has.</summary>
    public static CultureInfo? GetCultureInfoFromISOCurrencyCode(string code) =>
        Array.Find(CultureInfo.GetCultures(CultureTypes.SpecificCultures), culture => new RegionInfo(culture.Name).ISOCurrencySymbol == code);
}
