/// <summary>A button for one teleport alone, whichever slot that has.</summary>
public sealed class TeleportButton : Component
{
    public Teleport tele = null!;

    public void OnPress() => tele.Press();
    public void OnRelease() => tele.Release();

    protected override void OnTouchDown(Finger finger)
    {
        // The teleport itself keeps the id of the finger that holds it, so a second finger is
        // ignored.
        if (tele.touchID != Touches.None) return;
        tele.touchID = finger.Id;
        OnPress();
    }

    protected override void OnTouchUp(Finger finger)
    {
        if (tele.touchID != finger.Id) return;
        OnRelease();
        // Cleared after OnRelease, so the id is still set while Release runs.
        tele.touchID = Touches.None;
    }
}
