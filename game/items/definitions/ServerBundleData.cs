/// <summary>Something that the stores sell: mostly several things together.</summary>
public sealed class ServerBundleData : ServerObject
{
    /// <summary>From the front, where none of several hides another.</summary>
    protected override Image? MakeIcon() => modelPrefab is null ? null : ModelImage.Of(modelPrefab, yaw: 180);
}
