/// <summary>Looks at the stage of the <see cref="LootPortalManager"/>: close to the bot beside the parts of the loot-bot screen, or at all of it during an opening.</summary>
public sealed class PortalCamera : Component
{
    const float SecondsToMove = 0.7f;

    static readonly (Vector3 Focus, float Distance, float Pitch) choosing = (new(2.6f, 4.2f, 8), 25, 10), opening = (new(0, 4.6f, 2), 36, 17);

    public required CameraRig rig;
    public required SceneObject focus;

    public void Show(bool isOpening)
    {
        var (point, distance, pitch) = isOpening ? opening : choosing;
        focus.Place.LocalMoveTo(point, SecondsToMove).Ease(Ease.InOutSine);
        rig.Glide(distance, SecondsToMove, r => r.Distance, (r, value) => r.Distance = value).Ease(Ease.InOutSine);
        rig.Glide(pitch, SecondsToMove, r => r.Pitch, (r, value) => r.Pitch = value).Ease(Ease.InOutSine);
    }

    protected override void OnCreated()
    {
        (focus.Place.LocalPosition, rig.Distance, rig.Pitch) = choosing;
        rig.Target = focus;
    }

    /// <summary>Nobody needs it on other screens.</summary>
    protected override void OnFrame()
    {
        if (Corvane.ViewManager.instance.OrNone()?.CurrentView is { name: not (Corvane.viewName.lootBotView or Corvane.viewName.prizeView) }) Object.IsActive = false;
    }
}
