/// <summary>A volume around an area: the area stands while the local hero is inside, and for some time after that.</summary>
public sealed class LoadingTrigger : Component
{
    public required AreaData areaData;

    /// <summary>Real seconds since the hero has left.</summary>
    public float timer;

    public float unloadTime = 20;
    public bool loaded;

    SceneObject? hero;

    /// <summary>Also over when the hero ceases to be, as it does in another room.</summary>
    public bool inside => hero.Exists();

    protected override void OnContactEnter(Collider other)
    {
        if (other.Object != PhotonManager.localPlayer) return;
        (hero, loaded, timer) = (other.Object, true, 0);
        AreaManager.Instance.LoadArea(areaData);
    }

    protected override void OnContactExit(Collider other)
    {
        if (other.Object == hero) hero = null;
    }

    protected override void OnFrame()
    {
        if (!loaded || inside) return;
        timer += App.Time.RealDelta;
        if (timer < unloadTime) return;
        AreaManager.Instance.UnloadArea(areaData);
        (loaded, timer) = (false, 0);
    }
}
