/// <summary>The visible hero: its animation, its gear, and the point that its shots leave from.</summary>
public sealed class Character : Component
{
    public CharacterAnimation characterAnimation = null!;
    public CharacterGear characterGear = null!;

    public CharacterAnimation CharacterAnimation => characterAnimation;
    public CharacterGear CharacterGear => characterGear;
    public Place FireTransform => throw new NotImplementedException();

    public void SetFireTransform(Vector3 offset) { }
    public void SetPartActive(bool state) { }
}
