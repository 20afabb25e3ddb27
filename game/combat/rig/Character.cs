/// <summary>The visible hero: its animation, its gear, and the point that its shots leave from.</summary>
public sealed class Character : Component
{
    public CharacterAnimation characterAnimation = null!;
    public CharacterGear characterGear = null!;
    public readonly SceneObject fireTransform = new("Fire Point");

    public CharacterAnimation CharacterAnimation => characterAnimation;
    public CharacterGear CharacterGear => characterGear;
    public Place FireTransform => fireTransform.Place;

    /// <summary>Puts the fire point to where a gun has its muzzle, against the hand that holds it.</summary>
    public void SetFireTransform(Vector3 offset) => fireTransform.Place.LocalPosition = offset;

    /// <summary>Hides the hero while it rides. Its animation goes on, since the vehicle takes its speed from there.</summary>
    public void SetPartActive(bool state) => HeroRig.Hide(Object, !state);

    protected override void OnCreated() => fireTransform.SetParent(characterAnimation.Get<Figure>()!.Holder(HeroRig.WeaponHolder), keepWorldPlace: false);
}
