/// <summary>Drives the hero's animation.</summary>
public sealed class CharacterAnimation : Component
{
    public void Shoot(bool enable) => throw new NotImplementedException();
    public void HoldingFire(bool isHeld) => throw new NotImplementedException();
    public void Reload() => throw new NotImplementedException();
    public void UpdateIK(Place target) => throw new NotImplementedException();
    public void StopIK() => throw new NotImplementedException();
    public void ResetCharacter() => throw new NotImplementedException();
    public void Die() => throw new NotImplementedException();
    public void Revive() => throw new NotImplementedException();
    public void Roll() => throw new NotImplementedException();
    public void RollAnimation() => throw new NotImplementedException();
    public void PlayAnimation(AnimationData data, bool disableWeapon, float speed) => throw new NotImplementedException();
    public void ChangeOverrideController(WeaponType weaponType) => throw new NotImplementedException();
}
