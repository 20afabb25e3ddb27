/// <summary>Puts something where an enemy has died.</summary>
public sealed class SpawnObjectOnEnemyDeathItemAttribute : OnEnemyDeathItemAttribute
{
    public required Template objectToSpawn;
    public float delay = 0.5f;

    public override string GetDescription(float modifier) => Describe("ExplosionOnEnemyDeathItemAttribute");

    public override void ExecuteAttribute(object argument)
    {
        // Read at the death and not inside the delayed action, which runs delay seconds later and
        // so needs nothing more from the enemy, only this position.
        var position = ((EnemyUnit)argument).Place.Position;
        IEnumeratorObject.Instance.PerformActionAfterDelay(() => objectToSpawn.Create(position, Quaternion.Identity), delay);
    }
}
