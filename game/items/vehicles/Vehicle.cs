/// <summary>What a vehicle looks and sounds like while it is ridden: with its speed the engine rises and the flames grow.</summary>
public sealed class Vehicle : Component
{
    /// <summary>Slower than this, the flames go out.</summary>
    const float LeastSpeed = 2;

    /// <summary>Where shots leave, one after the other.</summary>
    public List<Place> fireTransforms = [];

    public List<Place> thrusters = [];

    /// <summary>The engine.</summary>
    public SoundSource? audioSource;

    public float minPitch = 1, maxPitch = 2, pitchMultiplier = 1, pitchSmoothing = 1;
    public float minThrusterScale = 1, maxThrusterScale = 2, thrusterMultiplier = 1, thrusterSmoothing = 1;
    public BoxCollider? col;

    /// <summary>What it does for this device's hero alone.</summary>
    public SceneObject? riderOnly;

    public List<Place> FireTransforms => fireTransforms;

    /// <summary>The rider's.</summary>
    public CharacterAnimation? CharacterAnimation { get; set; }

    /// <summary>Fills the seat, or empties it: whoever leaps in or out is not seen twice.</summary>
    public void ShowDriver(bool isShown)
    {
        var (figure, size) = (Get<Figure>()!, isShown ? 1 : 0);
        figure.Pose.Stretch("Driver", size, size, size);
        figure.Settle();
    }

    /// <summary>From now on it is this device's hero that is hit and that opens doors.</summary>
    public void SetLocalPlayerCollider()
    {
        riderOnly?.IsActive = true;
        if (col is not null) col.Object.Layer = WorldLayers.LocalPlayer;
    }

    protected override void OnDisabled()
    {
        if (CharacterAnimation is not null) CharacterAnimation.PlayFootsteps = true;
    }

    protected override void OnFrame()
    {
        if (CharacterAnimation is not null) CharacterAnimation.PlayFootsteps = false;
        var speed = CharacterAnimation?.Velocity.Length() ?? 0;
        if (audioSource is not null)
            audioSource.Pitch = float.Lerp(audioSource.Pitch, Math.Clamp(speed * pitchMultiplier, minPitch, maxPitch), Part(pitchSmoothing));
        var flame = speed < LeastSpeed ? Vector3.Zero : new Vector3(1, Math.Clamp(speed * thrusterMultiplier, minThrusterScale, maxThrusterScale), 1);
        foreach (var thruster in thrusters) thruster.LocalScale = Vector3.Lerp(thruster.LocalScale, flame, Part(thrusterSmoothing));
    }

    static float Part(float smoothing) => Math.Clamp(App.Time.Delta * smoothing, 0, 1);
}
