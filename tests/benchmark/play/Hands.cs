namespace Corvane.Benchmark;

/// <summary>What all players here have in common: they see what is shown, find the way, and touch keys and buttons.</summary>
static class Hands
{
    /// <summary>Whoever is nearer to the end of the way has arrived; a corner has to be passed.</summary>
    const float Near = 3, Passed = 0.8f;

    /// <summary>Whoever has come no farther since the last step runs against something, such as a crate that has just fallen, and goes around it.</summary>
    const float Stuck = 0.2f;

    static readonly Key[] steering = [Key.W, Key.A, Key.S, Key.D];
    static readonly List<Vector3> path = [];
    static Vector3 goal, lastStep;
    static bool isWalking;
    static Key aside;
    static int stepsAside;
    static readonly List<Button> buttons = [];

    public static Vector3 Here => PhotonManager.localPlayer!.Place.Position;
    public static viewName? OpenView => ViewManager.instance.OrNone()?.CurrentView?.name;

    /// <summary>Whoever speaks takes every touch.</summary>
    public static bool IsSpokenTo => NPCManager.Instance.OrNone()?.npcTextDialogView.okButton.Get<Element>() is { IsShown: true };

    /// <summary>The game waits for the server, and goes on no sooner for running faster.</summary>
    public static bool IsWaiting =>
        !PhotonManager.localPlayer.Exists() || PhotonManager.Client.Room is null || OpenView is viewName.loadingView or viewName.ProcessingView;

    /// <summary>Buttons of the game, or of the login, which has a canvas of its own.</summary>
    public static List<Button> Shown(SceneObject? canvas = null)
    {
        buttons.Clear();
        (canvas ?? MasterCanvas.Instance.OrNone()?.Object)?.CollectBelow(buttons);
        buttons.RemoveAll(button => button.Get<Element>() is not { IsShown: true });
        return buttons;
    }

    /// <summary>Any button that a finger would reach, if there is one: many lie under another screen.</summary>
    public static Button? PickReachable(List<Button> shown, Random dice)
    {
        while (shown.Count > 0)
        {
            var chosen = shown[dice.Next(shown.Count)];
            for (var at = App.Canvas.Under(chosen.Get<Element>()!.MiddlePixel); at is not null; at = at.Parent)
                if (at.Object == chosen.Object) return chosen;
            shown.Remove(chosen);
        }
        return null;
    }

    public static void Tap(Button button) => App.Touches.Press(button.Get<Element>()!.MiddlePixel).Lift();

    public static void TapOn(string name)
    {
        if (Shown().Find(button => button.Object.Name == name) is { } button) Tap(button);
    }

    public static void Press(Key key)
    {
        App.Touches.Keys.Press(key);
        App.Touches.Keys.Lift(key);
    }

    /// <summary>Takes the name that is offered, and leaves the tutorial out.</summary>
    public static bool TakeName(StartPanelController login)
    {
        if (!login._nameSelectionPanel.IsActive || !login._confirmNameButton.IsInteractive) return false;
        PlayfabManager.Instance.SetTutorialCompleted();
        login.SubmitPlayerName();
        return true;
    }

    public static void ChooseWay(Random dice)
    {
        var open = Map.Instance.roomModules.FindAll(module => module.IsAccessible);
        if (open.Count > 0) Tap(open[dice.Next(open.Count)].goToButton);
        else Press(Key.Escape);
    }

    public static void EndRoom(Room room)
    {
        UnitManager.Instance.KillAllEnemies();
        if (room is not DestroyTargetsRoom course) return;
        foreach (var target in course.toDestroyList) target.TakeDamage(new Damage(target.CurrentHp, DamageTarget.ENVIRONMENT));
    }

    public static void Stand()
    {
        foreach (var key in steering) App.Touches.Keys.Lift(key);
        isWalking = false;
    }

    public static void Walk(Vector3 to, Random dice)
    {
        var keys = App.Touches.Keys;
        goal = to;
        var next = FindCorner();
        if (next is not null && stepsAside == 0 && Vector3.Distance(Here, lastStep) < Stuck)
            (aside, stepsAside) = (steering[dice.Next(steering.Length)], dice.Next(2, 7));
        lastStep = Here;
        if (stepsAside > 0)
        {
            stepsAside--;
            keys.Press(aside);
            return;
        }
        if (next is null)
        {
            // Of several pads the one entered last counts, so it steps off and on.
            if (dice.Next(3) == 0) keys.Press(steering[dice.Next(steering.Length)]);
            return;
        }
        Steer(next.Value);
    }

    /// <summary>For each frame between two thoughts. Whoever is fast would run far past a corner meanwhile, and round it for ever.</summary>
    public static void KeepToWay()
    {
        if (!isWalking) return;
        Stand();
        if (FindCorner() is { } next) Steer(next);
    }

    /// <summary>Whoever stands where the way ends is there, even if the goal is the middle of a robot.</summary>
    static Vector3? FindCorner()
    {
        App.Ground.FindPath(Here, goal, path);
        var next = path.FindIndex(bend => Vector3.Distance(bend, Here) > (bend == path[^1] ? Near : Passed));
        return next < 0 ? null : path[next];
    }

    static void Steer(Vector3 next)
    {
        isWalking = true;
        var (keys, way) = (App.Touches.Keys, next - Here);
        var (up, right) = (Vector3.Dot(way, Turn.Direction(Hub.Yaw)) / way.Length(), Vector3.Dot(way, Turn.Direction(Hub.Yaw + 90)) / way.Length());
        if (up > 0.38f) keys.Press(Key.W);
        if (up < -0.38f) keys.Press(Key.S);
        if (right > 0.38f) keys.Press(Key.D);
        if (right < -0.38f) keys.Press(Key.A);
    }

    /// <summary>Where the room wants one to be, apart from the enemies.</summary>
    public static Vector3? FindGoal(Room? room)
    {
        if (room is { GridPosition.completed: true } && App.Scenes.FindAll<OperationPortal>().FirstOrDefault() is { } portal) return portal.Place.Position;
        var goal = room switch
        {
            ShopRoom shop => shop.Object.Find("MapPortal")!.Place,
            SurviveWavesRoom { SurviveWavesArea: { isInitialized: false } area } => area.Place,
            DefendAreaRoom { DefendRiftArea: { Completed: false } area } => area.Place,
            ObeliskRoom obelisk => obelisk.room.zones.Find(zone => !zone.Completed)?.Place,
            DestroyTargetsRoom { IsInitialized: false } => App.Scenes.FindAll<DestroyTargetsBot>().First().Place,
            DestroyTargetsRoom course => course.toDestroyList.Find(target => target.CurrentHp > 0)?.Place,
            FinalRoom { door.Object.IsActive: true } last => last.door.Place,
            BossRoom { IsInitialized: false } boss => boss.entry.Place,
            MiniBossRoom { IsInitialized: false } pillar => pillar.helper.Object.IsActive ? pillar.helper.Place : pillar.portal.Place,
            _ => null,
        };
        return goal?.Position;
    }
}
