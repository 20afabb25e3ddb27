/// <summary>An ability that the hero's pet carries out, on the caster's device alone. Without a pet nothing comes of it.</summary>
public abstract class PetAbility : TargetAbility
{
    protected PetAbility() => (networkSync, initialSFX) = (false, Sound("ability_aim"));

    protected sealed override void Strike(Vector3 aim, int count) => Pet.OfLocalPlayer?.CarryOut(pet => Act(pet, aim));

    protected abstract IEnumerator<Wait> Act(Pet pet, Vector3 aim);
}
