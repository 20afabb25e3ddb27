using Corvane.UI;

/// <summary>Appears in a cleared room, and opens the map on which the player chooses the way on.</summary>
public sealed class OperationPortal : Component
{
    const float GrowTime = 0.3f, SecondsToGo = 2;
    const float PadRadius = 5.5f;

    /// <summary>It faces the player.</summary>
    const float Yaw = 225;

    public static readonly Template Template = new("Operation Portal", Build);

    public SoundData? entrySFX;

    bool isChosen;

    /// <summary>Opens the map, once.</summary>
    public void OnChosen()
    {
        if (isChosen) return;
        isChosen = true;
        ViewManager.instance.ChangeViewWhenFree(viewName.riftMapView);
        this.PerformActionAfterDelay(Object.Destroy, SecondsToGo);
    }

    protected override void OnCreated()
    {
        entrySFX?.PlaySound(Place.Position);
        Place.LocalScale = new Vector3(0.01f);
        Place.ScaleTo(1, GrowTime).Ease(Ease.OutBack);
    }

    static SceneObject Build()
    {
        var portal = new OperationPortal { entrySFX = App.Definitions.Find<SoundData>("portal_opens") };
        var choose = new InteractiveAction { title = "ChooseWay", icon = Icons.Map };
        choose.action.Bind(portal.OnChosen);
        return new SceneObject("Operation Portal", portal).With(PortalLooks.Portal().At(default, Yaw), InteractiveItem.Build(PadRadius, choose));
    }
}
