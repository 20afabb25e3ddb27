/// <summary>
/// The attributes that are at work on the local hero, in the order in which they came. Each has an id, and there is one of each: a later one takes the earlier
/// one's place, wherever they come from. An attribute is taken back from the hero that it was given to, and from no other.
/// </summary>
public static class AttributeManager
{
    /// <summary>What a sum is when nothing adds to it. Readers that multiply by it would otherwise stand still.</summary>
    public const float minAdditiveAttribute = 0.001f;

    static readonly List<ActiveAttribute> active = [];
    static Definitions? program;
    static int generatedID;

    public static event Action<ActiveAttribute>? SE_AttributeAdded, SE_AttributeRemoved;

    public static List<ActiveAttribute> ActiveAttributeList
    {
        get
        {
            // A fresh program begins without any.
            if (program != App.Definitions) active.Clear();
            program = App.Definitions;
            return active;
        }
    }

    public static void AddAttribute(ActiveAttribute newAttribute)
    {
        if (newAttribute.id.Length > 0) RemoveAttribute(newAttribute.id);
        Apply(newAttribute);
        ActiveAttributeList.Add(newAttribute);
        SE_AttributeAdded.Raise(newAttribute);
    }

    /// <summary>Removes the first attribute with this id, if there is one.</summary>
    public static void RemoveAttribute(string id)
    {
        if (ActiveAttributeList.Find(entry => entry.id == id) is { } found) RemoveAttribute(found);
    }

    public static void RemoveAttribute(ActiveAttribute activeAttribute)
    {
        if (!ActiveAttributeList.Remove(activeAttribute)) return;
        Clear(activeAttribute);
        SE_AttributeRemoved.Raise(activeAttribute);
    }

    /// <summary>Takes all but what gear does out of the list, for the hero that follows the one that had it. That one is gone.</summary>
    public static List<ActiveAttribute> Release()
    {
        var released = ActiveAttributeList.FindAll(entry => entry.attributeType != AttributeType.WEAPON);
        ActiveAttributeList.RemoveAll(released.Contains);
        return released;
    }

    /// <summary>What a run has brought takes the place of what every hero has. Of the rest, the new hero gets what it does not have yet.</summary>
    public static void GiveBack(List<ActiveAttribute> released)
    {
        foreach (var entry in released)
            if (entry.attributeType == AttributeType.GAME_MODE || !ActiveAttributeList.Exists(active => active.id == entry.id)) AddAttribute(entry);
    }

    public static void ClearModeAttributesOfType(AttributeType attributeType) => RemoveAll(entry => entry.attributeType == attributeType);

    public static void ClearModeAttributesOfTypeAndArtifactID(AttributeType attributeType, ArtifactData data) =>
        RemoveAll(entry => entry.attributeType == attributeType && entry.artifactID == data.localItemID);

    public static void ClearAllAttributes() => RemoveAll(_ => true);

    /// <summary>An id for an attribute that shall not take another's place.</summary>
    public static int GetNewID() => ++generatedID;

    /// <summary>The hero has got an ability: what is active changes it as well. Whoever builds abilities calls this.</summary>
    public static void ApplyToAbility(Ability ability)
    {
        foreach (var entry in ActiveAttributeList)
            if (entry.Ability != ability && entry.attribute is AbilityItemAttribute kind && kind.Compare(ability.data)) Apply(entry, kind, ability);
    }

    public static List<AbilityData.AbilityItemAttributeModifierPair> GetAbilityAttributes(AbilityData data) =>
        [.. ActiveAttributeList.Select(entry => entry.attribute).OfType<AbilityItemAttribute>().Where(kind => kind.Compare(data))
            .Select(kind => new AbilityData.AbilityItemAttributeModifierPair(kind, 100))];

    /// <summary>The moment of a kind has come. The argument is whoever it is about. Without a hero there is nobody to act for.</summary>
    public static void ExecuteAttributes<T>(object argument) where T : ItemAttribute
    {
        if (!HeroManager.localHero.Exists()) return;
        var list = ActiveAttributeList;
        for (var i = 0; i < list.Count; i++)
            if (list[i].attribute is T) list[i].attribute.ExecuteAttribute(argument);
    }

    public static bool IsActive<T>() where T : ItemAttribute
    {
        foreach (var entry in ActiveAttributeList)
            if (entry.attribute is T) return true;
        return false;
    }

    /// <summary>The sum of all values of a kind, never 0. With an ability, drone or turret given, only what concerns it counts.</summary>
    public static float GetAdditiveAttributeValue<T>(object? data = null) where T : ItemAttribute
    {
        var sum = 0f;
        foreach (var entry in ActiveAttributeList)
            if (entry.attribute is T && (data is null || entry.attribute.Compare(data))) sum += entry.attribute.GetValue(entry.modifier);
        return sum > 0 ? sum : minAdditiveAttribute;
    }

    /// <summary>The product of all values of a kind; 1 when there are none.</summary>
    public static float GetMultiplicitiveAttributeValue<T>() where T : ItemAttribute
    {
        var product = 1f;
        foreach (var entry in ActiveAttributeList)
            if (entry.attribute is T) product *= entry.attribute.GetValue(entry.modifier);
        return product;
    }

    static void Apply(ActiveAttribute entry)
    {
        if (HeroManager.localHero.OrNone() is not { } hero) return;
        entry.Hero = hero;
        entry.attribute.ApplyAttribute(hero, entry.modifier);
        if (entry.attribute is not AbilityItemAttribute kind) return;
        var abilities = new List<Ability>();
        hero.Object.CollectBelow(abilities);
        if (abilities.Find(ability => kind.Compare(ability.data)) is { } found) Apply(entry, kind, found);
    }

    static void Apply(ActiveAttribute entry, AbilityItemAttribute kind, Ability ability)
    {
        entry.Ability = ability;
        kind.ApplyAttribute(ability, entry.modifier);
    }

    static void Clear(ActiveAttribute entry)
    {
        if (entry.Hero.OrNone() is { } hero) entry.attribute.ClearAttribute(hero, entry.modifier);
        if (entry.Ability.OrNone() is { } ability) ((AbilityItemAttribute)entry.attribute).ClearAttribute(ability, entry.modifier);
    }

    static void RemoveAll(Predicate<ActiveAttribute> match)
    {
        foreach (var entry in ActiveAttributeList.FindAll(match)) RemoveAttribute(entry);
    }
}
