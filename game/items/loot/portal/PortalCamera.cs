/// <summary>
/// Looks at the stage of the <see cref="LootPortalManager"/>: at the bot beside the parts of the loot-bot screen, at all of it during an opening, and then at
/// the loot.
/// </summary>
public sealed class PortalCamera : Component
{
    const float SecondsToMove = 0.7f;

    /// <summary>The shape of screen that the distances are for. On a narrower one the camera stands back.</summary>
    const float Shape = 1.8f;

    /// <summary>The bot beside the sample of its loot.</summary>
    public static readonly (Vector3 Focus, float Distance, float Pitch) Choice = (new(2.6f, 4.2f, 8), 25, 10);

    public static readonly (Vector3 Focus, float Distance, float Pitch) Opening = (new(0, 5.4f, 4), 30, 14),
        Loot = (new(0, 4, -1), 27, 16);

    public required CameraRig rig;
    public required SceneObject focus;

    /// <summary>The bot beside the stats of a thing in it too. On a narrow screen it stands where the list of bots was.</summary>
    public static (Vector3 Focus, float Distance, float Pitch) Study => Choice with { Focus = new(Corvane.ViewManager.belowFourByThree ? 9 : 5.5f, 4.2f, 8) };

    static float Room => MathF.Max(1, Shape * App.Canvas.Size.Y / App.Canvas.Size.X);

    public void Show((Vector3 Focus, float Distance, float Pitch) shot)
    {
        var (point, distance, pitch) = (shot.Focus, shot.Distance * Room, shot.Pitch);
        focus.Place.LocalMoveTo(point, SecondsToMove).Ease(Ease.InOutSine);
        rig.Glide(distance, SecondsToMove, r => r.Distance, (r, value) => r.Distance = value).Ease(Ease.InOutSine);
        rig.Glide(pitch, SecondsToMove, r => r.Pitch, (r, value) => r.Pitch = value).Ease(Ease.InOutSine);
    }

    protected override void OnCreated()
    {
        (focus.Place.LocalPosition, rig.Distance, rig.Pitch) = Choice;
        rig.Distance *= Room;
        rig.Target = focus;
    }

    /// <summary>Nobody needs it on other screens, though a box may lie over its own.</summary>
    protected override void OnFrame()
    {
        if (Corvane.ViewManager.instance.OrNone()?.CurrentView is null or { name: Corvane.viewName.lootBotView or Corvane.viewName.prizeView }
            || LootBotPanel.Instance.Get<ViewElement>()!.IsShown) return;
        // Whoever is hit during a show has to be able to fight.
        Object.IsActive = LootPortalManager.Instance.skipArea.IsActive = false;
    }
}
