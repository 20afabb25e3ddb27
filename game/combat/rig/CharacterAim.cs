/// <summary>Lets a figure whose animator has no aims look at something: its chest turns there, and takes the gun along.</summary>
public sealed class CharacterAim : Component
{
    public Place? Target;

    /// <summary>Degrees by which they are turned besides, each against itself.</summary>
    public Vector3 Offset, gunOffset;

    public Handle chest = "Chest", gun = HeroRig.WeaponHolder;

    Figure figure = null!;

    protected override void OnCreated() => figure = Get<Figure>()!;

    protected override void OnAnimationMove(Vector3 motion)
    {
        if (Target is not { IsGone: false } target || !figure.Has(chest)) return;
        figure.SetRotation(chest, Turn.Towards(target.Position - figure.PositionOf(chest)) * Turn.Euler(Offset));
        if (figure.Has(gun)) figure.SetRotation(gun, figure.RotationOf(gun) * Turn.Euler(gunOffset));
    }
}
