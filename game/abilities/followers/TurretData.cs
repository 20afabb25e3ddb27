/// <summary>A kind of turret that comes after its hero.</summary>
public sealed class TurretData : Definition
{
    /// <summary>Its name, as it is.</summary>
    [Wording] public string displayName = "";

    /// <summary>Of a <see cref="Turret"/>.</summary>
    public required Template prefab;

    public Turret Spawn(Vector3 position)
    {
        var turret = prefab.Create<Turret>(position, Quaternion.Identity);
        turret.data = this;
        return turret;
    }
}
