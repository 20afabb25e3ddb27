/// <summary>The pet throws itself at the mark: first it sets the ground there alight, then everything goes up.</summary>
public abstract class PetStrike : PetAbility
{
    /// <summary>What the pet does there.</summary>
    public Handle attack;

    /// <summary>The zone that it leaves for a while, and what is seen of the blast.</summary>
    public Template areaEffector = null!, explosionFX = null!;

    SceneObject? areaSpawnedObject;

    protected override IEnumerator<Wait> Act(Pet pet, Vector3 aim)
    {
        pet.Place.MoveTo(aim, 0.1f);
        yield return Wait.Seconds(0.1f);
        finishSFX?.PlaySound(pet.Place.Position);
        pet.Anim!.Fire(attack);
        yield return Wait.Seconds(0.4f);
        Shake(1, 2, 1);
        areaSpawnedObject = areaEffector.Create(aim, Quaternion.Identity);
        areaSpawnedObject.Get<AreaDamage>()!.Initialise(this);
        yield return Wait.Seconds(1);
        Shake(0.8f, 3, 2);
        finishSFX?.PlaySound(aim);
        explosionFX.Create(aim);
        BlastAway(aim, targetRadius, RollHit());
        yield return Wait.Seconds(2);
        areaSpawnedObject.Destroy();
    }

    protected override void OnDestroyed() => areaSpawnedObject?.Destroy();
}
