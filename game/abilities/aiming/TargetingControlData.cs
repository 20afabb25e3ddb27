/// <summary>How a marker on the ground follows the finger, and where it may lie.</summary>
public sealed class TargetingControlData : Definition
{
    /// <summary>Their product is the time that the marker takes to catch up, in sixtieths of a second.</summary>
    public float Speed = 1, Smoothing = 6;

    public Ease MovementEase = Ease.OutQuad;

    /// <summary>What counts as ground.</summary>
    public int RayLayerMask = 1 << WorldLayers.Terrain;

    /// <summary>Against the height of the hero; deeper ground is out of reach.</summary>
    public float minTerrainHeight = -3;
}
