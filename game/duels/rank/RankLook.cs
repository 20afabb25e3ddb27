using _SCRIPTS.PvP;

namespace Corvane.UI;

/// <summary>How ranks are called and coloured: those of one metal differ by their number only.</summary>
public static class RankLook
{
    static readonly Dictionary<string, Color> metals = new()
    {
        ["Bronze"] = Color.Hex("#D08A58"), ["Silver"] = Style.Common, ["Gold"] = Style.Legendary, ["Titanium"] = Style.Rare, ["Diamond"] = Style.Accent,
        ["Legend"] = Style.Mythic,
    };

    public static string NameOf(VersusRank rank) => $"{CVLocalization.GetTranslation("Rank" + MetalOf(rank))} {$"{rank}"[MetalOf(rank).Length..]}".TrimEnd();

    public static Color ColorOf(VersusRank rank) => metals[MetalOf(rank)];

    static string MetalOf(VersusRank rank) => $"{rank}".TrimEnd('1', '2', '3', '4');
}
