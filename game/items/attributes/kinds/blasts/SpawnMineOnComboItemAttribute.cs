/// <summary>Every so many kills of a combo leave a mine where the last one fell.</summary>
public sealed class SpawnMineOnComboItemAttribute : OnComboItemAttribute
{
    /// <summary>A factor on the hero's damage.</summary>
    public float damageMultiplier = 1;

    public float delay = 0.5f;

    /// <summary>Of an <see cref="AreaDamage"/>.</summary>
    public required Template mineObject;

    public override string GetDescription(float modifier) => Describe(descriptionKey.Length > 0 ? descriptionKey : "SpawnMineOnComboItemAttribute",
        ("COMBO_VALUE", AbilityData.GetValue(comboCount)), ("VALUE", AbilityData.GetPercentageValue(damageMultiplier * 100, ModifierType.None)));

    protected override void OnCombo(Unit unit)
    {
        var position = unit.Place.Position;
        IEnumeratorObject.Instance.PerformActionAfterDelay(() => Lay(position), delay);
    }

    void Lay(Vector3 position)
    {
        if (HeroManager.localHero.OrNone() is not { heroStats: not null } hero) return;
        var mine = mineObject.Create<AreaDamage>(position, Quaternion.Identity);
        mine.Initialise(damageMultiplier * hero.RollDamage(1, DamageTarget.ENEMY).value, 0, 0, UnitStatus.NONE);
        WorldSpawnManager.spawnedItems.Add(mine.Object);
    }
}
