/// <summary>
/// A hero's companion in the world. It strolls about its player and keeps up with it, except while it carries out an ability; after that it follows again,
/// however that ended.
/// </summary>
public class Pet : Unit
{
    const float NearestStroll = 5, FarthestStroll = 9;

    /// <summary>Degrees to each side, so that it does not walk through its player.</summary>
    const float WidestStroll = 80;
    const float SlowestWalk = 5, FastestRun = 42;
    const float TeleportRadius = 5;

    /// <summary>What a pet does for as long as it carries something out.</summary>
    static readonly Handle[] acts = ["Defend", "Cast Spell", "Projectile Attack"];

    public string ID = "";

    /// <summary>Whose pet it is, and what it walks after.</summary>
    public Place? playerFollowTarget, CurrentFollowTarget;

    /// <summary>Farther away from its player it jumps back to it.</summary>
    public float teleportDistance = 100;

    public LocomotionSimpleAgent locomotion = null!;

    /// <summary>From its player.</summary>
    public float DistanceToTarget;

    public PhotonPlayerManager owner = null!;

    /// <summary>Not while it carries out an ability.</summary>
    public bool isFollowing = true;

    Routine? task;
    Vector3 stroll;
    float strollTime;

    /// <summary>The one of this device's player, if it has any.</summary>
    public static Pet? OfLocalPlayer => PhotonManager.localPlayerManager.OrNone()?.PlayerPetManager.GetCurrentPet(out _);

    public void SetPlayerTaget(PhotonPlayerManager player) => (owner, playerFollowTarget, CurrentFollowTarget) = (player, player.Place, player.Place);

    /// <summary>Gives it something to do, in place of what it did before.</summary>
    public void CarryOut(Func<Pet, IEnumerator<Wait>> work, bool staysWithHero = false)
    {
        task?.Stop();
        Rest();
        if (!staysWithHero) SetFollowing(false);
        task = StartRoutine(CarryOut(work(this)));
    }

    public override void TeleportToPosition(Vector3 position, float randomRange)
    {
        SetLocomotion(false);
        Place.Position = NavMeshHelper.GetPositionOnNavMesh(position, TeleportRadius, returnInitialPositionOnFail: false, insideUnitSphere: true);
        OnFinishTeleport();
    }

    public override void OnFinishTeleport() => SetLocomotion(true);

    protected override void OnCreated()
    {
        base.OnCreated();
        locomotion = GetBelow<LocomotionSimpleAgent>()!;
        Anim = GetBelow<Animator>();
    }

    protected override void OnFrame()
    {
        if (playerFollowTarget.OrNone() is not { } player) return;
        DistanceToTarget = Vector3.Distance(Place.Position, player.Position);
        if (!isFollowing) return;
        if (DistanceToTarget > teleportDistance) TeleportToPosition(player.Position, TeleportRadius);
        else Follow(CurrentFollowTarget.OrNone() ?? player);
    }

    IEnumerator<Wait> CarryOut(IEnumerator<Wait> work)
    {
        yield return Wait.For(StartRoutine(work));
        Rest();
    }

    void Rest()
    {
        foreach (var act in acts) Anim!.Set(act, false);
        SetFollowing(true);
    }

    void SetFollowing(bool state)
    {
        if (isFollowing == state) return;
        isFollowing = state;
        SetLocomotion(state);
    }

    /// <summary>It has a mind of its own about where to stand, and changes it now and then.</summary>
    void Follow(Place target)
    {
        strollTime -= App.Time.Delta;
        if (strollTime <= 0)
        {
            strollTime = App.Chance.Between(1.5f, 5);
            stroll = Turn.Direction(Turn.YawOf(Place.Position - target.Position) + App.Chance.Between(-WidestStroll, WidestStroll))
                * App.Chance.Between(NearestStroll, FarthestStroll);
        }
        Agent!.Speed = Math.Clamp((DistanceToTarget - FarthestStroll) * 3, SlowestWalk, FastestRun);
        Agent.GoTo(target.Position + stroll);
    }

    void SetLocomotion(bool state)
    {
        SetAgentState(state);
        locomotion.locomotionActive = state;
        if (state) locomotion.ResetAgentNextPosition();
    }
}
