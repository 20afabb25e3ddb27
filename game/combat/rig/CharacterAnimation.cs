/// <summary>Drives the hero's animation.</summary>
public sealed class CharacterAnimation : Component
{
    public void Shoot(bool enable) { }
    public void HoldingFire(bool isHeld) { }
    public void Reload() { }
    public void UpdateIK(Place target) { }
    public void StopIK() { }
    public void ResetCharacter() { }
    public void Die() { }
    public void Revive() { }
    public void Roll() => PhotonManager.localPlayerManager!.Roll();
    public void RollAnimation() { }
    public void PlayAnimation(AnimationData data, bool disableWeapon, float speed) { }
    public void ChangeOverrideController(WeaponType weaponType) { }
}
