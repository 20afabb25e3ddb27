/// <summary>For a while the fire button does what it says: flames shoot out of both hands of the hero, over all that it looks at.</summary>
public sealed class FlameThrower : Ability
{
    /// <summary>How far the flames reach, and how far to each side, in degrees.</summary>
    const float Reach = 16, Angle = 26;

    /// <summary>
    /// Also scales each hit, so changing it alters how often flames strike but not the damage over
    /// a second.
    /// </summary>
    const float SecondsBetweenHits = 0.2f;

    static readonly Color fire = Color.Hex("#FF8A2B");

    /// <summary>
    /// The order matters: OnCreated takes child 0 as the left thrower and child 1 as the right.
    /// </summary>
    public static readonly Template Template = new("Flame Thrower", () => new SceneObject("Flame Thrower",
        new FlameThrower { networkSync = false, releaseSFX = Sound("flames"), finishSFX = Sound("shield_down"), animationData = AbilityMoves.Spread })
            .With(Thrower(-1.2f), Thrower(1.2f)));

    /// <summary>Seconds.</summary>
    public float activeTime = 15;

    Particles leftThrower = null!, rightThrower = null!;
    /// <summary>
    /// Reused for each query. It also caps one burst of damage at 64 colliders.
    /// </summary>
    readonly Collider?[] found = new Collider?[64];
    double nextHit, flamesEnd;

    protected override void OnCreated()
    {
        leftThrower = Object.Children[0].Get<Particles>()!;
        rightThrower = Object.Children[1].Get<Particles>()!;
    }

    protected override void Perform(string dataPacket)
    {
        // Removing first keeps a single subscription when the ability is cast again while active;
        // removing a handler that is not there does nothing. Twice subscribed, Fire would run
        // twice a frame.
        ShootButton.shootButtonPressed -= Fire;
        ShootButton.shootButtonPressed += Fire;
        StopRoutines();
        this.PerformActionAfterDelay(End, activeTime);
    }

    /// <summary>Each frame in which the button is held.</summary>
    void Fire()
    {
        // Must come before Burn, which measures its angle from this yaw.
        Place.Rotation = owner.character.CharacterAnimation.Place.Rotation;
        // Pushed ahead in each frame of holding. Once the button is let go nothing renews it, and
        // OnLateFrame stops the flames about 0.1 seconds later.
        flamesEnd = App.Time.Now + 0.1f;
        leftThrower.IsEmitting = rightThrower.IsEmitting = true;
        if (App.Time.Now < nextHit) return;
        nextHit = App.Time.Now + SecondsBetweenHits;
        Burn();
    }

    void Burn()
    {
        foreach (var collider in found.AsSpan(0, App.Physics.Overlap(Place.Position, Reach, found, UnitManager.EnemyMask)))
        {
            var way = collider!.Place.Position - Place.Position;
            // The angle counts to either side, so the cone is 52 degrees wide, and it is measured
            // to the collider's position, not its edge. Each hit deals a fifth of the multiplier,
            // so five hits make one second's worth. IsOn is asked here because an earlier hit in
            // this loop may have switched others off.
            if (collider.IsOn && MathF.Abs(Turn.Difference(Place.Yaw, Turn.YawOf(way))) < Angle)
                collider.Get<Unit>()?.TakeDamage(RollHit(data.damageMultiplier * AttributeDamageMultiplier * SecondsBetweenHits));
        }
    }

    protected override void OnLateFrame()
    {
        if (App.Time.Now > flamesEnd) leftThrower.IsEmitting = rightThrower.IsEmitting = false;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // The event belongs to the class ShootButton and would otherwise go on calling a disabled
        // ability.
        ShootButton.shootButtonPressed -= Fire;
    }

    /// <summary>
    /// Leaves the emitters alone; OnLateFrame turns them off once flamesEnd has passed.
    /// </summary>
    void End()
    {
        ShootButton.shootButtonPressed -= Fire;
        finishSFX?.PlaySound(Place.Position);
    }

    static SceneObject Thrower(float x) => new SceneObject("Flames", new Particles(
        new Emitter { Rate = 90, Life = (0.3f, 0.42f), Direction = new(0, -0.06f, 1), Angle = Angle * 0.6f, Speed = (38, 46), Drag = 0.4f, Size = (1.4f, 2.6f),
            Sizes = [0.3f, 0.9f, 1.5f, 0.5f], Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-200, 200),
            Colors = [Color.Hex("#FFF3C4").Times(1.2f), Color.Hex("#FFB02E").Times(1.1f), fire, Color.Hex("#E0401F").WithAlpha(0.5f)] })
        { PlaysAtOnce = false }).At(new(x, 2.6f, 1.4f));
}
