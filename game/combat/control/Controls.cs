using System.Diagnostics.CodeAnalysis;

/// <summary>
/// Turns the stick into the local hero's movement: it starts off at once where the stick points, slides a little when the stick is let go, and stays out of the
/// water.
/// </summary>
public sealed class Controls : Component
{
    /// <summary>No finger holds the stick.</summary>
    public const int NoPointer = Touches.None;

    /// <summary>Tuned per frame at this rate: the step of the acceleration, and the speed of a fall.</summary>
    const float NormalFrameRate = 60;

    /// <summary>Above it the hero stands on something, and may step down wherever it likes.</summary>
    const float ShoreHeight = 0.5f;

    const float LevellingSpeed = 5;

    /// <summary>What a step leaves between the hero and the water.</summary>
    const float FootRoom = 1;

    /// <summary>The yaw that the stick's 0 degrees, its right, stands for. The camera looks along 45.</summary>
    const float YawOfRight = 135;

    /// <summary>For scenes that are played: the hero goes closer to the water than by default, so that it gets along narrow ways.</summary>
    public static readonly Template Template = new("Controls", () => new SceneObject("Controls", new Controls { terrainForwardDistanceCheck = 3 }));

    public static Controls instance = null!;
    public static float defaultSpeedMultiplier = 1, defaultShootingSpeedMultiplier = 0.3f, defaultTargetSpeedMultiplier = 0.75f;

    /// <summary>The water, and the ground that may lie over it.</summary>
    public int water_layer_mask = 1 << WorldLayers.Water | 1 << WorldLayers.Terrain;

    /// <summary>Where there is nothing but a surface this far below the hero, or farther, it does not go.</summary>
    public float minTerrainHeight = -1;

    /// <summary>How far ahead the hero looks for water.</summary>
    public float terrainForwardDistanceCheck = 8;

    /// <summary>The finger that steers.</summary>
    public int controlPointerID = NoPointer;

    /// <summary>A finger holds the stick.</summary>
    public bool touchOnThumbstick;

    /// <summary>The stick is being followed.</summary>
    public bool validInput;

    /// <summary>Pixels where the finger that steers went down, where it is, and where the one before it was lifted; and the way that this one went.</summary>
    public Vector2 startPos, currentPos, endPos, shotDir;

    /// <summary>That way, 1 long.</summary>
    public Vector3 shotDirN;

    /// <summary>Forward, in a second. Whoever wants the hero to stand still sets it to 0.</summary>
    public float speed;

    /// <summary>Of the last move, in a second.</summary>
    public Vector3 moveDirection;

    /// <summary>Where the stick is pushed, as far as it is; nothing while it is free.</summary>
    public Vector3 currentDir;

    /// <summary>The way of the stick in degrees: now, in the last frame, and what lies between.</summary>
    public float angle, previousAngle, changeInAngle;

    readonly Hit[] waterHits = new Hit[12];

    /// <summary>What the gun makes of the speed. A slide goes on as it began, also when the trigger is let go together with the stick.</summary>
    float pace = 1;

    /// <summary>A finger takes the stick, and lets it go.</summary>
    public event Action? on_press, on_release;

    public event Action? enter_slomo, end_slomo;

    /// <summary>A finger steers, whether or not the hero can go.</summary>
    public bool held_down => controlPointerID != NoPointer;

    /// <summary>What slows the hero down: it shoots.</summary>
    public float SpeedMultiplier { get; set; } = 1;

    public MovementData CurrentMovementData { get; private set; } = null!;

    /// <summary>Added to the speed in each frame.</summary>
    public float AccelerationPerSecond => HeroManager.localHero!.MovementSpeed / HeroManager.localHero.Acceleration;

    public float DecelerationPerSecond => -HeroManager.localHero!.MovementSpeed / HeroManager.localHero.Deceleration;

    /// <summary>
    /// Some walkable point near another, at least so far from the edge of the ground. Where there is none it does with half of that, and so on, so that what
    /// comes out of one chest never lies in one place.
    /// </summary>
    public static Vector3 GetBestPositionFromEdge(Vector3 startPosition, float minimumDistanceFromEdge)
    {
        const float Reach = 10, LeastRoom = 1;
        const int MostTries = 50;
        // A rider may be far out over the water.
        if (!App.Ground.TryNearest(startPosition, out var ground)) return startPosition;
        for (var room = minimumDistanceFromEdge; room > LeastRoom; room /= 2)
            for (var tries = 0; tries < MostTries; tries++)
            {
                var point = App.Ground.RandomPoint(ground, Reach);
                if (App.Ground.RoomAround(point) > room) return point;
            }
        return ground;
    }

    public void StartSlowMo()
    {
        enter_slomo.Raise();
        TimeScaler.SetTimeScale(0.3f);
    }

    public void EndSlowMo()
    {
        BreakSlowMo();
        end_slomo.Raise();
    }

    public void BreakSlowMo() => TimeScaler.ResetTime();

    /// <summary>Turns the hero to where the stick points, and tells whether it may go on there. It may not where the ground ends in water.</summary>
    /// <param name="step">How far it goes at once, where that is not its speed's doing.</param>
    public bool CheckTerrain(Place ccTransform, float step = 0)
    {
        if (ccTransform.Position.Y > ShoreHeight) return true;
        if (ThumbstickUI.Instance.OrNone() is { NormalizedVector: var way } && way != default) ccTransform.Rotation = Turn.Yaw(YawOfRight - AngleOf(way));
        return IsLandAhead(ccTransform, step);
    }

    /// <summary>
    /// A frame of a keyboard and a mouse, in place of the component's own: once the stick was touched, the hero runs as long as any key or the mouse is held.
    /// </summary>
    public void PCControls()
    {
        if (!CanSteer(out var hero, out var player)) return;
        if (touchOnThumbstick || validInput) Follow(App.Touches.Keys.Cursor);
        touchOnThumbstick = false;
        if (validInput && !App.Touches.Keys.IsAnyHeld) LetGo();
        Move(hero, player);
    }

    protected override void OnCreated() => instance = this;

    protected override void OnFrame()
    {
        if (!CanSteer(out var hero, out var player)) return;
        if (touchOnThumbstick) Follow(App.Touches.Find(controlPointerID).Position);
        else if (validInput) LetGo();
        Move(hero, player);
    }

    /// <summary>Held by an action, the hero begins anew from a stand.</summary>
    protected override void OnDisabled() => speed = 0;

    static bool CanSteer([NotNullWhen(true)] out HeroUnit? hero, [NotNullWhen(true)] out Place? player)
    {
        (hero, player) = (HeroManager.localHero.OrNone(), PhotonManager.localPlayer.OrNone()?.Place);
        return hero is { CanMove: true } && player is not null && ThumbstickUI.Instance.Exists();
    }

    void Follow(Vector2 finger)
    {
        currentPos = finger;
        if (validInput) return;
        (validInput, startPos) = (true, finger);
        on_press.Raise();
    }

    void LetGo()
    {
        (validInput, endPos, shotDir) = (false, currentPos, currentPos - startPos);
        shotDirN = shotDir.Length() < 1e-5f ? default : new Vector3(Vector2.Normalize(shotDir), 0);
        on_release.Raise();
    }

    void Move(HeroUnit hero, Place player)
    {
        CurrentMovementData = hero.CurrentMovementData;
        if (hero.super.IsActive) Level(hero.super.Place);
        currentDir = validInput ? new Vector3(ThumbstickUI.Instance.NormalizedVector * ThumbstickUI.Instance.CurrentMagPercentage, 0) : default;
        if (validInput && FindWay(hero, player) is > 0 and var share) Run(hero, player, share);
        else Decelerate(player);
        Go(hero, player.Forward);
        if (hero.super.IsActive) player.Position = player.Position with { Y = 0 };
        else if (player.Position.Y < minTerrainHeight && App.Ground.TryNearest(player.Position with { Y = 0 }, out var land)) hero.InstantTeleport(land);
    }

    /// <summary>Turns the hero to where it may run, and gives back the share of its speed that it has there: 0 when there is no way.</summary>
    float FindWay(HeroUnit hero, Place player)
    {
        if (hero.super.IsActive) return 1;
        if (!ThumbstickUI.Instance.ExceededDeadZone || hero.isRolling) return 0;
        return CheckTerrain(player) ? 1 : FollowShore(player);
    }

    /// <summary>Who runs at the water at an angle gets along it; who runs straight at it stops.</summary>
    float FollowShore(Place player)
    {
        const int Step = 15;
        var wanted = player.Yaw;
        for (var turn = Step; turn < 90; turn += Step)
        {
            player.Yaw = wanted - turn;
            var isLeftFree = IsLandAhead(player);
            player.Yaw = wanted + turn;
            var isRightFree = IsLandAhead(player);
            if (isLeftFree && isRightFree) break;
            if (!isLeftFree && !isRightFree) continue;
            if (isLeftFree) player.Yaw = wanted - turn;
            return MathF.Cos(turn * MathF.PI / 180);
        }
        player.Yaw = wanted;
        return 0;
    }

    bool IsLandAhead(Place from, float step = 0)
    {
        // In a long frame the hero goes farther than it looks.
        var distance = MathF.Max(terrainForwardDistanceCheck, MathF.Max(step + FootRoom, 2 * speed * App.Time.Delta));
        var found = App.Physics.Ray(from.Position + from.Forward * distance + 2 * Vector3.UnitY, -Vector3.UnitY, waterHits, 100, water_layer_mask);
        return found != 1 || waterHits[0].Point.Y - from.Position.Y > minTerrainHeight;
    }

    void Decelerate(Place player)
    {
        speed = MathF.Max(0, speed + DecelerationPerSecond * App.Time.Delta);
        if (speed > 0 && player.Position.Y <= ShoreHeight && !IsLandAhead(player)) speed = 0;
        pace = MathF.Min(pace, SpeedMultiplier);
    }

    void Run(HeroUnit hero, Place player, float share)
    {
        pace = SpeedMultiplier * share;
        speed = MathF.Min(speed + AccelerationPerSecond * NormalFrameRate * App.Time.Delta, hero.MovementSpeed);
        previousAngle = angle;
        angle = AngleOf(ThumbstickUI.Instance.NormalizedVector);
        changeInAngle = Turn.Difference(previousAngle, angle);
        // On the ground the search for the way has turned the hero already.
        if (hero.super.IsActive || player.Position.Y > ShoreHeight)
            player.Rotation = Quaternion.Slerp(player.Rotation, Turn.Yaw(YawOfRight - angle),
                MathF.Min(1, App.Time.Delta * CurrentMovementData.RotationSmoothing));
        if (hero.super.IsActive) Bank(hero.super.Place);
    }

    void Go(HeroUnit hero, Vector3 forward)
    {
        moveDirection = forward * speed * pace * ThumbstickUI.Instance.CurrentMagPercentage;
        if (!hero.super.IsActive) moveDirection.Y -= CurrentMovementData.Gravity / NormalFrameRate;
        hero.cc.Move(moveDirection * App.Time.Delta);
    }

    /// <summary>Leans the vehicle into the turn.</summary>
    void Bank(Place vehicle)
    {
        var lean = Math.Clamp(changeInAngle * CurrentMovementData.rollFactor, CurrentMovementData.minRoll, CurrentMovementData.maxRoll);
        vehicle.LocalRotation *= Turn.Euler(0, 0, lean);
    }

    static void Level(Place vehicle) =>
        vehicle.LocalRotation = Quaternion.Slerp(vehicle.LocalRotation, Quaternion.Identity, MathF.Min(1, App.Time.Delta * LevellingSpeed));

    static float AngleOf(Vector2 way) => MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
}
