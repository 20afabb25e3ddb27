using static Corvane.Benchmark.Hands;
using static Corvane.Benchmark.Playtime;

namespace Corvane.Benchmark;

/// <summary>
/// A modest player in one operation, from its first room until it is over, or in the arena for as long as it lasts. It holds the trigger, steps aside now and
/// then, picks cards by chance, collects what lies about and takes the one revive. If it dodges, it also leaves the marks on the ground, and runs from crowds,
/// and for what heals.
/// </summary>
sealed class Fighter(Random dice, bool dodges)
{
    const float SecondsToThink = 0.2f;

    /// <summary>Whoever is still in a room then has lost its way, not the fight.</summary>
    const float LongestRoom = 420;

    const float LongestRun = 2400;

    /// <summary>Then a room that plays itself has brought in all that lies about.</summary>
    const float SecondsToCollect = 12;

    /// <summary>Nobody keeps the finger on the trigger for longer while nothing is hit.</summary>
    const float Patience = 2.5f;

    /// <summary>Nearer than this one backs away.</summary>
    const float Close = 14;

    /// <summary>Of a zone that has to be held. It is a little larger.</summary>
    const float MiddleOfZone = 7;

    /// <summary>So far out of a mark one is safe.</summary>
    const float Elbows = 1.5f;

    /// <summary>Of the marks that warn; others invite.</summary>
    static readonly Color danger = new Marker().Color;

    readonly RunReport report = new();
    Room? room;
    HeroUnit? dressed;
    Unit? target;
    Vector3 flight;
    double inRoom, sinceThought, stepsAsideUntil, fleesUntil, restsUntil, lastHit;
    float targetHealth;
    int side = 1;
    bool isStill, isDown, hasLooted;

    /// <summary>Its rooms play themselves: it fought its way through here before.</summary>
    public bool KnowsTheWay { get; init; }

    /// <summary>A hero that comes back from a lost connection is a new one, without it.</summary>
    public Outfit? Outfit { get; init; }

    static HeroUnit? Hero => HeroManager.localHero.OrNone();
    static IEnumerable<Unit> Enemies => UnitManager.Instance.activeUnits;

    public RunReport Fight()
    {
        var (start, mode) = (Played, Game.CurrentGameMode);
        report.Begin();
        while (Game.CurrentGameMode == mode && Played - start < LongestRun)
        {
            Frame();
            LookAround();
            if (Hero is not null) KeepToWay();
            if (Played - sinceThought < SecondsToThink) continue;
            sinceThought = Played;
            Stand();
            if (!ViewManager.IS_IN_TRANSITION) Act();
        }
        App.Touches.Keys.Lift(Key.Space);
        if (Game.CurrentGameMode == mode)
        {
            Log.Error($"It did not find out of {room}: {OpenView}, at {Here}, {Enemies.Count()} enemies, going to {FindGoal(room)}");
            RiftManager.Instance.ExitRift();
        }
        report.End(Played - start);
        Until(() => RiftManager.Instance.current_floor is null, 60);
        SetTutorial(false);
        return report;
    }

    void LookAround()
    {
        var now = RiftManager.Instance.current_room.OrNone();
        if (now is not null && now != room)
        {
            (room, inRoom, hasLooted) = (now, Played, KnowsTheWay);
            report.Enter(now);
            if (KnowsTheWay) now.PerformActionAfterDelay(now.SimulateRoom, 3);
        }
        if (room is FinalRoom { IsInitialized: true, GridPosition.completed: false } && Enemies.Any()) report.BossSeconds += App.Time.Delta;
        if (Hero is { IsDead: false } fresh && fresh != dressed) Outfit?.PutOn(dressed = fresh);
        if (Hero is { IsDead: false, MaxHealth: > 0 } hero) report.SeeHealth(hero.CurrentHealth / hero.MaxHealth);
        if (report.HasWon || room is not FinalRoom { GridPosition.completed: true }) return;
        report.HasWon = true;
        // The tour that follows the first operation would lead it away.
        SetTutorial(true);
    }

    static void SetTutorial(bool isOn)
    {
        if (OnboardingManager.Instance.OrNone() is not { } guide) return;
        (guide.CompletedOperation1ThisSession, guide.isTutorialSession) = (false, isOn);
    }

    void Act()
    {
        if (IsSpokenTo) Press(Key.E);
        else switch (OpenView)
        {
            case viewName.riftView or viewName.arenaView when Hero is { IsDead: false } hero: Fight(hero); break;
            case viewName.riftView or viewName.arenaView or viewName.bossEntryView: break;
            case viewName.riftMapView: ChooseWay(dice); break;
            case viewName.buffSelectView: Press(Key.Digit1 + dice.Next(3)); break;
            case viewName.riftShopView: Press(dice.Next(4) == 0 ? Key.Escape : Key.Digit1 + dice.Next(3)); break;
            case viewName.loadingView: Press(Key.Space); break;
            case viewName.deathOptionsView: Fall(); break;
            case viewName.riftCompletedView or viewName.arenaCompletedView: TapOn("Continue"); break;
            default: Press(Key.Escape); break;
        }
    }

    void Fall()
    {
        if (!isDown) report.Fall(Enemies.Count());
        isDown = true;
        if (room is not null && RiftManager.Instance.PaidSecondChance)
        {
            // At once, without the trailer that pays for it.
            RewardedAdsButton.Revive();
            Wait(1);
        }
        else TapOn("Checkpoint");
    }

    void Fight(HeroUnit hero)
    {
        isDown = false;
        // Where it was put by a room that played itself there may be no way from.
        if (KnowsTheWay && room is not FinalRoom && room is { GridPosition.completed: true } && Played - inRoom > SecondsToCollect) Press(Key.M);
        if (room is not null && Played - inRoom > LongestRoom) GiveUp(room);
        var nearest = Enemies.MinBy(DistanceTo);
        var (distance, range) = (nearest is null ? float.MaxValue : DistanceTo(nearest), hero.heroShooting.Range);
        if (room is { GridPosition.completed: true } && !hasLooted && distance > 60) Loot();

        if (distance < range * 1.1f || room is DestroyTargetsRoom) HoldTrigger();
        else App.Touches.Keys.Lift(Key.Space);
        if (distance < range && dice.Next(6) == 0) Press(Key.Digit1 + dice.Next(4));
        if ((distance < range || room is DestroyTargetsRoom) && hero.super is { IsActive: false } && dice.Next(20) == 0) Press(Key.Q);
        if (distance < 9 && dice.Next(12) == 0) Press(Key.Shift);

        if (dodges && LeaveMark()) return;
        var goal = FindGoal(room);
        var isThere = goal is { } place && Vector3.Distance(place, Here) < 8;
        if (ActionManager.CurrentItem is not null && (room is not FinalRoom || nearest is null) && (room is not ShopRoom || isThere)) Press(Key.E);
        if (goal is { } way && (distance > range || room is DestroyTargetsRoom || (room is AreaRoom && Vector3.Distance(way, Here) > MiddleOfZone)))
            Walk(way, dice);
        else if (nearest is null)
        {
            if (room is { GridPosition.completed: true }) Press(Key.M);
        }
        else if (distance > range * 0.8f) Walk(nearest.Place.Position, dice);
        else if (!dodges || !Dodge(hero, distance)) Skirmish(nearest, distance);
    }

    static void HoldTrigger()
    {
        // A screen that was open has taken the touch.
        if (!ShootButton.isHeldDown) App.Touches.Keys.Lift(Key.Space);
        App.Touches.Keys.Press(Key.Space);
    }

    void GiveUp(Room room)
    {
        report.RoomsLeft++;
        inRoom = Played;
        EndRoom(room);
    }

    /// <summary>Steps aside now and then, stands still for a third of the time, and backs away from what is close.</summary>
    void Skirmish(Unit enemy, float distance)
    {
        var health = enemy.currentHPPercentage;
        if (enemy != target || MathF.Abs(health - targetHealth) > 0.001f) (target, targetHealth, lastHit) = (enemy, health, Played);
        if (Played - lastHit > Patience && distance > 8)
        {
            // Something stands between.
            Walk(enemy.Place.Position, dice);
            return;
        }
        if (Played >= stepsAsideUntil)
            (stepsAsideUntil, side, isStill) = (Played + 0.6 + dice.NextDouble() * 1.2, dice.Next(2) * 2 - 1, dice.Next(3) == 0);
        if (isStill && distance > 10) return;
        var away = Vector3.Normalize(Here - enemy.Place.Position + new Vector3(0.01f, 0, 0));
        var across = new Vector3(-away.Z, 0, away.X) * side;
        var wish = Here + (distance < Close ? away * 8 + across * 5 : across * 8);
        if (!App.Ground.IsWalkable(wish))
        {
            side = -side;
            wish = Here - across * 8;
        }
        Walk(wish, dice);
    }

    /// <summary>By the shortest way out of where it is about to hurt.</summary>
    bool LeaveMark()
    {
        foreach (var mark in App.Scenes.FindAll<Marker>())
        {
            if (mark.Color != danger) continue;
            var (way, size) = ((Here - mark.Place.Position) with { Y = 0 }, mark.Place.Scale.X);
            if (way.Length() > mark.Radius * size + Elbows) continue;
            if (mark.Shape == MarkerShape.Line)
            {
                var right = Vector3.Cross(Vector3.UnitY, mark.Place.Forward);
                var aside = Vector3.Dot(way, right);
                if (MathF.Abs(aside) > mark.Width * size / 2 + Elbows) continue;
                way = right * aside;
            }
            Walk(Here + Vector3.Normalize(way + new Vector3(0.01f, 0, 0)) * 10, dice);
            return true;
        }
        return false;
    }

    /// <summary>Runs from a crowd, and for what heals, firing all the while.</summary>
    bool Dodge(HeroUnit hero, float distance)
    {
        var cell = hero.CurrentHealth < 0.6f * hero.MaxHealth
            ? App.Scenes.FindAll<ConsumableSpawn>().Where(cell => !cell.IsGone && Vector3.Distance(cell.Place.Position, Here) < 45)
                .MinBy(cell => Vector3.Distance(cell.Place.Position, Here))
            : null;
        var isPressed = distance < 11 || (hero.heroShooting.IsReloading && distance < 20) || Enemies.Count(enemy => DistanceTo(enemy) < 20) >= 4;
        if (Played >= fleesUntil)
        {
            if (cell is null && (!isPressed || Played < restsUntil)) return false;
            (fleesUntil, restsUntil, flight) = (Played + 1.2, Played + 2.8, FindRefuge());
            if (dice.Next(3) == 0) Press(Key.Shift);
        }
        Walk(cell?.Place.Position ?? flight, dice);
        return true;
    }

    /// <summary>Of sixteen ways the one that leads farthest from everybody.</summary>
    static Vector3 FindRefuge() =>
        Enumerable.Range(0, 16).Select(i => App.Ground.TryNearest(Here + Turn.Direction(i * 22.5f) * 26, out var point, 6) ? point : Here)
            .MaxBy(point => Enemies.Select(enemy => Vector3.Distance(enemy.Place.Position, point)).Order().Take(3).DefaultIfEmpty(50).Average());

    /// <summary>Breaks three of four things and picks up everything; each takes a moment.</summary>
    void Loot()
    {
        hasLooted = true;
        foreach (var prop in App.Scenes.FindAll<DamageableRewardObject>().ToArray())
        {
            if (prop.IsGone || dice.Next(4) == 0) continue;
            prop.Simulate();
            Wait(0.7);
            if (Hero is not { IsDead: false }) return;
        }
        Wait(1);
        foreach (var gear in App.Scenes.FindAll<EquippableItemSpawn>().ToArray()) gear.PickUp();
        foreach (var pickup in App.Scenes.FindAll<ConsumableSpawn>().ToArray()) pickup.PickUp();
        foreach (var pickup in App.Scenes.FindAll<CollectableSpawn>().ToArray())
            if (!pickup.IsGone) pickup.PickUp();
        Wait(1);
    }

    static float DistanceTo(Unit enemy) => Vector3.Distance(enemy.Place.Position, Here);
}
