/// <summary>Draws the way on foot from the local hero to something, as a line on the ground that grows stronger and weaker.</summary>
public sealed class NavMeshGuideManager : Singleton<NavMeshGuideManager>
{
    readonly GuideLine lineRenderer = new() { IsEnabled = false };

    public NavMeshGuideManager() => DontDestroyOnLoadEnabled = false;

    /// <summary>The line is there until it is switched off, or its target is gone.</summary>
    public void Activate(Place source)
    {
        lineRenderer.Source = source;
        lineRenderer.IsEnabled = true;
    }

    public void Deactivate() => lineRenderer.IsEnabled = false;

    protected override void OnStart() => Object.Add(lineRenderer);
}
