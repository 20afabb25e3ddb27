/*
 * Shows one line of news in the main view when PhotonManager reports that a player has entered or
 * left. Both events end in Show, which clears the line, pops up the icon, writes the text from
 * Describe and has ResetNotification called four seconds later. The cleared state is no text and
 * an icon of zero scale; OnStart sets it too.
 */
using Corvane.UI;

/// <summary>Says who lands near the player, and who leaves.</summary>
public sealed class NetworkNotificationsUI : UIPanel
{
    const float SecondsShown = 4, PopTime = 0.3f;

    static readonly ViewPart Part = new(() => new NetworkNotificationsUI().Build(), viewName.mainView);

    /// <summary>It shows what others have chosen to be called, so its text means nothing but itself.</summary>
    public readonly Label messageLabel = new() { IsPlain = true, TypeSize = Style.Small, Weight = TypeWeight.SemiBold, FitsWidth = true, Size = new(0, 36),
        Outline = Style.Ground.WithAlpha(0.7f), OutlineWidth = 4 };

    public readonly ImageBox icon = new() { Size = new(36), Image = Icons.Vehicle, Color = Style.Accent };

    public void PlayerEnteredRoomMessage(RealtimePlayer player) => Show(player, "just Landed");
    public void PlayerLeftRoomMessage(RealtimePlayer player) => Show(player, "just Left");

    /// <summary>
    /// The news is a translation key, not finished text; only the shortened name goes in as it
    /// stands.
    /// </summary>
    public static string Describe(RealtimePlayer player, string news) => $"{PlayerUI.Shorten(player.Nickname)} {CVLocalization.GetTranslation(news)}";

    public void ResetNotification()
    {
        messageLabel.Text = "";
        // A pop still under way would write over the zero scale set next.
        icon.Place.StopTweens();
        icon.Place.LocalScale = default;
    }

    protected override void OnStart()
    {
        base.OnStart();
        PhotonManager.E_OnPlayerEnteredRoom += PlayerEnteredRoomMessage;
        PhotonManager.E_OnPlayerLeftRoom += PlayerLeftRoomMessage;
        ResetNotification();
    }

    protected override void OnDestroyed()
    {
        PhotonManager.E_OnPlayerEnteredRoom -= PlayerEnteredRoomMessage;
        PhotonManager.E_OnPlayerLeftRoom -= PlayerLeftRoomMessage;
    }

    SceneObject Build() => Screens.Display(this, Spot.TopLeft, new(404, 198), new(600, 44), new Row { Gap = 12 }, new SceneObject("icon", icon),
        new SceneObject("text", messageLabel));

    void Show(RealtimePlayer player, string news)
    {
        // Must come before the pop, since it stops the tweens of the icon.
        ResetNotification();
        icon.Place.ScaleTo(1, PopTime).Ease(Ease.OutBack);
        messageLabel.Text = Describe(player, news);
        this.PerformActionAfterDelay(ResetNotification, SecondsShown);
    }
}
