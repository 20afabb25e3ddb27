/// <summary>Makes more of what an ability throws, fires or strikes. Its kinds differ in their words only.</summary>
public abstract class QuantityAttribute() : RolledAbilityAttribute(1, 3)
{
    /// <summary>The words tell how many there are then, and not how many more.</summary>
    protected virtual bool TellsTotal => true;

    public override float GetValue(float modifier) => GetWholeValue(modifier);

    public override string GetDescription(float modifier) =>
        Describe(GetType().Name, ("TITLE", ability!.GetTitle()), ("QUANTITY", (TellsTotal ? ability.quantity : 0) + GetWholeValue(modifier)));
}
