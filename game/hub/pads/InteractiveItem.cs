/// <summary>A pad: while the local hero stands on it, the display offers its actions. Other players' heroes set nothing off.</summary>
public class InteractiveItem : Component
{
    public Action? E_shipEntered, E_shipLeft;
    public List<InteractiveAction> Actions = [];

    /// <summary>Its first action is on the one button of the display; otherwise all of them are shown beside the hero.</summary>
    public bool UsesInteractiveButton;

    /// <summary>Whoever it belongs to hears of it when the hero comes.</summary>
    public bool Greets;

    /// <summary>Off, nobody who comes or goes is noticed.</summary>
    public bool InteractionIsEnabled { get; set; } = true;

    /// <summary>A pad of a size with one action.</summary>
    public static SceneObject Build(float radius, InteractiveAction action) =>
        new("Pad", new SphereCollider { Radius = radius, Centre = new(0, 1.5f, 0), IsTrigger = true },
            new InteractiveItem { UsesInteractiveButton = true, Actions = [action] }) { Layer = WorldLayers.Zones };

    public void InvokeTriggerEnter() => ActionManager.SetCurrent(this);

    /// <summary>The hero is greeted.</summary>
    public void InvokeTriggerStay()
    {
        E_shipEntered.Raise();
        ActionManager.SetCurrent(this);
    }

    /// <summary>The hero has left, or there is nothing more to be had here.</summary>
    public void InvokeTriggerExit()
    {
        E_shipLeft.Raise();
        ActionManager.RemoveItem(this);
    }

    protected override void OnContactEnter(Collider other)
    {
        if (!InteractionIsEnabled || !other.IsLocalHero()) return;
        if (Greets) InvokeTriggerStay();
        else InvokeTriggerEnter();
    }

    protected override void OnContactExit(Collider other)
    {
        if (InteractionIsEnabled && other.IsLocalHero()) InvokeTriggerExit();
    }

    /// <summary>Nobody leaves a pad that is gone.</summary>
    protected override void OnDisabled() => ActionManager.RemoveItem(this);
}
