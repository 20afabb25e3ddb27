/*
 * Fills one row of a leaderboard: a medal or place number, the name, the board's sign and the
 * score. Build makes the scene objects. After that, Setup fills the row from an entry or
 * SetupUnranked fills it for a player without one; both go through Show for texts and colours. The
 * labels and icons are fields, so the same row can be filled again with another entry without
 * being rebuilt.
 */
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>One player on a board: the first three have a medal, all others their place.</summary>
public sealed class LeaderboardModule : Component
{
    static readonly Color[] medals = [Style.Legendary, Style.Common, Color.Hex("#B56A3C")];

    public readonly Label playerName = new() { IsPlain = true, TypeSize = Style.Body, Weight = TypeWeight.SemiBold, Share = 1, Size = new(0, 40),
        Across = Align.Start };
    public readonly Label score = new() { TypeSize = Style.Heading, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 50) };
    public readonly Label positionLabel = new() { Spot = Spot.All, TypeSize = Style.Heading, Weight = TypeWeight.Bold, Across = Align.Start };
    public readonly ImageBox positionIcon = new() { Spot = Spot.Left, Image = Icons.Medal, Size = new(50) },
        leaderboardTypeIcon = new() { Size = new(34), Color = Style.Quiet };

    readonly Panel ground = new() { Size = new(0, 84), Color = Color.Clear, Corner = Style.Corner, Flow = new Row { Gap = 24, Padding = new(28, 0) } };

    public SceneObject Build() => new SceneObject("entry", ground, this).With(
        new SceneObject("place", new Element { Size = new(110, 50) }).With(new SceneObject("medal", positionIcon), new SceneObject("number", positionLabel)),
        new SceneObject("name", playerName), new SceneObject("sign", leaderboardTypeIcon), new SceneObject("score", score));

    public LeaderboardModule Setup(LeaderboardEntry entry, LeaderboardKind kind, bool isPlayer)
    {
        // A missing name becomes empty text, and a value of 0 is written as "-", just as
        // SetupUnranked writes it.
        Show(entry.DisplayName ?? "", entry.Value == 0 ? "-" : kind.Write(entry.Value), kind, isPlayer);
        SetIcon(entry.Position);
        return this;
    }

    /// <summary>Somebody who is not on the board.</summary>
    public void SetupUnranked(string name, LeaderboardKind kind)
    {
        Show(name, "-", kind, isPlayer: true);
        (positionIcon.IsHidden, positionLabel.IsHidden, positionLabel.Text) = (true, false, "-");
    }

    /// <summary>Places count from 0.</summary>
    public void SetIcon(int position)
    {
        // The three medal colours belong to positions 0 to 2. Position 2 gets the third colour and
        // no number, while position 3 has no medal and reads "4".
        var hasMedal = position < medals.Length;
        (positionIcon.IsHidden, positionLabel.IsHidden) = (!hasMedal, hasMedal);
        positionIcon.Color = hasMedal ? medals[position] : Color.White;
        positionLabel.Text = (position + 1).ToString("N0");
    }

    void Show(string name, string value, LeaderboardKind kind, bool isPlayer)
    {
        (playerName.Text, score.Text, leaderboardTypeIcon.Image) = (name, value, kind.Icon);
        // The player's own row stands out by accent colours on number, ground and border.
        positionLabel.Color = isPlayer ? Style.Accent : Style.Quiet;
        (ground.Color, ground.Border) = (isPlayer ? Color.Lerp(Style.Ground, Style.Accent, 0.25f).WithAlpha(0.9f) : Style.Ground.WithAlpha(0.7f), isPlayer
            ? Style.Accent : Style.Line);
    }
}
