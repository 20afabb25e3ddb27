using Corvane;

/// <summary>A player's hero: what it can take, what it deals, and how it dies and comes back. Every window has one for each player; only that of its owner decides.</summary>
public sealed class HeroUnit : Unit
{
    public HeroShooting heroShooting = null!;
    public CharacterMover cc = null!;
    public Character character = null!;
    public ShipData data = null!;
    public HeroEquippedItems shipEquippedItems = null!;
    public HeroStats? heroStats;
    public MovementData movementData = null!;
    public bool restrictMovement;
    public bool isRolling;

    public bool IsDead => throw new NotImplementedException();
    public bool CanMove => throw new NotImplementedException();
    public bool isLocalPlayer => HeroManager.localHero == this;
    public float CurrentHealth { get; set; }
    public float MaxHealth => throw new NotImplementedException();
    public float MovementSpeed => throw new NotImplementedException();
    public float Acceleration => throw new NotImplementedException();
    public float Deceleration => throw new NotImplementedException();
    public MovementData CurrentMovementData => throw new NotImplementedException();

    /// <summary>A fresh hit of this hero, rolled by its stats.</summary>
    public Damage RollDamage(float multiplier, DamageTarget damageTarget) => throw new NotImplementedException();

    public void Equip(EquippableItem item) => throw new NotImplementedException();
    public void UnEquip(EquippableItem item) => throw new NotImplementedException();
    public void PreStatUpdate() => throw new NotImplementedException();
    public void UpdatedStat() => throw new NotImplementedException();
    public void SetInvunerable(float time) => throw new NotImplementedException();
    public void Roll() => throw new NotImplementedException();
    public void Revive(float invunerabilityTime) => throw new NotImplementedException();
    public void Teleport(Vector3 position, float randomRange, float time, bool reviveOnFinish, Action? onComplete = null) => throw new NotImplementedException();
}
