namespace Corvane.Benchmark;

/// <summary>Watches how a run goes for the hero.</summary>
sealed class RunReport
{
    readonly List<RoomRecord> rooms = [];

    /// <summary>
    /// By who dealt them, in percent of the whole health. A star is for packs; "zone" is what burns on the ground, blows up or comes from afar.
    /// </summary>
    readonly Dictionary<string, (float Sum, float Most)> hurts = [];

    string lastHurt = "";
    double seconds, entered;

    public bool HasWon { get; set; }
    public float BossSeconds { get; set; }

    /// <summary>Rooms that took so long that they were ended for it.</summary>
    public int RoomsLeft { get; set; }

    public void Begin() => HeroUnit.E_TakeHealthDamage += Note;

    public void End(double after)
    {
        seconds = after;
        LeaveRoom();
        HeroUnit.E_TakeHealthDamage -= Note;
    }

    public void Enter(Room room)
    {
        LeaveRoom();
        rooms.Add(new RoomRecord(room.GetType().Name, 100, []));
        BossSeconds = 0;
    }

    public void SeeHealth(float part)
    {
        if (rooms.Count > 0 && part * 100 < rooms[^1].Lowest) rooms[^1] = rooms[^1] with { Lowest = (int)(part * 100) };
    }

    public void Fall(int enemies)
    {
        if (rooms.Count == 0) rooms.Add(new RoomRecord("arena", 0, []));
        rooms[^1] = rooms[^1] with { Lowest = 0, Falls = [.. rooms[^1].Falls, $"{lastHurt} and {enemies} more"] };
    }

    /// <summary>Adds what happened to what was known at the start.</summary>
    public RunRecord Complete(RunRecord start) => start with
    {
        HasWon = HasWon, Seconds = (int)seconds, BossSeconds = (int)BossSeconds, RoomsLeft = RoomsLeft, Rooms = rooms,
        Hurts = hurts.ToDictionary(hurt => hurt.Key, hurt => new HurtRecord((int)hurt.Value.Sum, (int)hurt.Value.Most)),
    };

    void LeaveRoom()
    {
        if (rooms.Count > 0) rooms[^1] = rooms[^1] with { Seconds = (int)(Playtime.Played - entered) };
        entered = Playtime.Played;
    }

    void Note(HeroUnit hero, bool isLocal, float taken)
    {
        if (!isLocal || hero.LastHit is not { } hit) return;
        var by = hit.origin is { } from
            ? UnitManager.Instance.activeUnits.OfType<EnemyUnit>().MinBy(enemy => Vector3.Distance(enemy.Place.Position, from))
            : null;
        lastHurt = by is null ? "zone" : by.data!.id + (by.rarity == EnemyRarity.Basic ? "" : "*");
        var (sum, most) = hurts.GetValueOrDefault(lastHurt);
        var part = taken / hero.MaxHealth * 100;
        hurts[lastHurt] = (sum + part, MathF.Max(most, part));
    }
}
