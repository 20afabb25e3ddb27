/// <summary>The live progress of a hero class, on the hero's object.</summary>
public sealed class ClassInfo : Component
{
    public HeroUnit hero = null!;
    public XPLevel PlayerXpData = null!;
}
