// What the player learns in the world: each routine waits for one thing to be done, however it came about.
public sealed partial class TutorialController
{
    /// <summary>
    /// Near is both the distance at which the movement goal counts as reached and half the width of
    /// its beam, so what one sees is what counts.
    /// </summary>
    const float Near = 2, HasMoved = 0.5f, SecondsToTeleport = 0.2f, SecondsOfRobot = 1, MostSecondsOfRobot = 6;

    /// <summary>Whoever has missed need not wait for long.</summary>
    const float LongestCooldown = 2.5f;

    /// <summary>Loot lies well within the area, wherever its owner was blown to.</summary>
    const float LootReach = 0.6f;

    static readonly Color light = Color.Hex("#FFC64A");

    /// <summary>
    /// Fight sets it to the first spawn position and then to the place of each death. The loot
    /// steps read it afterwards, so they must follow a fight.
    /// </summary>
    Vector3 lastEnemyKilledLocation;

    /// <summary>The local hero; nobody while the connection is lost.</summary>
    static HeroUnit? Hero => HeroManager.localHero.OrNone();

    static Wait UntilHeroIsThere => Wait.Until(() => Hero is not null);

    /// <summary>
    /// Falls back to the origin without a hero, which looks like a real place. Check Hero before
    /// measuring a distance from it.
    /// </summary>
    static Vector3 HeroPosition => Hero?.Place.Position ?? default;

    IEnumerator<Wait> DoMovementStep()
    {
        var highlight = Highlight.On(ThumbstickUI.Instance.holder.Object, 1.15f);
        var keys = KeySign.Put(Object, HeroPosition + Hub.ToWorld(-7, 0) - HeroManager.HOME_TELEPORT_LOCATION, [Key.W], [Key.A, Key.S, Key.D]);
        var target = Goal(movementTargetPosition);
        var pointer = PointTo(target.Place);
        var start = HeroPosition;
        // The null check comes first, as a missing hero would otherwise be measured from the
        // origin. The step goes on waiting until the hero is back.
        while (Hero is null || Vector3.Distance(HeroPosition, movementTargetPosition) > Near)
        {
            if (highlight.Exists() && Hero is not null && Vector3.Distance(HeroPosition, start) > HasMoved) highlight.Destroy();
            yield return Wait.EndOfFrame;
        }
        // Still there if the goal was reached without moving more than HasMoved from the start.
        if (highlight.Exists()) highlight.Destroy();
        BattleManager.Instance.HideTargetPointer(pointer);
        keys.Destroy();
        target.Destroy();
    }

    IEnumerator<Wait> DoRollStep()
    {
        var roll = Control<RollButton>();
        yield return Do(Use(roll, () => Hero is { isRolling: true }, Key.Shift));
        // Use has opened the button only for its own time, so it is opened again here for the
        // lessons that follow.
        ViewInteractionHelper.ToggleUIButtonTouchEnabled(roll, true);
        // Lets the roll run out before the step ends. A lost hero also ends the wait, since null
        // is not rolling.
        yield return Wait.Until(() => Hero is not { isRolling: true });
    }

    void FaceDummy()
    {
        Hero?.Teleport(movementTargetPosition, SecondsToTeleport, reviveOnFinish: false);
        ToggleMovement(false);
        Hero?.Rotate(dummyBot.Place);
    }

    /// <summary>
    /// Adds up the damage the dummy reports until it reaches dummyBoyDamageRequired. If that were
    /// 100, two hits of 60 would show a progress of 0.6 and then 1.2, and the second would end the
    /// step.
    /// </summary>
    IEnumerator<Wait> DoShootingStep()
    {
        dummyBot.Object.IsActive = dummyBot.uiCanvas.IsActive = true;
        Hero?.teleportEffect.Create(dummyBot.Place.Position);
        var taken = 0f;
        dummyBot.TookDamageEvent += Count;
        yield return Do(Use(Control<ShootButton>(), () => taken >= dummyBoyDamageRequired, Key.Space, dummyBot.Place.Position));
        dummyBot.TookDamageEvent -= Count;
        dummyBot.uiCanvas.IsActive = false;

        void Count(TutorialDummyBot dummy, float damage) => dummy.Progress = (taken += damage) / dummyBoyDamageRequired;
    }

    IEnumerator<Wait> DoMoveToKillArea2Step() => GoTo(killArea1Bounds, moveToKillArea2Bounds, killArea2Bounds, canRide: false);
    IEnumerator<Wait> DoMoveToKillArea3Step() => GoTo(killArea2Bounds, moveToKillArea3Bounds, killArea3Bounds, canRide: true);

    /// <summary>The robot leads the way to the next area. A long one can be ridden.</summary>
    IEnumerator<Wait> GoTo(TutorialBounds from, TutorialBounds way, TutorialBounds area, bool canRide)
    {
        var pointer = PointTo(tutorialBot.Place);
        // The arrow points straight ahead, also where something stands in the way.
        NavMeshGuideManager.Instance.OrNone()?.Activate(area.Place);
        tutorialBot.MoveToArea(area.Place.Position);
        // Started on its own rather than waited for, so the line shows while the hero is already
        // free to follow.
        StartRoutine(tutorialBot.ShowDialog(CVLocalization.GetTranslation("TutorialThisWay")));
        // The old area goes off before the hero sets out, or leaving it would teleport the hero
        // back. From here the box of the way holds the hero instead.
        from.Object.IsActive = false;
        way.Object.IsActive = area.Object.IsActive = true;
        // A radius of 36 gives 9 on foot. While the super is active the distance doubles to 18, so
        // a fast ride is caught earlier.
        var near = area.Get<CapsuleCollider>()!.Radius / 4;
        var vehicle = Control<VehicleButton>();
        var highlight = canRide ? Highlight.On(vehicle.Object) : null;
        if (canRide) ViewInteractionHelper.ToggleUIButtonTouchEnabled(vehicle, true);
        for (var waited = 0f; Hero is null
            || Vector3.Distance(HeroPosition, area.Place.Position) > (Hero.super.IsActive ? 2 * near : near); waited += App.Time.Delta)
        {
            // Whatever has held it up, the player must not have to wait for its guide.
            if (waited > MostSecondsOfRobot && Vector3.Distance(tutorialBot.Place.Position, area.Place.Position) > near)
            {
                // Starts the count again, which gives the guide another MostSecondsOfRobot before
                // it is moved once more.
                waited = 0;
                Hero?.TeleportNavMeshAgent(tutorialBot.navMeshAgent, area.Place.Position, SecondsOfRobot, tutorialBot.LookAtPlayer);
            }
            if (highlight.Exists() && Hero is { super.IsActive: true }) highlight.Destroy();
            yield return Wait.NextFrame;
        }
        if (highlight.Exists()) highlight.Destroy();
        ViewInteractionHelper.ToggleUIButtonTouchEnabled(vehicle, false);
        // A rider may have been stopped up to twice as far out, so the ride ends at once and the
        // hero is set in the middle of the area.
        if (Hero is { super.IsActive: true } rider)
        {
            rider.DeactivateSuperInstantly();
            rider.Teleport(area.Place.Position, SecondsToTeleport, reviveOnFinish: false);
        }
        BattleManager.Instance.HideTargetPointer(pointer);
        NavMeshGuideManager.Instance.OrNone()?.Deactivate();
        area.ShowBounds();
        way.Object.IsActive = false;
    }

    IEnumerator<Wait> DoDirectionAbilityStep() => Fight(0, Key.Digit1, spawnPositionArea21, spawnPositionArea22);
    IEnumerator<Wait> DoPointAbilityStep() => Fight(1, Key.Digit2, spawnPositionArea31, spawnPositionArea32);

    /// <summary>Some crabs, and one ability. Should they all be gone before enough of them have died, others come.</summary>
    IEnumerator<Wait> Fight(int slot, Key key, params Vector3[] spawnPositions)
    {
        var (kills, crabs) = (0, SpawnEnemies(abilityStepKills, spawnPositions));
        // Stands in for a death when the step is won without one, as when the hero has no ability
        // in this slot. The loot then still has a place to land.
        lastEnemyKilledLocation = spawnPositions[0];
        UnitManager.SE_UnitDied += Count;
        try
        {
            yield return Do(Use(App.Scenes.FindAll<AbilityButton>().First(button => button.abilityCategory == slot).Get<Button>()!, IsWon, key,
                spawnPositions[0]));
        }
        finally
        {
            // The event is static and would go on calling Count after the lesson. Being in the
            // finally block, this also runs when the step ends by an exception.
            UnitManager.SE_UnitDied -= Count;
            UnitManager.Instance.OrNone()?.DespawnEnemies(crabs);
            // Others will meet them, alive and on their feet.
            crabs.ForEach(crab => crab.StartNavmeshAgent());
        }

        // Asked again and again while the button is lit, and it does more than answer: it shortens
        // the cooldown and brings new crabs. A missing hero is no win, so the lesson waits for the
        // connection.
        bool IsWon()
        {
            if (Hero is not { } hero) return false;
            // Nobody can be taught what the hero does not have.
            if (hero.heroAbilities.Abilities[slot] is not { } ability) return true;
            // A cooldown of 8 seconds drops to 2.5, while one of 1.2 is left as it is.
            ability.currentCoolDownTime = MathF.Min(ability.currentCoolDownTime, LongestCooldown);
            // New crabs come only when none in the list is active. If 3 kills are needed and the
            // last crab vanished after 2 counted, 3 more appear. If no spawn succeeded, the next
            // call tries again.
            if (kills < abilityStepKills && !crabs.Exists(crab => crab.isActive)) crabs.AddRange(SpawnEnemies(abilityStepKills, spawnPositions));
            return kills >= abilityStepKills;
        }

        void Count(Unit unit)
        {
            kills++;
            lastEnemyKilledLocation = unit.Place.Position;
        }
    }

    /// <summary>They stand still, and want nothing from anybody.</summary>
    static List<EnemyUnit> SpawnEnemies(int enemiesToSpawn, Vector3[] spawnPositions)
    {
        var crabs = new List<EnemyUnit>();
        for (var i = 0; i < enemiesToSpawn; i++)
        {
            // The positions take turns: three crabs on two positions stand on the first, the
            // second and the first again. A spawn that fails is skipped, so the list can be
            // shorter than asked for.
            if (UnitManager.Instance.TrySpawnUnit(1, Enemies.CRAB, EnemyRarity.Basic, EnemyRank.Minion, spawnPositions[i % spawnPositions.Length],
                SpawnCaller.debug, 0) is not { } crab) continue;
            crab.SetAggroBehaviour(EnemyUnit.AggroType.AlwaysPatrol, savePrevious: true);
            // Fight starts the agents again when it is over.
            crab.StopNavmeshAgent();
            crabs.Add(crab);
        }
        return crabs;
    }

    /// <summary>Where loot can be reached for sure.</summary>
    Vector3 ToReach(Vector3 position)
    {
        // The furthest area that is switched on counts as the current one, and the first area is
        // the fallback. Loot must therefore be placed before the bounds are switched over.
        var area = killArea3Bounds.Object.IsActive ? killArea3Bounds : killArea2Bounds.Object.IsActive ? killArea2Bounds : killArea1Bounds;
        var (middle, reach) = (area.Place.Position, area.Get<CapsuleCollider>()!.Radius * LootReach);
        var way = (position - middle) with { Y = 0 };
        // In an area of radius 36, a death 30 from the middle is drawn in to 21.6 along the same
        // line. A zero vector never gets here, so Normalize always has a direction.
        if (way.Length() > reach) way = Vector3.Normalize(way) * reach;
        return App.Ground.TryNearest(middle + way, out var ground) ? ground : middle;
    }

    void MovePlayerToLootBotOpeningStation()
    {
        // Off before the teleport, since leaving it while it is on would send the hero straight
        // back. The bounds of the station go on only after the move has been asked for.
        killArea3Bounds.Object.IsActive = false;
        GoToStation(OpenLootBotPlayerLocation, lootBotOpenerTransform, OpenLootBotTutorialBotLocation);
        playerOpenLootBotBounds.Object.IsActive = true;
    }

    void MovePlayerToRiftStation()
    {
        playerOpenLootBotBounds.Object.IsActive = false;
        GoToStation(RiftTutorialPlayerLocation, operationBotTransform, RiftTutorialBotLocation);
        playerEnterRiftBounds.Object.IsActive = true;
    }

    void GoToStation(Vector3 player, Place station, Vector3 robot)
    {
        // Without a hero nothing is moved, not even the guide, which is why StartSteps waits for
        // the hero before each move to a station.
        if (Hero is not { } hero) return;
        hero.Teleport(player, SecondsToTeleport, reviveOnFinish: false);
        ToggleMovement(false);
        hero.Rotate(station);
        hero.TeleportNavMeshAgent(tutorialBot.navMeshAgent, robot, SecondsOfRobot, tutorialBot.LookAtPlayer);
    }

    /// <summary>A column of light to run into.</summary>
    SceneObject Goal(Vector3 position)
    {
        // The beam is 2 * Near wide, that is 4, and so covers just the circle in which
        // DoMovementStep is done.
        var column = new Beam { IsLocal = true, Width = 2 * Near, Color = light.WithAlpha(0.3f), Core = Color.White.WithAlpha(0.25f) };
        column.SetPoints(default, new(0, 6, 0), new(0, 14, 0));
        var goal = new SceneObject("Movement Target", new Marker { Radius = Near + 0.8f, Color = light }, column, new Particles(
            new Emitter { Rate = 5, Life = 1.4f, Middle = new(0, 0.2f, 0), Size = 2 * Near + 3, Sizes = [0.2f, 1, 1.15f], Shape = SpriteShape.Ring,
                IsFlat = true, Colors = [light.WithAlpha(0), light.Times(1.3f), light.WithAlpha(0)] },
            new Emitter { Rate = 34, Life = (0.8f, 1.4f), From = EmitFrom.Disc, Radius = Near, Speed = (9, 15), Size = (0.5f, 1), Sizes = [1, 0.4f],
                Streak = 0.14f, Colors = [Color.White.Times(1.4f), light.Times(1.4f), light.WithAlpha(0)] }));
        Object.With(goal);
        goal.Place.Position = position;
        // Starts at nothing, so that the tween below lets the goal grow to full size within a
        // second.
        goal.Place.LocalScale = Vector3.Zero;
        goal.Place.ScaleTo(1, 1).Ease(Ease.OutBack);
        return goal;
    }

    /// <summary>An arrow that stays until the hero is nearly there.</summary>
    static TargetPointerTransform PointTo(Place target)
    {
        var pointer = BattleManager.Instance.ShowTargetPointer(target);
        pointer.fadeOutDistance = 9;
        return pointer;
    }

    /// <summary>
    /// Takes the first one found and throws if there is none, so the control has to be in a loaded
    /// scene by then.
    /// </summary>
    static Button Control<T>() where T : Component => App.Scenes.FindAll<T>()[0].Get<Button>()!;

    /// <summary>Opens a control until something has come of it, and shows its key beside the hero. Whoever walks off is shown where its target is.</summary>
    IEnumerator<Wait> Use(Button control, Func<bool> isDone, Key key, Vector3? target = null)
    {
        // Stays null without a target, and HideTargetPointer is then given that null.
        var pointer = target is { } point ? BattleManager.Instance.ShowTargetPointer(BattleManager.TargetPointerType.Normal, point) : null;
        var sign = KeySign.Put(Object, HeroPosition + Hub.ToWorld(-7, 0) - HeroManager.HOME_TELEPORT_LOCATION, [key]);
        yield return Do(Highlight.Use(control, isDone));
        BattleManager.Instance.HideTargetPointer(pointer);
        sign.Destroy();
    }
}
