/*
 * Drives the robot frame by frame from PlaygroundStick.Push and the touches. OnFrame moves it,
 * picks what to face, feeds the animator and then calls Fire if enough time has passed. Fire
 * starts the animation, flash and bolt; what the bolt hits is left to PlaygroundShot.
 */
namespace Corvane;

/// <summary>Walks by the stick, fires while any other finger is held, and turns to what it shoots at.</summary>
sealed class PlaygroundRobot : Component
{
    static readonly Handle velX = "VelX", velZ = "VelZ", holdingFire = "HoldingFire", shooting = "Shooting", muzzle = "Muzzle";
    static readonly Template shot = new("Playground Shot", () => new SceneObject("Shot", new SphereCollider { Radius = 0.4f, IsTrigger = true },
        new Body { IsShot = true, HasGravity = false }, new PlaygroundShot(),
        new Figure(new Model("Bolt") { Shapes.Capsule(0.16f, 1.6f).Turned(90, 0, 0).In(new Surface(Color.White) { Glow = new(0, 2, 2) }) })));

    Figure figure = null!;
    Animator animator = null!;
    CharacterMover mover = null!;
    Vector3 velocity;
    float sinceShot;

    public static PlaygroundRobot Instance { get; private set; } = null!;

    public void Jump() => Place.PunchScale(new Vector3(0.2f, 0.5f, 0.2f), 0.5f);

    protected override void OnCreated()
    {
        Instance = this;
        // The model has to exist first: figure and animator are taken from it, the mover from the
        // robot's own object.
        var model = ShowcaseHero.Template.Create(Object);
        (figure, animator, mover) = (model.Get<Figure>()!, model.Get<Animator>()!, Get<CharacterMover>()!);
    }

    protected override void OnFrame()
    {
        var push = PlaygroundStick.Push;
        var wanted = Turn.Direction(135) * push.X * 30 - Turn.Direction(45) * push.Y * 30;
        // Closes a share of the gap that depends on elapsed time, so the feel hardly changes with
        // frame rate: about 15% in 1/60 second, 63% in 1/10.
        velocity += (wanted - velocity) * (1 - MathF.Exp(-10 * App.Time.Delta));
        // The downward 20 is added only to this move, so it never builds up in velocity.
        mover.Move((velocity - new Vector3(0, 20, 0)) * App.Time.Delta);

        // A pushed stick accounts for one finger, so firing then takes a second; without a push
        // one touch is enough.
        var fires = App.Touches.All.Length > (push == default ? 0 : 1);
        var aim = fires ? App.Scenes.Find("Dummy")!.Place.Position - Place.Position : velocity;
        // Below length 1 the direction means little, so the robot keeps its facing when it has
        // nearly stopped.
        if (aim.Length() > 1) Place.Yaw += Turn.Difference(Place.Yaw, Turn.YawOf(aim)) * (1 - MathF.Exp(-14 * App.Time.Delta));

        // The animator needs the velocity as seen from the robot, which may walk sideways or
        // backwards while it faces the dummy.
        var local = Vector3.Transform(velocity, Quaternion.Inverse(Place.Rotation));
        animator.Set(velX, local.X);
        animator.Set(velZ, local.Z);
        animator.Set(holdingFire, fires);
        // Counts on while not firing, so the first shot after a pause comes at once.
        sinceShot += App.Time.Delta;
        if (fires && sinceShot > 0.2f) Fire();
    }

    void Fire()
    {
        sinceShot = 0;
        animator.Fire(shooting);
        var from = figure.PositionOf(muzzle);
        App.Scenes.Add(new SceneObject("flash", Effects.MuzzleFlash(Color.Hex("#00FFFD")).AndEnd()).At(from));
        var bolt = shot.Create(from, Place.Rotation);
        bolt.Get<Body>()!.Velocity = Place.Forward * 110;
        Get<SoundSource>()?.Play();
    }
}
