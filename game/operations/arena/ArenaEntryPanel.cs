/*
 * Joins the champion and the arena's entry card in one full screen. Build makes the objects, while
 * opening the panel fills the card and starts listening for taps, and closing it stops that again.
 */
using Corvane.UI;

namespace _SCRIPTS.Arena;

/// <summary>The way into the arena, with its champion beside it.</summary>
public sealed class ArenaEntryPanel : UIPanel
{
    static readonly ViewPart Part = new(() => new ArenaEntryPanel().Build(), viewName.arenaEntryView);

    public readonly ArenaEntryViewController arenaEntryViewController = new();

    readonly RobotHost champion = new(ArenaBot.look) { Distance = 29 };

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        arenaEntryViewController.SetupEntryModules();
        champion.Say("ArenaChampion");
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        arenaEntryViewController.TearDownEntryModules();
    }

    SceneObject Build()
    {
        // Only the first module is placed on the screen, the same one that the controller sets up,
        // so a further module would need its own place here.
        var screen = Screens.Full(viewName.arenaEntryView, this,
            new SceneObject("content", new Element { Share = 1, Flow = new Row { Gap = 28, Across = Align.Stretch } }).With(
            champion.Build(new Element { Size = new(580, 0) }), arenaEntryViewController.arenaEntryModules[0].Build()));
        screen.Find("row")!.With(new SceneObject("room", new Element { Share = 1 }), new EnergyPanel().Build());
        return screen;
    }
}
