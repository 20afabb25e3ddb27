using Corvane.Units;

namespace Corvane;

/// <summary>Where one dies a whirlwind rises, and draws in whoever has not got away.</summary>
public sealed class PackTornadoPull : DeathPackAbility
{
    const float Warning = 1.5f, Radius = 17, PullHeight = 5, PullTime = 1;
    const int StunTime = 1;

    public Template tornadoObject = PackHazards.Tornado, warningFX = PackHazards.WideMark;

    /// <summary>Whirlwinds that are still to come. The last one ends the ability of a beaten pack.</summary>
    public int runningRoutines;

    public override void OnWiped(EnemyPack pack, Unit lastUnit) => pack.PackWiped -= OnWiped;

    protected override void OnMemberDied(EnemyUnit member) => StartRoutine(Pull(member.Place.Position));

    IEnumerator<Wait> Pull(Vector3 point)
    {
        runningRoutines++;
        EnemyMark.Show(warningFX, point, Radius, growTime: 0.3f, Warning);
        yield return Wait.Seconds(Warning);
        tornadoObject.Create(point);
        explodeSFX?.PlaySound(point);
        if (PhotonManager.localPlayer.OrNone() is { } player && Vector3.Distance(player.Place.Position, point) < Radius)
            Explosion.ExplosionDamageJumpAndStatus(DamageTarget.PLAYER, point, Radius, new Damage(0, DamageTarget.PLAYER), PullHeight, 1, PullTime,
                UnitStatus.STUNNED, StunTime, 1, 0);
        if (--runningRoutines <= 0 && pack.Wiped) End();
    }
}
