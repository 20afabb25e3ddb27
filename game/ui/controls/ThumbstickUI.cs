/// <summary>The stick that moves the hero.</summary>
public sealed class ThumbstickUI : Component
{
    public static ThumbstickUI Instance { get; private set; } = null!;

    /// <summary>Where the stick points, of length 1.</summary>
    public Vector2 NormalizedVector { get; internal set; }

    /// <summary>How far it is pushed, from 0 to 1.</summary>
    public float CurrentMagPercentage { get; internal set; }

    public bool ExceededDeadZone => CurrentMagPercentage > 0.1f;

    protected override void OnCreated() => Instance = this;
}
