/// <summary>The turrets that stand by this device's hero.</summary>
public sealed class TurretManager : SingletonScriptableObject<TurretManager>
{
    const float DistanceFromEdge = 10;

    public static readonly List<Turret> ActiveTurrets = [];

    public void SpawnTurret(TurretData data, HeroUnit owner)
    {
        var turret = data.Spawn(Controls.GetBestPositionFromEdge(owner.Place.Position, DistanceFromEdge));
        turret.Initialise(owner);
        ActiveTurrets.Add(turret);
    }

    /// <summary>Takes away all of a kind, whoever brought them.</summary>
    public void RemoveTurret(TurretData data) => ActiveTurrets.Dismiss(turret => turret.data == data);

    public void RemoveAll() => ActiveTurrets.Dismiss(_ => true);
}
