/// <summary>Keeps its object, such as a camera that looks straight down, at one height above the local player.</summary>
public sealed class RadarCamera : Component
{
    public Place? target;
    public float radarHeight = 60;

    protected override void OnStart() => target = PhotonManager.localPlayer.OrNone()?.Place;

    protected override void OnFrame()
    {
        if (target is { IsGone: false }) Place.Position = target.Position with { Y = radarHeight };
    }
}
