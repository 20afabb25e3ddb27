using Corvane.UI;

/// <summary>One side of the duel's display: a fighter's name, health and lives. Cyan is this device's player, red the other.</summary>
public sealed class PvPPlayerDisplay : Component
{
    public const float Width = 370;

    public readonly Label playerNameText = new() { IsPlain = true, TypeSize = Style.Body, Weight = TypeWeight.Bold, Outline = Style.Ground.WithAlpha(0.7f),
        Size = new(0, 38) };
    public readonly PvPLifeDisplay lifeDisplay = new();
    public PhotonPlayerManager? player;

    /// <summary>Whose lives are shown: the first fighter's, or the second's.</summary>
    public int playerNumber;

    readonly Bar health = new() { Size = new(0, 30), Margin = 4, Ground = Style.Ground.WithAlpha(0.8f) };

    public SceneObject Build() => new SceneObject("fighter", new Element { Size = new(Width, 0), FitsHeight = true, Flow = new Column { Gap = 6 } }, this).With(
        new SceneObject("name", playerNameText), new SceneObject("health", health), lifeDisplay.Build());

    /// <summary>The bars of the two meet in the middle, and both empty towards it.</summary>
    public void StandAt(bool isLeft)
    {
        var side = isLeft ? Align.End : Align.Start;
        playerNameText.Across = side;
        lifeDisplay.Align(side);
        health.Place.LocalScale = new(isLeft ? -1 : 1, 1, 1);
    }

    public void Setup(PhotonPlayerManager player, int playerNumber)
    {
        (this.player, this.playerNumber) = (player, playerNumber);
        playerNameText.Text = player.photonPlayer?.Nickname ?? "";
        var color = player.IsLocalPlayer() ? Style.Accent : Style.Danger;
        (health.Color, health.LowerColor) = (Color.Lerp(color, Color.White, 0.3f), color);
        Refresh();
    }

    public void Refresh() => lifeDisplay.SetAmount(playerNumber == 1 ? PvPManager.player1Lives : PvPManager.player2Lives);

    protected override void OnFrame() => health.Value = player.OrNone() is { } fighter ? fighter.heroUnit.CurrentHealthPercentage / 100 : 0;
}
