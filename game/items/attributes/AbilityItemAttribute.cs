/// <summary>The base of what changes one ability. It is applied whenever the hero is given that ability.</summary>
public abstract class AbilityItemAttribute : ItemAttribute
{
    public AbilityData? ability;

    public virtual void ApplyAttribute(Ability ability, float modifier) { }
    public virtual void ClearAttribute(Ability ability, float modifier) { }

    public override bool Compare(object data) => data == ability;
}
