using Corvane.Units;

namespace Corvane;

/// <summary>What a pack can do together. It lives as long as its pack.</summary>
public abstract class PackAbility : Component
{
    /// <summary>The term of its name.</summary>
    public string displayName = "";

    public EnemyPack pack = null!;

    /// <summary>Multiplies the hit that a member rolls.</summary>
    public float damageMultiplier = 10;

    public string GetDisplayName() => CVLocalization.GetTranslation(displayName);

    /// <summary>The pack has formed.</summary>
    public virtual void Activate(EnemyPack pack)
    {
        this.pack = pack;
        pack.PackWiped += OnWiped;
    }

    /// <summary>The last member has died. What is still under way may be given time before the end.</summary>
    public virtual void OnWiped(EnemyPack pack, Unit lastUnit) => End();

    /// <summary>The pack is no more, by whatever way. Whoever listens to its members stops to do so here.</summary>
    public virtual void End()
    {
        pack.PackWiped -= OnWiped;
        Object.Destroy();
    }
}
