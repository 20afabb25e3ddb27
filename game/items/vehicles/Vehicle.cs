/// <summary>What a vehicle looks and sounds like while it is ridden: with its speed the engine rises and the flames grow.</summary>
public sealed class Vehicle : Component
{
    /// <summary>Where shots leave, one after the other.</summary>
    public List<Place> fireTransforms = [];

    public List<Place> thrusters = [];

    /// <summary>The engine.</summary>
    public SoundSource? audioSource;

    public float minPitch = 1, maxPitch = 2, pitchMultiplier = 1, pitchSmoothing = 1;
    public float minThrusterScale = 1, maxThrusterScale = 2, thrusterMultiplier = 1, thrusterSmoothing = 1;
    public BoxCollider? col;

    public List<Place> FireTransforms => fireTransforms;

    /// <summary>The rider's.</summary>
    public CharacterAnimation? CharacterAnimation { get; set; }

    /// <summary>From now on it is this device's hero that is hit and that opens doors.</summary>
    public void SetLocalPlayerCollider()
    {
        if (col is not null) col.Object.Layer = WorldLayers.LocalPlayer;
    }
}
