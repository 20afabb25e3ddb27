/*
 * Draws a disc, an inner ring and a sweeping beam around the local hero from three colours, which
 * tweens change and Draw only reads. OnFrame moves the radar to the hero, adds to a timer and
 * starts a ping when that has passed its interval while canPingRadar is set. The flag falls when
 * the local hero targets an enemy and is worked out anew some time after a unit has died. A
 * spawned wave starts the same ping routine after a short delay, without asking for the flag or
 * the timer.
 */
using Corvane.UI;

/// <summary>Lies around the local hero and lights up when there is nobody left to shoot at: arrows then show where the next enemies are.</summary>
public sealed class PlayerRadar : Visual
{
    const float Height = 0.1f, Radius = 11, InnerRadius = 4.5f, BeamWidth = 5;
    const float SecondsToPingWave = 0.6f;

    /// <summary>It sleeps until somebody switches it on.</summary>
    public static readonly Template Template = new("Player Radar", () => new SceneObject("Player Radar", new PlayerRadar()) { IsActive = false });

    public float radarUpdateInterval = 6;

    /// <summary>Seconds for a turn of the line.</summary>
    public float rotationTime = 1.2f;

    public float innerCircleColorTime = 1, innerCircleWaitTime = 1;
    public float radarLineColorTime = 1, radarLineWaitTime = 1.2f, radarColorTime = 1;
    public Color radarColor = Style.Accent.WithAlpha(0.4f), radarColorFaded = Style.Accent.WithAlpha(0);

    /// <summary>Seconds since it last lit up by itself.</summary>
    public float timeSinceLastRadarPing;

    /// <summary>The hero has nobody to shoot at.</summary>
    public bool canPingRadar;

    readonly RibbonPoint[] beam = new RibbonPoint[2];

    Color radar, innerCircle, radarLine;

    public override (Vector3 Centre, float Radius) Reach => (Place.Position, Radius);

    /// <summary>
    /// The timer runs on while canPingRadar is false, so after a long fight the ping can come as
    /// soon as the flag is set.
    /// </summary>
    public bool CanShowRadar() => canPingRadar && timeSinceLastRadarPing > radarUpdateInterval;

    public override void Draw(DrawList list)
    {
        var middle = Place.Position with { Y = Place.Position.Y + Height };
        Add(list, middle, Radius, radar.WithAlpha(radar.A * 0.6f), SpriteShape.Ring);
        Add(list, middle, Radius, radar.WithAlpha(radar.A * 0.3f), SpriteShape.Soft);
        Add(list, middle, InnerRadius, innerCircle, SpriteShape.Ring);
        if (radarLine.A <= 0) return;
        // Only the fraction of the current turn counts: with a rotationTime of 1.2, a time of 3 s
        // is 2.5 turns, which leaves 0.5 and gives 180 degrees.
        var way = Turn.Direction((float)(App.Time.Now / rotationTime % 1 * 360));
        beam[0] = new RibbonPoint(middle, 0, radarLine) { Across = default };
        // The beam is a wedge: it has no width at the middle, and at the rim it is 5 wide and
        // faded to nothing. Across is half that width, at right angles to the beam on the ground.
        beam[1] = new RibbonPoint(middle + way * Radius, BeamWidth, radarLine.WithAlpha(0)) { Across = new Vector3(way.Z, 0, -way.X) * BeamWidth / 2 };
        list.AddRibbon(beam);
    }

    /// <summary>A ping: the radar lights up, and the nearest enemies get as many arrows as there are. Without enemies nothing is seen.</summary>
    public IEnumerator<Wait> DisplayRadarRoutine()
    {
        yield return Wait.NextFrame;
        var enemies = UnitManager.Instance.activeUnits;
        if (enemies.Count == 0) yield break;
        StartRoutine(ShowInnerCircle());
        StartRoutine(ShowRadar());
        foreach (var enemy in ReorderByDistance(enemies.Where(enemy => enemy.Exists() && enemy.isActive)))
            BattleManager.Instance.TryShowRadarTargetPointer(enemy.Place.Position);
    }

    /// <summary>
    /// The spread makes a finished list, so the loop that hands out arrows does not walk the unit
    /// manager's own collection. Nearest come first, and so they get the arrows if there are too
    /// few.
    /// </summary>
    public static List<EnemyUnit> ReorderByDistance(IEnumerable<EnemyUnit> enemies) => [.. enemies.OrderBy(DistanceTo)];

    protected override void OnStart()
    {
        UnitManager.SE_UnitDied += OnUnitDied;
        HeroShooting.SE_EnemyTargeted += OnEnemyTargeted;
        TimedWaveSpawner.OnWaveSpawned += ForcePingRadar;
    }

    protected override void OnDestroyed()
    {
        UnitManager.SE_UnitDied -= OnUnitDied;
        HeroShooting.SE_EnemyTargeted -= OnEnemyTargeted;
        TimedWaveSpawner.OnWaveSpawned -= ForcePingRadar;
    }

    protected override void OnFrame()
    {
        timeSinceLastRadarPing += App.Time.Delta;
        if (HeroManager.localHero.OrNone() is { } hero) Place.Position = hero.Place.Position;
        TryPing();
    }

    static float DistanceTo(EnemyUnit enemy) => Vector3.Distance(enemy.Place.Position, HeroManager.localHero!.Place.Position);

    static void Add(DrawList list, Vector3 middle, float radius, Color color, SpriteShape shape)
    {
        // Sprites take a full size, hence twice the radius. Nearly invisible ones are left out,
        // which is how a faded radar costs no sprites.
        if (color.A > 0.002f) list.Add(new Sprite(middle, new Vector2(2 * radius), color, shape) { Lies = Quaternion.Identity });
    }

    void OnEnemyTargeted(HeroUnit hero, bool isLocalPlayer)
    {
        // Other players' heroes raise this event too, and their targets must not silence the local
        // radar.
        if (isLocalPlayer) canPingRadar = false;
    }

    void OnUnitDied(Unit unit) => StartRoutine(TryPingRadar());

    /// <summary>A wave is worth a look, whatever the hero does.</summary>
    void ForcePingRadar() => this.PerformActionAfterDelay(() => StartRoutine(DisplayRadarRoutine()), SecondsToPingWave);

    IEnumerator<Wait> TryPingRadar()
    {
        if (HeroManager.localHero.OrNone()?.heroShooting is not { } shooting) yield break;
        // EnemyInRange is read only after this wait, so that it need not be the answer from the
        // moment of the death.
        yield return Wait.Seconds(shooting.targetUpdate);
        canPingRadar = !shooting.EnemyInRange;
        TryPing();
    }

    void TryPing()
    {
        if (!CanShowRadar()) return;
        // Reset before the routine starts, or the next frame would pass the check again and start
        // a second ping.
        timeSinceLastRadarPing = 0;
        StartRoutine(DisplayRadarRoutine());
    }

    IEnumerator<Wait> ShowInnerCircle()
    {
        yield return Wait.For(FadeCircle(radarColor));
        yield return Wait.Seconds(innerCircleWaitTime);
        // Nobody waits for this last fade: the routine ends here while the tween runs on.
        FadeCircle(radarColorFaded);
    }

    IEnumerator<Wait> ShowRadar()
    {
        // The line is not waited for, so it brightens together with the disc. With the default
        // times both rise for 1 s, stay for 1.2 s and fade for 1 s, 3.2 s in all, well within the
        // interval of 6.
        FadeLine(radarColor);
        yield return Wait.For(FadeDisc(radarColor));
        yield return Wait.Seconds(radarLineWaitTime);
        FadeLine(radarColorFaded);
        FadeDisc(radarColorFaded);
    }

    Tween FadeCircle(Color color) => this.Glide(color, innerCircleColorTime, radar => radar.innerCircle, (radar, value) => radar.innerCircle = value);
    Tween FadeLine(Color color) => this.Glide(color, radarLineColorTime, radar => radar.radarLine, (radar, value) => radar.radarLine = value);
    Tween FadeDisc(Color color) => this.Glide(color, radarColorTime, radar => radar.radar, (radar, value) => radar.radar = value);
}
