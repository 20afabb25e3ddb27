/*
 * On activation, speeds up each unit then in the pack for 200 seconds and hangs a haste effect on
 * it, which UnitSign destroys when it is disabled.
 */
using Corvane.Units;

namespace Corvane;

/// <summary>All of them are faster.</summary>
public sealed class PackSpeedIncrease : PackAbility
{
    const float Increase = 0.1f, Seconds = 200;

    public Template haste = PackHazards.Haste;

    public override void Activate(EnemyPack pack)
    {
        base.Activate(pack);
        foreach (var member in pack.PackParticipants)
        {
            member.ChangeSpeedMultiplier(Increase, Seconds);
            haste.Create(member.Object);
        }
    }
}
