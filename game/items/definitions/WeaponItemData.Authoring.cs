// For whoever fits a gun to the hand: take over how the local hero holds it at this moment.
public sealed partial class WeaponItemData
{
    public void GetCurrentEquippedPosition()
    {
        if (HeroManager.localHero.OrNone()?.character.CharacterGear.WeaponInstance is not { Place: var held }) return;
        var turn = Turn.ToEuler(held.LocalRotation);
        (equippedPosition, equippedRotation, equippedScale) = (held.LocalPosition, new(Positive(turn.X), Positive(turn.Y), Positive(turn.Z)), held.LocalScale);

        static float Positive(float degrees) => degrees < 0 ? degrees + 360 : degrees;
    }

    public void GetCurrentEquippedOffsetPosition()
    {
        if (HeroManager.localHero.OrNone() is { } hero) fireOffset = hero.character.FireTransform.LocalPosition;
    }
}
