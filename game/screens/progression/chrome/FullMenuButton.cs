/// <summary>The ways from the base into the screens. When they come into view, they say behind which of them something waits.</summary>
public sealed class FullMenuButton : UIPanel
{
    public static void CheckForUINotifications() => CustomUINotificationManager.Instance.OrNone()?.CheckNotifications();

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        CheckForUINotifications();
    }
}
