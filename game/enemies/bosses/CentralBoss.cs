/// <summary>The base of bosses that go to the middle of their room, and let beams turn about it.</summary>
public abstract class CentralBoss : Boss
{
    public Vector3 centralAttackPosition;

    public BarrageAttack barrageAttack = null!;
    public LaserAttack laserAttack = null!;
    public ProjectileAttack projectileAttack = null!;

    /// <summary>The room that it is in has such a middle.</summary>
    protected virtual bool IsInRun => Game.CurrentGameMode == GameMode.Operation;

    public override void OnSpawn()
    {
        SetAgentState(true);
        if (IsInRun && RiftManager.Instance.OrNone()?.current_room is BossRoom { BossAttackPosition: { } middle }) SetCentre(middle.Position);
        else this.PerformActionAtEndOfFrame(() => SetCentre(Place.Position));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        barrageAttack = Get<BarrageAttack>()!;
        laserAttack = Get<LaserAttack>()!;
        projectileAttack = Get<ProjectileAttack>()!;
    }

    /// <summary>Stands still in the middle, and looks at the hero.</summary>
    protected void GoToCentre()
    {
        GoToLocation(centralAttackPosition, agentState: false);
        FaceHero();
    }

    /// <summary>On its own feet again, wherever an attack has left it.</summary>
    protected void Land() => SetAgentState(true);

    void SetCentre(Vector3 point) => centralAttackPosition = laserAttack.attackPosition = point;
}
