/// <summary>An area of the open world: the scene that it stands in, its name, and its light.</summary>
public sealed class AreaData : Definition
{
    public string sceneName = "";

    /// <summary>Shown when the area is loaded.</summary>
    [Wording] public string displayName = "";

    public EffectsData effectData = null!;
}
