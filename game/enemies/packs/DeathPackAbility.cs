using Corvane.Units;

namespace Corvane;

/// <summary>The base of what happens where a member has died.</summary>
public abstract class DeathPackAbility : PackAbility
{
    public SoundData? startSFX, explodeSFX;

    public override void Activate(EnemyPack pack)
    {
        base.Activate(pack);
        foreach (var member in pack.PackParticipants) member.E_UnitDied += HandleDeath;
    }

    public override void End()
    {
        foreach (var member in pack.PackParticipants) member.E_UnitDied -= HandleDeath;
        base.End();
    }

    /// <summary>The member may be somebody else a moment later: whatever is needed of it is taken now.</summary>
    protected abstract void OnMemberDied(EnemyUnit member);

    void HandleDeath(Unit unit)
    {
        unit.E_UnitDied -= HandleDeath;
        startSFX?.PlaySound(unit.Place.Position);
        OnMemberDied((EnemyUnit)unit);
    }
}
