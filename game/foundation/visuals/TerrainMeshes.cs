/// <summary>The land of the hub. It is hidden while nobody sees it, and back at the latest when the hero comes home.</summary>
public sealed class TerrainMeshes : Singleton<TerrainMeshes>
{
    public void EnableObject(bool enable) => Object.IsActive = enable;

    protected override void OnStart() => HeroManager.E_TeleportPlayerHome += Show;

    protected override void OnDestroyed()
    {
        HeroManager.E_TeleportPlayerHome -= Show;
        base.OnDestroyed();
    }

    void Show() => EnableObject(true);
}
