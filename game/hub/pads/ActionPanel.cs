/*
 * Lists the actions of a pad that does not use the single button, one ActionModule for each. It
 * follows the same ActionManager events as ActionButton, and UsesInteractiveButton decides which
 * of the two shows a pad. The modules live under contentParent, and moduleList must match what
 * hangs there, since ClearDisplay destroys exactly what the list holds.
 */
using Corvane.UI;

/// <summary>Shows all that a pad offers when that is more than one thing, above the ammunition.</summary>
public sealed class ActionPanel : Component
{
    static readonly Key[] keys = [Key.E, Key.F, Key.G];
    static readonly ViewPart Part = new(() => new ActionPanel().Build(), ViewPart.OverPlay) { GivesWayToDialogs = true };

    public readonly List<ActionModule> moduleList = [];
    public SoundData? sfx = App.Definitions.Find<SoundData>("button_slide");

    /// <summary>The pad that was shown last.</summary>
    public InteractiveItem? item;

    SceneObject contentParent = null!;

    public void SetDisplay(InteractiveItem item)
    {
        // ActionManager goes from one pad straight to another without raising NoItemsSet, so the
        // old modules have to go here, even when the new pad belongs to the single button.
        ClearDisplay();
        if (item.UsesInteractiveButton) return;
        this.item = item;
        foreach (var action in item.Actions)
        {
            var module = new ActionModule();
            // The count before adding is the index of the new module: the first gets E, the second
            // F, the third G. From the fourth on the index stays at 2, so they get G too.
            contentParent.With(module.Build(action, keys[Math.Min(moduleList.Count, keys.Length - 1)]));
            moduleList.Add(module);
        }
        sfx?.PlaySound();
    }

    public void ClearDisplay()
    {
        foreach (var module in moduleList) module.Object.Destroy();
        moduleList.Clear();
    }

    /// <summary>
    /// Compares by reference, and gives null when the action is not on display.
    /// </summary>
    public ActionModule? FindActionModule(InteractiveAction interactiveAction) => moduleList.Find(module => module.action == interactiveAction);

    protected override void OnCreated()
    {
        ActionManager.OnNewItemSet += SetDisplay;
        ActionManager.NoItemsSet += ClearDisplay;
    }

    protected override void OnDestroyed()
    {
        ActionManager.OnNewItemSet -= SetDisplay;
        ActionManager.NoItemsSet -= ClearDisplay;
    }

    SceneObject Build()
    {
        contentParent = new SceneObject("actions",
            new Element { Spot = Spot.Bottom, Position = new(0, -190), Size = new(0, 84), FitsWidth = true, Flow = new Row { Gap = 28 } }, this);
        var display = Screens.Display(new UIPanel(), Spot.All, default, default, null, contentParent);
        // On a narrow screen several offers reach as far as the buttons for the right thumb.
        display.Get<Element>()!.Order = 1;
        return display;
    }
}
