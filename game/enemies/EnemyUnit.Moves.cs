// How an enemy goes, jumps and is knocked about.
public partial class EnemyUnit
{
    const float NormalSpeed = 10, MaxSpeed = 100;
    const float TeleportRadius = 5;
    const float KnockTime = 0.2f;

    /// <summary>A jump or a charge carries it.</summary>
    public bool isAirborne;

    public float currentBaseSpeed = NormalSpeed;

    /// <summary>Shots knock it about.</summary>
    public bool useHitEffects = true;

    /// <summary>The sum of all speed changes; the animation follows it too.</summary>
    public float speedMultiplier = 1;

    Tween knock, squeeze;

    public void GoToLocation(Vector3 position, bool agentState)
    {
        SetAgentState(agentState);
        Place.Position = position;
    }

    /// <summary>It lands on the ground, wherever it is thrown.</summary>
    public override void JumpToLocation(Vector3 targetPosition, float jumpPower, int numberOfJumps, float time)
    {
        App.Ground.TryNearest(targetPosition, out var landing);
        Fly(Place.JumpTo(landing, jumpPower, numberOfJumps, time));
    }

    public void ChargeToLocation(Vector3 target, float time)
    {
        App.Ground.TryNearest(target, out var end);
        Fly(Place.MoveTo(end, time));
    }

    public void TeleportToPlayerTarget(float randomRange) => TeleportToPosition(HeroPosition, randomRange);

    public override void TeleportToPosition(Vector3 position, float randomRange)
    {
        if (isTeleporting) return;
        isTeleporting = true;
        data?.teleportPS?.Create(Place.Position);
        SetLocomotion(false);
        Place.Position = NavMeshHelper.GetPositionOnNavMesh(position, TeleportRadius, returnInitialPositionOnFail: false, insideUnitSphere: true);
        OnFinishTeleport();
    }

    public override void OnFinishTeleport()
    {
        data?.teleportSFX?.PlaySound(Place.Position);
        data?.teleportPS?.Create(Place.Position);
        SetLocomotion(true);
        isTeleporting = false;
    }

    public void SetBaseSpeed(float speed)
    {
        currentBaseSpeed = speed;
        SetSpeedMultiplier(speedMultiplier);
    }

    /// <summary>Adds a change of speed, below 0 for a slow. With a duration it is taken back by itself.</summary>
    public override void ChangeSpeedMultiplier(float multiplier, float duration)
    {
        SetSpeedMultiplier(speedMultiplier + multiplier);
        if (duration > 0) this.PerformActionAfterDelay(() => RemoveSpeedMultiplier(multiplier), duration);
    }

    public override void RemoveSpeedMultiplier(float multiplier) => SetSpeedMultiplier(speedMultiplier - multiplier);

    public void StopNavmeshAgent() => Agent?.IsStopped = true;
    public void StartNavmeshAgent() => Agent?.IsStopped = false;
    public void NavmeshAgentSpeed(float speed) => Agent?.Speed = speed;

    protected override void OnContactEnter(Collider other)
    {
        if (useHitEffects && !isAirborne && other.Get<Projectile>() is { } shot) Flinch(shot);
    }

    /// <summary>The model alone is knocked: the unit stays where it stands.</summary>
    void Flinch(Projectile shot)
    {
        if (unitRenderer is null) return;
        var way = HeroManager.localHero.OrNone() is { } hero ? shot.Place.Position - hero.Place.Position : shot.direction;
        if (way.LengthSquared() < 1e-10f) return;
        var model = unitRenderer.Place;
        knock.Stop();
        squeeze.Stop();
        knock = model.PunchPosition(Vector3.Transform(Vector3.Normalize(way) * 0.8f, Quaternion.Inverse(Place.Rotation)), KnockTime, vibrato: 0, elasticity: 0);
        squeeze = model.PunchScale(new(0.2f, -0.4f, 0.2f), KnockTime, vibrato: 0);
    }

    void Fly(Tween flight)
    {
        isAirborne = true;
        SetLocomotion(false);
        flight.Then(() =>
        {
            isAirborne = false;
            SetLocomotion(true);
        });
    }

    /// <summary>Lets it walk by itself, from where it is now, or leaves it to something else.</summary>
    void SetLocomotion(bool state)
    {
        SetAgentState(state);
        locomotion?.locomotionActive = state;
        if (state) locomotion?.ResetAgentNextPosition();
    }

    void SetSpeedMultiplier(float multiplier)
    {
        speedMultiplier = multiplier;
        Anim?.Speed = MathF.Max(0, multiplier);
        Agent?.Speed = Math.Clamp(currentBaseSpeed * multiplier, 0, MaxSpeed);
    }
}
