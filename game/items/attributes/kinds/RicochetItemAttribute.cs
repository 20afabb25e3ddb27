/// <summary>Lets the hero's shots fly on from one enemy to the next.</summary>
public sealed class RicochetItemAttribute : ItemAttribute
{
    public float ricochetValue = 1;

    public override string GetDescription(float modifier) =>
        Describe(descriptionKey == "RicochetItemAttribute_Count" ? descriptionKey : "RicochetItemAttribute", ("VALUE", ricochetValue));

    public override float GetValue(float modifier) => ricochetValue;
}
