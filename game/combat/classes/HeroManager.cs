/// <summary>Keeps the records of the hero classes, and knows the hero of this device.</summary>
public sealed class HeroManager : PlayFabSingleton<HeroManager>
{
    /// <summary>The hero of this device; nothing until the player has spawned.</summary>
    public static HeroUnit? localHero;

    public static event Action<HeroUnit>? SE_HeroInitialised;
    public static event Action<ClassInfo>? SE_ClassInfoInitialised;

    /// <summary>Raised by the hero's <see cref="HeroEquippedItems"/>.</summary>
    public static Action<EquippableItem>? SE_HeroEquippedItem, SE_HeroUnEquippedItem;

    public override void Initialise(IReadOnlyDictionary<string, UserDataSlot> userData) => throw new NotImplementedException();

    public void InitialiseClassInfo(ClassInfo classInfo, HeroUnit hero)
    {
        SE_ClassInfoInitialised.Raise(classInfo);
        SE_HeroInitialised.Raise(hero);
        throw new NotImplementedException();
    }

    public void Add(EquippableItem item) => throw new NotImplementedException();
    public int GetClassLevel() => throw new NotImplementedException();
}
