using Corvane.Models.Playfab;

namespace Corvane.Server;

/// <summary>Which game the server serves: the oldest version that may play, and the catalog that it knows.</summary>
public sealed record GameRules(Version AppVersion, string CatalogVersion)
{
    public VersionCheckInfo Compare(string version) =>
        new(!Version.TryParse(version, out var user) || Comparable(user) < Comparable(AppVersion), AppVersion.ToString());

    /// <summary>1.2 is as new as 1.2.0.</summary>
    static Version Comparable(Version version) => new(version.Major, version.Minor, Math.Max(0, version.Build));
}
