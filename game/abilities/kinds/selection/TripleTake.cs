/// <summary>Strikes the enemies under its mark one after the other, each harder than the one before. They stay marked until it is aimed again.</summary>
public sealed class TripleTake : TargetSelectAbility
{
    const float SecondsBetween = 0.2f;

    static readonly Color electric = Color.Hex("#4F8BFF");

    /// <summary>Lightning from straight above.</summary>
    static readonly Template bolt = new("Triple Bolt", () =>
    {
        // IsLocal goes with the Span below, whose ends are given relative to the bolt: from its
        // own origin up to a point 40 above.
        var beam = new Beam { Width = 1.5f, Color = electric.Times(1.2f), Core = Color.White.Times(1.5f), Jitter = 1.6f, IsLocal = true };
        beam.Span(default, new(4, 40, 6), 12);
        return new SceneObject("Bolt", ZoneTemplates.Burst(3.4f, electric, SpriteShape.Spark).AndEnd())
            .With(new SceneObject("Beam", beam, new SelfDestruct { selfdestruct_in = 0.22f }));
    });

    public static readonly Template Template =
        Make("Triple Take", () => new TripleTake { networkSync = false, targetRadius = 9, initialSFX = Sound("ability_aim"),
        animationData = AbilityMoves.Count });

    public Template explosionFX = bolt;
    public SoundData? sfx = Sound("lightning");

    /// <summary>
    /// The units that wear a mark now. Strike adds them and Unmark alone empties the list, so
    /// whatever is marked can be unmarked later.
    /// </summary>
    readonly List<Unit> marked = [];

    protected override void OnPressed()
    {
        // Has to come before the base starts a new aim, so that the marks of the last cast do not
        // mix with the new ones.
        Unmark();
        base.OnPressed();
    }

    protected override void Strike(Vector3 aim, int count)
    {
        var enemies = Array.ConvertAll(inRangeEnemies, EnemyOf);
        // Take counts slots before OfType drops the empty ones: with a Quantity of 3 and nobody in
        // the second slot, two units are marked.
        marked.AddRange(enemies.Take(Quantity).OfType<Unit>());
        foreach (var enemy in marked) Mark(enemy, true);
        StartRoutine(Take(enemies));
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // Without this the marks would stay on when the ability is switched off and no further
        // press comes.
        Unmark();
    }

    void Unmark()
    {
        foreach (var enemy in marked) Mark(enemy, false);
        marked.Clear();
    }

    IEnumerator<Wait> Take(Unit?[] enemies)
    {
        for (var i = 0; i < enemies.Length; i++)
        {
            // Whoever has gone during the waits is passed over, with no bolt and no pause.
            if (enemies[i] is not { IsOn: true } enemy) continue;
            var point = enemy.Place.Position + Vector3.UnitY;
            explosionFX.Create(point);
            sfx?.PlaySound(point);
            Shake(0.2f, 2, 1);
            // The factor follows the slot, not the strikes made so far: slots 0, 1 and 2 take 1, 2
            // and 3 times a roll of their own, and slot 2 keeps its 3 even when slot 1 is empty.
            enemy.TakeDamage(RollHit().Mulitply(i + 1));
            yield return Wait.Seconds(SecondsBetween);
        }
    }
}
