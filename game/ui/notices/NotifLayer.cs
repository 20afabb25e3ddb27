/// <summary>Small notices that float over things in the world.</summary>
public sealed class NotifLayer : Component
{
    public enum NotifType { TEXT, ITEM, RESOURCE }

    public static void ShowNotif(string text, NotifType notifType, Color color, Component target, Vector3 offset, Image? sprite = null, Action? disableAction = null) =>
        throw new NotImplementedException();
}
