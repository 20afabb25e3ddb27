/// <summary>Lets the hero's shots go on from target to target.</summary>
public sealed class RicochetItemAttribute : ItemAttribute
{
    const string CountTerm = "RicochetItemAttribute_Count";

    /// <summary>How often a shot goes on.</summary>
    public int ricochetValue = 1;

    public override string GetDescription(float modifier) => Describe(descriptionKey == CountTerm ? CountTerm : "RicochetItemAttribute", ("VALUE", ricochetValue));
    public override float GetValue(float modifier) => ricochetValue;
}
