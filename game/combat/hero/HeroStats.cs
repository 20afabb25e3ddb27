/// <summary>The hero's stats, made of its class, its gear and what changes them for a while.</summary>
public sealed class HeroStats
{
    public event Action<ModifierStatType, float>? E_OnHeroStatChanged;

    public float GetHeroStat(ModifierStatType type) => throw new NotImplementedException();
    public void SetHeroStats() => throw new NotImplementedException();

    public void ChangeStatMultiplier(float value, ModifierStatType type, ModifierType modifierType)
    {
        E_OnHeroStatChanged.Raise(type, value);
        throw new NotImplementedException();
    }
}
