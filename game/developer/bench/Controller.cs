/// <summary>For development: what a scene costs with one material for everything, and how it looks at another frame rate.</summary>
public sealed class Controller : Component
{
    public Surface defaulMat = new(Color.Hex("#B8C4D9"));

    public void MaterialChanger()
    {
        foreach (var figure in App.Scenes.FindAll<Figure>()) figure.Cover = defaulMat;
    }

    public void SetTargetFrameRate(int framerate) => App.Display.FrameRate = framerate;
}
