/// <summary>The level of a hero class, and the way to the next.</summary>
public sealed class XPLevel
{
    public int normalLevel = 1;
    public int xP;
}
