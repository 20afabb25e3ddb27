/// <summary>
/// An attack in the behaviour graph of an enemy. The species says what is done, and how many seconds that takes until the blow falls or the throw is over;
/// when it begins, how it warns and how long the enemy rests, stands under its name in the species' definition file.
/// </summary>
public sealed class EnemyAttack(string name, Action strike, float seconds = 0) : GraphTask
{
    /// <summary>It begins a little within its reach, so that one has to leave and not only to lean back.</summary>
    const float FirstPart = 0.85f;

    /// <summary>Degrees off the hero at which it may begin.</summary>
    const float Aim = 20;

    /// <summary>The hero is hit as soon as its side is.</summary>
    const float HeroRadius = 1;

    /// <summary>The flag of the animator while an attack is to be seen coming.</summary>
    internal static readonly Handle WindUp = "Wind Up";

    AttackData? data;
    Marker? mark;
    Routine? course;
    double readyAt;
    int life;

    public string Name => name;

    public AttackData Data => data ??= Unit.data!.attacks.GetValueOrDefault(name) ?? throw new ContentException([$"{Unit.data}: attacks: expected \"{name}\""]);

    /// <summary>The trigger of the movement that is seen with the blow, unless the species plays it itself.</summary>
    public Handle Move { get; init; }

    /// <summary>What is done with the first sign.</summary>
    public Action? Before { get; init; }

    /// <summary>What is put right afterwards, however the attack has ended.</summary>
    public Action? After { get; init; }

    /// <summary>A shot or a throw: it begins only where the hero could shoot back. So do all attacks of those who fight hand to hand.</summary>
    public bool WantsFreeLine { get; init; }

    public bool CanBegin
    {
        get
        {
            var isPausing = App.Time.Now < readyAt && Unit.Object.Life == life;
            if (isPausing || Unit.isWaiting || Unit.isAirborne || Unit.currentHPPercentage > Data.below) return false;
            var distance = Unit.HeroDistance;
            return distance >= Data.from && distance <= Reach * FirstPart && (Data.angle >= 360 || AngleToHero < Aim)
                && (!WantsFreeLine && !Unit.TakesTurns || Unit.HasFreeLine);
        }
    }

    /// <summary>Whether the hero stands where the blow falls. Without a mark on the ground that is everywhere.</summary>
    public bool ReachesHero
    {
        get
        {
            if (!Data.IsMarked) return true;
            var distance = Unit.HeroDistance;
            if (distance > Reach + HeroRadius) return false;
            var (aside, ahead) = MathF.SinCos(AngleToHero * MathF.PI / 180);
            if (Data.width > 0) return ahead >= 0 && distance * aside <= Data.width * Scale / 2 + HeroRadius;
            return AngleToHero <= Data.angle / 2 + MathF.Atan2(HeroRadius, distance) * 180 / MathF.PI;
        }
    }

    EnemyUnit Unit => field ??= Graph.Get<EnemyUnit>()!;

    /// <summary>Leaders are larger, and reach farther.</summary>
    float Scale => Unit.Place.LocalScale.X;

    float Reach => Data.reach * Scale;

    /// <summary>Whoever stands within the enemy, because it has landed there, stands before it.</summary>
    float AngleToHero
    {
        get
        {
            if (HeroManager.localHero.OrNone() is not { } hero) return 180;
            if (Unit.HeroDistance < Unit.Agent!.Radius * Scale) return 0;
            return MathF.Abs(Turn.Difference(Unit.Place.Yaw, Turn.YawOf(hero.Place.Position - Unit.Place.Position)));
        }
    }

    /// <summary>Names what it asks for and the species does not have, before a player meets it.</summary>
    internal void Check()
    {
        _ = Data;
        if (Move == default || Unit.Anim is not { } anim || anim.States.Any(state => state.Name == Move)) return;
        throw new ArgumentException(
            $"{Unit.data}: attack \"{name}\": there is no movement \"{Move}\" among {string.Join(", ", anim.States.Select(state => state.Name))}");
    }

    protected override void OnStart()
    {
        Unit.Begin(this);
        Before?.Invoke();
        course = Graph.StartRoutine(Run());
    }

    protected override void OnFrame()
    {
        if (course!.IsOver) End(hasSucceeded: true);
    }

    /// <summary>Whoever is stunned has missed its chance.</summary>
    protected override void OnPause() => End(hasSucceeded: false);

    protected override void OnStop()
    {
        course!.Stop();
        Unit.BreakOff();
        Unit.Anim?.Set(WindUp, false);
        mark?.Object.IsActive = false;
        (readyAt, life) = (App.Time.Now + Data.pause, Unit.Object.Life);
        After?.Invoke();
    }

    IEnumerator<Wait> Run()
    {
        Data.warningSFX?.PlaySound(Unit.Place.Position);
        // From the first sign on, a blow keeps its direction.
        Unit.locomotion?.lookTarget = Data.IsMarked ? null : HeroManager.localHero?.Place;
        if (Data.IsMarked) Mark();
        if (Data.windUp > 0)
        {
            Unit.Anim?.Set(WindUp, true);
            yield return Wait.Seconds(Data.windUp);
            Unit.Anim?.Set(WindUp, false);
        }
        if (Move != default) Unit.Anim?.Fire(Move);
        strike();
        if (seconds > 0) yield return Wait.Seconds(seconds);
    }

    /// <summary>Shows where it will hurt.</summary>
    void Mark()
    {
        mark ??= Unit.GetBelow<Marker>(withInactive: true);
        if (mark is null) return;
        mark.Shape = Data.width > 0 ? MarkerShape.Line : Data.angle < 360 ? MarkerShape.Sector : MarkerShape.Disc;
        (mark.Radius, mark.Angle, mark.Width) = (Data.reach, Data.angle, Data.width);
        mark.Object.IsActive = true;
        mark.FillUp(Data.windUp + seconds);
    }
}
