/// <summary>A plate with spikes that jump up under whoever steps on it, and go down again when nobody is there.</summary>
public sealed class MotionTrap : AreaDamage
{
    public Place spike = null!;

    /// <summary>In the ground, and out of it.</summary>
    public Vector3 spikeStartPosition, spikeEndPosition;

    public float moveToEndTime = 0.08f, moveToStartTime = 0.6f;
    public Ease moveToEndEase = Ease.OutBack, moveToStartEase = Ease.InOutSine;
    public SoundData? enterSFX, exitSFX;

    /// <summary>Seen while the spikes are out.</summary>
    public SceneObject? ps;

    /// <summary>It hurts whoever comes, and not again for staying.</summary>
    protected override bool MindsStaying => true;

    protected override void OnEntered(IDamageable target) => Move(spikeStartPosition, spikeEndPosition, moveToEndTime, moveToEndEase, isOut: true, enterSFX);
    protected override void OnLeft(IDamageable target) => Move(spikeEndPosition, spikeStartPosition, moveToStartTime, moveToStartEase, isOut: false, exitSFX);

    void Move(Vector3 from, Vector3 to, float seconds, Ease ease, bool isOut, SoundData? sound)
    {
        spike.StopTweens();
        spike.LocalPosition = from;
        spike.LocalMoveTo(to, seconds).Ease(ease);
        ps?.IsActive = isOut;
        sound?.PlaySound(Place.Position);
    }
}
