namespace Corvane;

/// <summary>Keeps moving what nobody commands: fans, banners, screens. Each begins somewhere else in its clip, and out of view it rests.</summary>
sealed class SceneryMotion(Clip clip) : Component
{
    Figure figure = null!;
    float ahead;

    protected override void OnCreated()
    {
        figure = Get<Figure>()!;
        var (x, z) = (Place.Position.X, Place.Position.Z);
        ahead = MathF.Abs(x * 0.37f + z * 0.61f);
    }

    protected override void OnLateFrame()
    {
        if (figure.IsSeen) clip.Show(figure, (float)((App.Time.Now + ahead) % clip.Length));
    }
}
