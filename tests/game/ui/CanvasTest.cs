using Corvane.Engine.Tests;

namespace Corvane.Tests;

/// <summary>The game's canvas with all its views, on the first of them.</summary>
public abstract class CanvasTest : HeadlessTest
{
    protected CanvasTest()
    {
        App.Load(typeof(ViewManager).Assembly);
        DataStore.Initialise();
        // What an account of an earlier test could buy.
        PlayfabManager.StoreDictionary = [];
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        App.Canvas.ScreenSize = new Vector2(1600, 900);
        GameCanvas.Template.Create();
        App.RunFrame(1 / 60f);
        Views.InitialView();
        App.RunFor(1);
    }

    protected static ViewManager Views => ViewManager.instance;
    protected static viewName Shown => Views.CurrentView!.name;

    /// <summary>Changes the view and waits until it is there.</summary>
    protected static void Open(viewName view)
    {
        Views.ChangeView(view);
        App.RunFor(0.7f);
    }

    protected static ViewManager.View View(viewName name) => Views.views.Find(view => view.name == name)!;

    protected static void Tap(Element element)
    {
        App.Touches.Press(element.MiddlePixel).Lift();
        App.RunFor(0.05f);
    }

    /// <summary>The button with a text that is in view.</summary>
    protected static Element Button(string term)
    {
        var buttons = new List<Button>();
        MasterCanvas.Instance.Object.CollectBelow(buttons);
        return buttons.Find(button => button.Object.Name == term && button.Get<Element>()!.IsShown)?.Get<Element>()
            ?? throw new InvalidOperationException($"No button {term} in view");
    }
}
