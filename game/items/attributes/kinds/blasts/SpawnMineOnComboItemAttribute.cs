/// <summary>Every so many kills of a combo leave a mine where the last one fell.</summary>
public sealed class SpawnMineOnComboItemAttribute : SpawnObjectOnComboItemAttribute
{
    /// <summary>Of an <see cref="AreaDamage"/>.</summary>
    public required Template mineObject;

    public override string GetDescription(float modifier) => Describe(descriptionKey.Length > 0 ? descriptionKey : "SpawnMineOnComboItemAttribute",
        ("COMBO_VALUE", AbilityData.GetValue(comboCount)), ("VALUE", AbilityData.GetPercentageValue(damageMultiplier * 100, ModifierType.None)));

    protected override void SpawnObject(Vector3 position)
    {
        if (HeroManager.localHero.OrNone() is not { heroStats: not null } hero) return;
        var mine = mineObject.Create<AreaDamage>(position, Quaternion.Identity);
        mine.Initialise(damageMultiplier * hero.RollDamage(1, DamageTarget.ENEMY).value, 0, 0, UnitStatus.NONE);
        WorldSpawnManager.spawnedItems.Add(mine.Object);
    }
}
