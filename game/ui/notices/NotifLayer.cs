/// <summary>Small notices that float over things in the world.</summary>
public sealed class NotifLayer : Component
{
    public enum NotifType { TEXT, ITEM, RESOURCE }

    static NotifLayer? instance;

    protected override void OnCreated() => instance = this;

    /// <summary>Where there is no such layer, nothing is shown.</summary>
    public static void ShowNotif(string text, NotifType notifType, Color color, Component target, Vector3 offset, Image? sprite = null, Action? disableAction = null)
    {
        if (instance.Exists()) throw new NotImplementedException();
    }
}
