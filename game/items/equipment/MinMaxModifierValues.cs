/// <summary>A stat that items of some kind have, and between which factors it is rolled. The first is that of the worst roll, whichever is larger.</summary>
public sealed class MinMaxModifierValues
{
    public ModifierStatType modifierStatType;
    public float min = 1, max = 1;
}
