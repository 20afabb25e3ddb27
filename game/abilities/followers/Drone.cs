/// <summary>A gun that flies with the hero of this device. With nothing to shoot at it looks at its hero. It does not outlive its hero.</summary>
public sealed class Drone : ProjectileShooter
{
    /// <summary>How much too low or too high it may fly.</summary>
    const float HeightTolerance = 0.2f;

    public DroneData data = null!;

    /// <summary>Seconds without a target, and after how many a turn would do it good. Whoever wants one asks for it.</summary>
    public float randomPositionTimer, randomPositionTimeout;

    public float randomPositionTimeoutMin = 2, randomPositionTimeoutMax = 5;

    /// <summary>How far a turn leads away, and for how many seconds.</summary>
    public float randomRange = 5, randomFlightDuration = 1;

    Routine? randomMovementRoutine;

    public override float FinalAttacksPerSecond => AttacksPerSecond * (1 + AttributeManager.GetAdditiveAttributeValue<DroneAttackSpeedItemAttribute>(data));
    public override float FinalRange => targetRange * (1 + AttributeManager.GetAdditiveAttributeValue<DroneRangeItemAttribute>(data));

    public void StartRandomMovement()
    {
        randomMovementRoutine?.Stop();
        randomMovementRoutine = StartRoutine(Drift(new Vector3(0, data.flyHeight, 0) + App.Chance.InSphere() * randomRange));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        owner = HeroManager.localHero;
        randomPositionTimeout = App.Chance.Between(randomPositionTimeoutMin, randomPositionTimeoutMax);
    }

    protected override void OnFrame()
    {
        if (!owner.Exists())
        {
            Object.Destroy();
            return;
        }
        base.OnFrame();
        if (IsActive && !owner.IsDead && randomMovementRoutine is not { IsOver: false }) Follow(owner.Place.Position + new Vector3(0, data.flyHeight, 0));
    }

    protected override void OnDestroyed() => DroneManager.ActiveDrones.Remove(this);

    void Follow(Vector3 goal)
    {
        var distance = Vector3.Distance(Place.Position, goal);
        if (distance > data.followRadius || MathF.Abs(Place.Position.Y - goal.Y) > HeightTolerance) Approach(goal, distance * data.baseSpeed);
        if (currentTarget is not null) return;
        gunTransform.LookAt(goal);
        randomPositionTimer += App.Time.Delta;
    }

    IEnumerator<Wait> Drift(Vector3 offset)
    {
        randomPositionTimeout = App.Chance.Between(randomPositionTimeoutMin, randomPositionTimeoutMax);
        for (var time = 0f; time < randomFlightDuration && owner.Exists(); time += App.Time.Delta)
        {
            var goal = owner.Place.Position + offset;
            Approach(goal, data.baseSpeed);
            gunTransform.LookAt(goal);
            yield return Wait.NextFrame;
        }
        randomPositionTimer = 0;
    }

    /// <summary>Goes a part of the way, the greater the quicker it is.</summary>
    void Approach(Vector3 goal, float quickness) => Place.Position = Vector3.Lerp(Place.Position, goal, Math.Clamp(App.Time.Delta * quickness, 0, 1));
}
