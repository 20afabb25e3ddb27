/// <summary>Lets the hero's shots leap on to further targets.</summary>
public sealed class RicochetItemAttribute : ItemAttribute
{
    public int ricochetValue = 1;

    public override string GetDescription(float modifier) =>
        Describe(descriptionKey.Length > 0 ? descriptionKey : "RicochetItemAttribute", ("VALUE", ricochetValue));
    public override float GetValue(float modifier) => ricochetValue;
}
