/// <summary>Changes of a hero's stats by a part of them, 0.25 being a quarter more. Taken back, they leave no trace.</summary>
static class StatChanges
{
    public static void Change(this HeroUnit hero, ModifierStatType stat, float part, ModifierType type) =>
        hero.heroStats?.ChangeStatMultiplier(part, stat, type);

    public static void ChangeBack(this HeroUnit hero, ModifierStatType stat, float part, ModifierType type)
    {
        if (type == ModifierType.Additive) hero.Change(stat, -part, type);
        else hero.heroStats?.RemoveMultiplicativeMultiplier(part, stat);
    }

    /// <summary>Each change ends by itself, whatever becomes of the item that made it. A hero that is gone by then took it along.</summary>
    public static void ChangeFor(this HeroUnit hero, float seconds, ModifierStatType stat, float part, ModifierType type)
    {
        hero.Change(stat, part, type);
        IEnumeratorObject.Instance.PerformActionAfterDelay(() => hero.OrNone()?.ChangeBack(stat, part, type), seconds);
    }
}
