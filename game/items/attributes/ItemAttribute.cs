using static Corvane.CVLocalization;

/// <summary>
/// The base of what items, artifacts and pickups do beyond their stats. A kind acts while it is applied, or when its moment comes, or by a value that somebody
/// asks for. A modifier is the percentage to which it was rolled.
/// </summary>
public abstract class ItemAttribute : Definition
{
    /// <summary>The term of the description, where a kind has several to choose from.</summary>
    public string descriptionKey = "";

    public string ID => Id;

    /// <summary>The equipment that carries it.</summary>
    public List<EquippableItemData> GetRefs() => DataStore.EquippableLookup.itemDataList.FindAll(item => item.itemAttributes.Contains(this));

    public virtual string GetDescription(float modifier) => "";
    public virtual string GetShortDescription(float modifier) => GetDescription(modifier);

    /// <summary>Between which values it can be rolled.</summary>
    public virtual string GetMinMaxDescription() => "";

    public virtual void ApplyAttribute(HeroUnit hero, float modifier) { }

    /// <summary>Takes back what was applied to this hero. It never comes when the hero is gone.</summary>
    public virtual void ClearAttribute(HeroUnit hero, float modifier) { }

    /// <summary>Its moment has come; the argument is whoever it is about.</summary>
    public virtual void ExecuteAttribute(object argument) { }

    public virtual float GetValue(float modifier) => 0;

    /// <summary>Whether its value counts for this ability, drone or turret.</summary>
    public virtual bool Compare(object data) => false;

    /// <summary>The text of a term with its markers filled; <c>{[STAT]}</c> by the value of STAT.</summary>
    protected static string Describe(string term, params ReadOnlySpan<(string Name, object Value)> values) => Texts.Fill(GetTranslation(term), values);
}
