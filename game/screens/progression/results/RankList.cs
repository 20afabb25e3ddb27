/*
 * Shows leaderboard entries as rows in a scrolling list and brings the local player's row into the
 * middle. Show replaces the rows and then looks for the player's id among the entries; if it is
 * not there, the list is not scrolled.
 */
using Corvane.Server.Contract;
using Corvane.UI;

namespace Corvane;

/// <summary>A board of players, with the local one in the middle.</summary>
sealed class RankList
{
    /// <summary>
    /// The index is the position on the board, which starts at 0 for the first place.
    /// </summary>
    static readonly Color[] medals = [Style.Legendary, Style.Common, Style.Warm];

    readonly SceneObject rows = Parts.Column();
    readonly ScrollView view;

    public RankList()
    {
        Object = Parts.Scroll(rows);
        view = Object.Get<ScrollView>()!;
    }

    public SceneObject Object { get; }

    public void Show(IReadOnlyList<LeaderboardEntry> entries, string player)
    {
        rows.Fill(entries, entry => Row(entry, entry.PlayerId == player));
        // Counted from the end, so the right row is found even if older rows still stand before
        // the new ones. With 5 entries, entry 1 is the fourth child from the end.
        for (var i = 0; i < entries.Count; i++)
            if (entries[i].PlayerId == player) view.Centre(rows.Children[^(entries.Count - i)].Get<Element>()!);
    }

    static SceneObject Row(LeaderboardEntry entry, bool isPlayer)
    {
        // The first three keep their medal colour even if one of them is the local player, who is
        // then marked only by ground and border.
        var color = entry.Position < medals.Length ? medals[entry.Position] : isPlayer ? Style.Accent : Style.Quiet;
        var ground = new Panel { Size = new(0, 84), Corner = Style.Corner, Color = (isPlayer ? Color.Lerp(Style.Ground, Style.Accent, 0.25f) : Style.Ground).WithAlpha(0.7f), Border = isPlayer ? Style.Accent : Style.Line, Flow = new Row { Gap = 24, Padding = new(28, 0) } };
        // Position starts at 0, so the rank shown is one higher. A player without a display name
        // gets an empty name.
        return new SceneObject(entry.PlayerId, ground).With(
            new SceneObject("rank", new Label { Text = $"{entry.Position + 1}", TypeSize = 38, Weight = TypeWeight.Bold, Color = color, Size = new(120, 50), Across = Align.Start }),
            new SceneObject("name", new Label { Text = entry.DisplayName ?? "", IsPlain = true, TypeSize = Style.Body, Weight = TypeWeight.SemiBold, Color = Style.Text, Share = 1, Size = new(0, 40), Across = Align.Start }),
            Parts.Words("Level", Style.Small, Style.Quiet),
            new SceneObject("value", new Label { Text = $"{entry.Value}", TypeSize = 38, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 50) }));
    }
}
