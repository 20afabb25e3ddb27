using static Corvane.Benchmark.Hands;

namespace Corvane.Benchmark;

/// <summary>Decides some times a second what to do next, and does it by keys and taps. It goes where the game points.</summary>
sealed class Player(Random dice, bool onlyWatches)
{
    enum Plan { Operation, Arena, Outskirt, Screens }

    const float SecondsToThink = 0.2f, SecondsToKeepMood = 60, LongestFight = 25, LongestWalk = 50, SecondsToBegin = 5, Patience = 30;

    static readonly Key[] weapons = [Key.Digit1, Key.Digit2, Key.Digit3, Key.Digit4, Key.Q, Key.Shift];

    const int LongestTrail = 14;

    /// <summary>What it saw last, for whoever has to find out how it got there.</summary>
    readonly Queue<string> trail = [];

    Plan plan;
    Room? room;
    string lastSight = "";
    float sinceThought, sinceMood, inPlan, inRoom, inView;
    int lastTaps;
    bool isImmortal, isUnlucky;
    Vector3 outskirt;

    public bool OnlyWatches => onlyWatches;
    public int Rooms { get; private set; }
    public int Visits { get; private set; }
    public int Fights { get; private set; }
    public int Taps { get; private set; }
    public int Deaths { get; private set; }
    public double Played { get; private set; }

    /// <summary>How fast its computer is today; the game has to bear all of them.</summary>
    public int Mood { get; private set; }

    /// <summary>Seconds since anything has changed.</summary>
    public float Boredom { get; private set; }

    /// <summary>Today the line is bad: some of what the game asks the server for fails. Only tried where nothing has to be reached.</summary>
    public bool HasBadLine => plan == Plan.Screens && isUnlucky && PhotonManager.Client.Room is not null;

    public void Begin() => (room, lastSight, Boredom, inPlan, RiftManager.ContinueSimulation) = (null, "", 0, float.MaxValue, false);

    public string Describe() => $"""
        {string.Join(Environment.NewLine, trail)}
        now {Played:0} s, at {(PhotonManager.localPlayer.Exists() ? Here : default)}, going to {FindGoal()}, on the pad of {ActionManager.CurrentItem?.Object.Parent?.Name ?? "nothing"}, in {RiftManager.Instance.OrNone()?.CurrentOperationData}
        {(RiftManager.ContinueSimulation ? "plays by itself, " : "")}{CurrencyManager.Instance.OrNone()?.Energy} energy, time runs at {App.Time.Scale}, doors {(TransitionScreen.IsCovering ? "closed" : "open")}, views {(ViewManager.IS_IN_TRANSITION ? "changing" : "at rest")}, touches {(ViewManager.instance.OrNone()?.viewBlocker?.IsActive == true ? "blocked" : "free")}, {RiftBuffSelect.modules.Count} cards, hero {(HeroManager.localHero.OrNone() is { IsDead: true } ? "dead" : "alive")}
        {DescribeReach()}
        shown are {string.Join(", ", ViewManager.instance.OrNone()?.views.Where(view => view.elements.Exists(element => element.IsShown)).Select(view => view.name) ?? [])}
        """;

    public void Live(float seconds)
    {
        Played += seconds;
        sinceThought += seconds;
        sinceMood += seconds;
        inPlan += seconds;
        inRoom += seconds;
        inView += seconds;
        Boredom += seconds;
        if (sinceMood > SecondsToKeepMood) (sinceMood, Mood) = (0, dice.Next(4));
        if (PhotonManager.localPlayer.Exists()) KeepToWay();
        if (sinceThought < SecondsToThink) return;
        sinceThought = 0;
        LookAround();
        Stand();
        if (App.Scenes.FindAll<StartPanelController>().FirstOrDefault() is { } login) LogIn(login);
        else if (PhotonManager.localPlayer.Exists() && HeroManager.localHero.Exists() && !ViewManager.IS_IN_TRANSITION)
            Act(OpenView);
    }

    /// <summary>Takes the name that is offered, and tries again when the login has failed.</summary>
    void LogIn(StartPanelController login)
    {
        if (!TakeName(login) && Boredom > Patience && PickReachable(Shown(login.Object), dice) is { } button) Touch(button);
    }

    /// <summary>What a finger on the action button, and on that of a dialog, would touch.</summary>
    static string DescribeReach()
    {
        var action = App.Scenes.FindAll<ActionButton>().FirstOrDefault();
        var dialog = NPCManager.Instance.OrNone()?.npcTextDialogView;
        return $"the action button {(action?.button.IsInteractive == true ? "is open" : "is closed")} and lies under {FindCover(action?.Object)}, {App.Scenes.FindAll<ActionModule>().Count} more; OK {(dialog?.okButton.Get<Element>() is { IsShown: true } ? "is shown" : "is hidden")} and lies under {FindCover(dialog?.okButton)}: {dialog?.npcMessageText.Text}";
    }

    static string FindCover(SceneObject? button)
    {
        var names = new List<string>();
        for (var at = button is null ? null : App.Canvas.Under(button.Get<Element>()!.MiddlePixel); at is not null; at = at.Parent) names.Add(at.Object.Name);
        return string.Join(" in ", names);
    }

    void LookAround()
    {
        var now = RiftManager.Instance.OrNone()?.current_room.OrNone();
        if (now is not null && now != room)
        {
            Rooms++;
            inRoom = 0;
        }
        room = now;
        var sight = $"{OpenView} {Game.CurrentGameMode} {room?.key} {room?.GridPosition}";
        var hasTapped = Taps != lastTaps;
        lastTaps = Taps;
        // Whoever taps gets on, unless it has long wanted to leave.
        if (sight == lastSight && (plan != Plan.Screens || room is not null || !hasTapped || inPlan > 2 * LongestWalk)) return;
        if (sight != lastSight)
        {
            Note(sight);
            inView = 0;
        }
        (lastSight, Boredom) = (sight, 0);
    }

    public void Note(string what)
    {
        trail.Enqueue($"{Played:0} s {plan} {what}");
        if (trail.Count > LongestTrail) trail.Dequeue();
    }

    void Act(viewName? view)
    {
        if (onlyWatches)
        {
            if (RiftManager.ContinueSimulation) return;
            if (view != viewName.mainView) Press(Key.Escape);
            else if (inView > SecondsToBegin) Watch();
            return;
        }
        if (isImmortal) HeroManager.localHero!.SetInvunerable(0);
        // Whoever speaks takes every touch.
        if (NPCManager.Instance.OrNone()?.npcTextDialogView.okButton.Get<Element>() is { IsShown: true })
        {
            Press(Key.E);
            return;
        }
        // A guide locks all but the way that it shows.
        if (Game.CurrentGameMode == GameMode.FreeRoam && Shown().Find(button => button.Object.Find(Highlight.Name) is not null) is { } next)
        {
            Touch(next);
            return;
        }
        switch (view)
        {
            case viewName.mainView: SpendTime(); break;
            case viewName.riftView or viewName.arenaView: Fight(); break;
            case viewName.riftMapView: ChooseWay(dice); break;
            case viewName.riftShopView or viewName.buffSelectView: Press(Key.Digit1 + dice.Next(3)); break;
            case viewName.loadingView: Press(Key.Space); break;
            case viewName.bossEntryView: break;
            case viewName.deathOptionsView: Die(); break;
            case viewName.riftCompletedView or viewName.arenaCompletedView: TapOn("Continue"); break;
            default: LookAtScreens(); break;
        }
    }

    /// <summary>Any operation, and from then on whatever comes by itself.</summary>
    void Watch()
    {
        int[] operations = [.. RiftManager.Instance.floorPrefab.operationData.Keys.Where(id => id <= RiftManager.MaxOperationSimulationLevel)];
        AddEnergy();
        RiftManager.ContinueSimulation = true;
        RiftManager.Instance.OpenRift(operations[dice.Next(operations.Length)], null);
    }

    static void AddEnergy() =>
        CurrencyManager.Instance.AddCurrency(CurrencyManager.ENERGY_ID, FloorData.EnergyRequirement, "", instantPush: true, logAnalytics: false);

    void Die()
    {
        Deaths++;
        TapOn("Checkpoint");
    }

    /// <summary>In the hub and the outskirts.</summary>
    void SpendTime()
    {
        if (inPlan > (plan is Plan.Operation or Plan.Arena ? SecondsToBegin : LongestWalk)) Choose();
        if (plan == Plan.Screens) LookAtScreens();
        else if (plan == Plan.Outskirt) Walk(outskirt + Turn.Direction(inPlan * 9) * 20);
    }

    void Choose()
    {
        (plan, inPlan, Boredom, isImmortal, isUnlucky) = ((Plan)dice.Next(4), 0, 0, dice.Next(4) > 0, dice.Next(2) == 0);
        if (plan == Plan.Outskirt)
        {
            Visits++;
            outskirt = Outskirts.All[dice.Next(Outskirts.All.Count)].Centre;
            return;
        }
        AddEnergy();
        if (plan == Plan.Operation)
            RiftManager.Instance.OpenRift(
                RiftManager.Instance.floorPrefab.operationData.Keys.ElementAt(dice.Next(RiftManager.Instance.floorPrefab.operationData.Count)), null);
        else if (plan == Plan.Arena)
        {
            Fights++;
            ArenaManager.Instance.EnterSolo(ArenaManager.Instance.data[0].arenaId);
        }
    }

    void Fight()
    {
        if (plan == Plan.Arena && inPlan > LongestWalk) ArenaManager.Instance.ExitArena(forcedQuit: false);
        // Nobody has all day for a room.
        if (inRoom > LongestFight && room is not null) EndRoom(room);
        if (FindGoal() is { } goal) Walk(goal);
        else if (room is { GridPosition.completed: true }) Press(Key.M);
    }

    /// <summary>Runs there with the finger on the trigger, and uses what stands there.</summary>
    void Walk(Vector3 goal)
    {
        var keys = App.Touches.Keys;
        if (dice.Next(3) > 0) keys.Press(Key.Space);
        else keys.Lift(Key.Space);
        if (dice.Next(8) == 0) Press(weapons[dice.Next(weapons.Length)]);
        if (ActionManager.CurrentItem is not null) Press(Key.E);
        Hands.Walk(goal, dice);
    }

    Vector3? FindGoal() =>
        Hands.FindGoal(room) ?? UnitManager.Instance.OrNone()?.activeUnits.MinBy(unit => Vector3.Distance(unit.Place.Position, Here))?.Place.Position;

    /// <summary>Taps whatever there is, and goes back now and then; later on mostly, but some screens only go on by a tap.</summary>
    void LookAtScreens()
    {
        if (dice.Next(12) < (inPlan > LongestWalk ? 9 : 1)) Press(Key.Escape);
        else if (PickReachable(Shown(), dice) is { } button) Touch(button);
    }

    void Touch(Button button)
    {
        Taps++;
        Tap(button);
    }
}
