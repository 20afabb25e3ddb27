using Corvane.UI;

/// <summary>Marks on a health bar where something will happen. Once the health is below, it is empty.</summary>
public sealed class HealthBreakpoint : Component
{
    public ImageBox image = new() { Size = new(22) };
    public Image defaultSprite = Icons.Marker, emptySprite = Icons.MarkerPassed;
    public Vector3 punch = Vector3.One;
    public float duration = 0.4f, elasticity = 1;
    public int vibrato = 10;

    public void SetState(bool state)
    {
        image.Image = state ? defaultSprite : emptySprite;
        if (state) return;
        Rest();
        Place.PunchScale(punch, duration, vibrato, elasticity);
    }

    public void Clean()
    {
        Rest();
        image.Image = defaultSprite;
    }

    void Rest()
    {
        Place.StopTweens();
        Place.LocalScale = Vector3.One;
    }
}
