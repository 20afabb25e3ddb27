/// <summary>The base of what puts something where the last of every so many kills of a combo fell.</summary>
public abstract class SpawnObjectOnComboItemAttribute : OnComboItemAttribute
{
    /// <summary>A factor on the hero's damage.</summary>
    public float damageMultiplier = 1;

    public float delay = 0.5f;

    protected abstract void SpawnObject(Vector3 position);

    protected sealed override void OnCombo(Unit unit)
    {
        var position = unit.Place.Position;
        IEnumeratorObject.Instance.PerformActionAfterDelay(() => SpawnObject(position), delay);
    }
}
