/// <summary>
/// What is seen of a drone or a turret. It turns softly to where the gun points and looks about when that points nowhere, drags behind its flight and leans
/// into it, kicks with each shot, and is glad when its target falls.
/// </summary>
sealed class FollowerBody : Component
{
    const float TurnQuickness = 9;

    /// <summary>It has been put somewhere else, and does not fly there.</summary>
    const float Farthest = 40;

    static readonly Handle velX = "VelX", velZ = "VelZ", shot = "Projectile Attack", joy = "Joy";

    /// <summary>By how many seconds it drags behind; none for what stands.</summary>
    public float drag;

    public SoundData? cheerSFX;

    ProjectileShooter shooter = null!;
    Animator anim = null!;
    Vector3 home, position;
    Quaternion rotation;
    float glance, glanceTime;

    protected override void OnCreated()
    {
        shooter = GetAbove<ProjectileShooter>()!;
        anim = Get<Animator>()!;
        (home, position, rotation) = (Place.LocalPosition, Place.Position, Place.Rotation);
        shooter.E_Fired += () => anim.Fire(shot);
        Unit.SE_UnitDied += Cheer;
    }

    protected override void OnDestroyed() => Unit.SE_UnitDied -= Cheer;

    protected override void OnLateFrame()
    {
        var seconds = App.Time.Delta;
        if (seconds <= 0) return;
        rotation = Quaternion.Slerp(rotation, shooter.gunTransform.Rotation * Turn.Yaw(Glance(seconds)), 1 - MathF.Exp(-TurnQuickness * seconds));
        Place.Rotation = rotation;
        if (drag > 0) Fly(seconds);
    }

    void Fly(float seconds)
    {
        var goal = Object.Parent!.Place.ToWorld(home);
        var way = (goal - position) * (1 - MathF.Exp(-seconds / drag));
        position = Vector3.Distance(goal, position) > Farthest ? goal : position + way;
        Place.Position = position;
        anim.Set(velX, Vector3.Dot(way, Place.Right) / seconds);
        anim.Set(velZ, Vector3.Dot(way, Place.Forward) / seconds);
    }

    /// <summary>Degrees beside where it should look.</summary>
    float Glance(float seconds)
    {
        if (shooter.currentTarget is not null) return 0;
        glanceTime -= seconds;
        if (glanceTime > 0) return glance;
        glanceTime = App.Chance.Between(0.6f, 2.6f);
        return glance = App.Chance.Between(-70, 70);
    }

    void Cheer(Unit unit)
    {
        if (unit.centralBodyTransform != shooter.currentTarget) return;
        anim.Fire(joy);
        cheerSFX?.PlaySound(Place.Position);
    }
}
