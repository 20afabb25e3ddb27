/// <summary>Another look for a hero class.</summary>
public sealed class SkinData : ServerObject
{
    public Surface material;
    public int price;
}
