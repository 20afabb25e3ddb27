using System.Reflection;
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>The game on screens of several shapes, as a player sees it.</summary>
static class Player
{
    /// <summary>A phone, a common screen and a tablet.</summary>
    public static readonly Vector2[] Screens = [new(1600, 720), new(1600, 900), new(1200, 900)];

    /// <summary>How the names of pictures on one of these screens end.</summary>
    public static string Shape => Array.IndexOf(Screens, App.Canvas.ScreenSize) switch { 0 => "-20x9", 1 => "-16x9", 2 => "-4x3", _ => "" };

    public static void Load()
    {
        WorldLayers.Define();
        App.Load(Assembly.Load("Corvane"));
        DataStore.Initialise();
    }

    /// <summary>Puts the hero into the training ground or another scene, in front of a screen.</summary>
    public static void Begin(Vector2 screen, string scene = "Training")
    {
        MasterCanvas.Instance.OrNone()?.Object.Destroy();
        App.RunFrame(1 / 60f);
        (App.Canvas.ScreenSize, App.Cameras.Main.ScreenSize) = (screen, screen);
        TakeControls(isPhone: screen == Screens[0]);
        App.Scenes.Load(scene);
        App.RunFrame(1 / 60f);
        if (!RiftManager.InstanceIsInitialized) App.Scenes.Add(new SceneObject("Operations", new RiftManager()));
        App.RunFor(1);
    }

    /// <summary>Phones are played with thumbs, everything else with keys.</summary>
    static void TakeControls(bool isPhone)
    {
        if (isPhone) App.Touches.Press(default).Lift();
        else
        {
            App.Touches.Keys.Press(Key.R);
            App.Touches.Keys.Lift(Key.R);
        }
    }

    /// <summary>The same for a player in the middle of the game.</summary>
    public static void BeginInMiddle(Vector2 screen)
    {
        if (!PlayfabManager.IsInitialized) ExampleServer.StandIn();
        Begin(screen);
        ExampleAccount.Fill();
    }

    public static void Open(viewName view)
    {
        ViewManager.instance.ClearViewStack();
        ViewManager.instance.ChangeView(view);
        App.RunFor(1);
    }

    public static Picture Look()
    {
        var view = App.Cameras.Main;
        var list = new DrawList();
        if (App.Cameras.IsOn) App.Visuals.Gather(list, view);
        var picture = new Picture((int)view.ScreenSize.X, (int)view.ScreenSize.Y);
        picture.Draw(list, view, App.Atmosphere);
        picture.DrawCanvas();
        return picture;
    }
}
