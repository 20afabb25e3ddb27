/// <summary>
/// Stands across the way into a boss's arena. The first step over it holds the hero: the ground trembles, something breaks out of the depth, and the boss is
/// introduced.
/// </summary>
public sealed class BossEntryRoutine : Component
{
    const float TeleportTime = 0.2f;

    public CameraRig vCam = null!;
    public CameraShake shake = null!;
    public BossRoom bossRoom = null!;
    public SceneObject waterPS = null!;
    public SoundData? waterSFX;
    public Place teleportTransform = null!;

    /// <summary>
    /// Set from the start of the introduction until FinishAction clears it. While it has a value,
    /// further contacts start nothing, and only then does FinishAction free a hero and call the
    /// boss.
    /// </summary>
    HeroUnit? held;

    /// <summary>
    /// BossRoom sets this object at z -26, so the trigger's centre lies at z 10 of the room and
    /// reaches from -41 to 61. The view and the geyser hang on the middle instead, where the boss's
    /// spawner is, and do not move with the trigger.
    /// </summary>
    internal static SceneObject Build(BossRoom room, Surroundings around, SceneObject middle)
    {
        // As wide as the arena: an ability may take the hero far past the way in.
        const float Radius = 51, Middle = 36;
        var camera = new CameraRig { IsEnabled = false, Priority = 10, Distance = 74, Pitch = 30, Yaw = OperationRooms.Yaw, Lag = 0 };
        var (view, stand) = (new SceneObject("View", camera, new CameraShake { VirtualCamera = camera }), new SceneObject("Stand").At(new(0, 0, 10)));
        var entry = new BossEntryRoutine { vCam = camera, shake = view.Get<CameraShake>()!, bossRoom = room, teleportTransform = stand.Place,
            waterSFX = App.Definitions.Find<SoundData>("boss_rises"), waterPS = AreaLooks.Hidden("Geyser", Geyser(around.Depth)) };
        middle.With(view, entry.waterPS);
        return new SceneObject("Boss Entry", new SphereCollider { Radius = Radius, Centre = new(0, 0, Middle), IsTrigger = true }, entry)
            { Layer = WorldLayers.Thresholds }.With(stand);
    }

    /// <summary>Ends it where it stands, and lets the hero go.</summary>
    public void Cancel()
    {
        // Stopped first, or the introduction would go on to open the boss screen and move a hero
        // who is already free.
        StopRoutines();
        FinishAction();
    }

    /// <summary>The hero may fight now.</summary>
    public void FinishAction()
    {
        vCam.IsEnabled = false;
        // Without a held hero only the camera is switched off, so a second call, or a Cancel
        // before anyone came in, does not call the boss.
        if (held is null) return;
        if (!held.IsGone) held.restrictMovement = false;
        held = null;
        if (!bossRoom.IsGone && Game.CurrentGameMode == GameMode.Operation) bossRoom.PostBossScreen();
    }

    protected override void OnContactEnter(Collider other)
    {
        if (held is not null || !other.IsLocalHero()) return;
        // Nothing here switches it on again, so the introduction plays once for each room.
        Get<Collider>()!.IsEnabled = false;
        StartRoutine(Introduce(HeroManager.localHero!));
    }

    protected override void OnDestroyed()
    {
        // The restriction lies on the hero, who may outlive this room, so it is lifted here too.
        // The boss is not called.
        if (held.OrNone() is { } hero) hero.restrictMovement = false;
    }

    /// <summary>
    /// The ground shakes after 1 second, the geyser breaks out after 3, the boss screen comes after
    /// 4 and the hero is moved after 6. The routine does not free the hero itself: that is left to
    /// FinishAction, which the boss screen gets as its callback.
    /// </summary>
    IEnumerator<Wait> Introduce(HeroUnit hero)
    {
        held = hero;
        vCam.IsEnabled = hero.restrictMovement = true;
        yield return Wait.Seconds(1);
        shake.ShakeCamera(2, 1, 1);
        yield return Wait.Seconds(2);
        waterPS.IsActive = true;
        waterSFX?.PlaySound();
        shake.ShakeCamera(0.5f, 3, 3);
        yield return Wait.Seconds(1);
        BossScreen.Instance.Setup(bossRoom.GetBossData(), FinishAction);
        yield return Wait.Seconds(2);
        // Only x and z come from the stand, and the hero's own height is kept. The stand lies at z
        // -16 of the room, 24 before the middle, so a hero who ran past the boss is brought back
        // in front of it.
        hero.Teleport(teleportTransform.Position with { Y = hero.cc.Place.Position.Y }, TeleportTime, reviveOnFinish: false);
        hero.Rotate(vCam.Place);
    }

    /// <summary>The depth below the room breaks through its ground.</summary>
    static Particles Geyser(Surface depth)
    {
        // Taken from the surroundings, so the same emitters serve for water and for lava.
        var color = Color.Lerp(depth.Accent, Color.White, 0.25f);
        return new Particles(
            new Emitter { Burst = 1, Life = 1.6f, Size = 16, Sizes = [0.2f, 1, 0.8f, 0], Height = 60,
                Colors = [Color.White.WithAlpha(0.8f), color.WithAlpha(0.7f), color.WithAlpha(0)], IsLight = true },
            new Emitter { Burst = 3, Rate = 3, Length = 0.9f, Life = 1, Middle = new(0, 0.2f, 0), Size = 64, Sizes = [0.1f, 0.7f, 0.92f, 1],
                Shape = SpriteShape.Ring, IsFlat = true, Colors = [Color.White.Times(1.2f), color.Times(1.2f), color.WithAlpha(0)] },
            new Emitter { Burst = 50, Rate = 90, Length = 1, Life = (0.9f, 1.8f), From = EmitFrom.Disc, Radius = 6, Angle = 16, Speed = (30, 70), Drag = 0.8f,
                Gravity = 60, Size = (1.4f, 4.4f), Sizes = [0.5f, 1, 0.6f, 0], Shape = SpriteShape.Disc, Colors = [Color.White, color, color.WithAlpha(0.3f)] },
            new Emitter { Burst = 24, Life = (1, 2), From = EmitFrom.Rim, Radius = 8, IsOutward = true, Speed = (10, 28), Drag = 2.4f, Gravity = -4,
                Size = (3, 7), Sizes = [0.3f, 1, 0.8f, 0], Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-50, 50),
                Colors = [Color.Lerp(color, Color.White, 0.5f).WithAlpha(0.7f), color.WithAlpha(0)] });
    }
}
