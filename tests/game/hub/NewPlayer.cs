/*
 * A scripted player that drives the real input. PlayUntil repeats Play until a condition holds,
 * and each Play runs one frame and then, unless it is resting, does the first thing that applies:
 * read a dialog, use a shining control, dismiss a view, or walk to a goal. The pause in rest is
 * shared by the acts, keys may stay down from one act to the next, and Diary records what was read
 * and used.
 */
namespace Corvane.Tests;

/// <summary>
/// Plays the tutorial as somebody does who has never seen the game: it reads on, presses what shines, and walks to what is pointed at. It knows nothing but
/// keys and taps.
/// </summary>
sealed class NewPlayer
{
    /// <summary>
    /// All in seconds. A pause of 0.25 at 30 frames a second means that the eighth frame acts
    /// again.
    /// </summary>
    const float Frame = 1 / 30f, SecondsToAim = 0.4f, SecondsBetweenActs = 0.25f;

    static readonly Key[] steering = [Key.W, Key.A, Key.S, Key.D];

    /// <summary>
    /// Filled anew by each search for a way, and kept only to reuse the list.
    /// </summary>
    readonly List<Vector3> path = [];
    float rest;

    /// <summary>What it reads and does, in its order.</summary>
    public List<string> Diary { get; } = [];

    /// <summary>Without one it takes the key of what shines.</summary>
    public bool HasMouse { get; set; } = true;

    static Keys Keys => App.Touches.Keys;
    static Vector3 Here => PhotonManager.localPlayer.OrNone()?.Place.Position ?? default;

    public void PlayUntil(Func<bool> isDone)
    {
        try { Patience.Until(isDone, Play); }
        catch (Exception e) { throw new InvalidOperationException(
            $"{string.Join('\n', Diary.TakeLast(12))}\nin {ViewManager.instance.OrNone()?.CurrentView?.name}, hero at {Here}, time {App.Time.Now:0}", e); }
        // Leaves no key down, so that what a test does next starts from a hero at rest.
        LetGo();
    }

    public void Play()
    {
        // The frame comes before the decision, so keys pressed by the last act are felt at least
        // once before they are lifted below.
        App.RunFrame(Frame);
        if ((rest -= Frame) > 0 || !PhotonManager.localPlayer.Exists()) return;
        // Walk presses only the keys it needs now. Without this, a turn would keep the old
        // direction pressed as well.
        foreach (var key in steering) Keys.Lift(key);
        // The order matters: an open dialog comes before a light, a light before a view that waits
        // for a key, and walking comes last.
        if (NPCManager.Instance.OrNone() is { NPCTextViewBusy: true } speakers) Read(speakers.npcTextDialogView);
        else if (FindLight() is { } light) Use(light);
        else if (ViewManager.instance.CurrentView?.name is viewName.prizeView or viewName.lootBotView or viewName.loadingView) Tap(Key.Space);
        else if (ViewManager.instance.CurrentView?.name == viewName.levelUpView) App.Touches.Press(App.Canvas.ScreenSize * new Vector2(0.5f, 0.97f)).Lift();
        else if (FindGoal() is { } goal) Walk(goal);
    }

    void LetGo()
    {
        foreach (var key in steering) Keys.Lift(key);
        Keys.Lift(Key.Space);
    }

    void Read(NPCText dialog)
    {
        // Space may still be down from a shooting lesson.
        Keys.Lift(Key.Space);
        // Returns without a pause, so the button is looked for again in the next frame. The line
        // is noted only once it can be confirmed.
        if (!dialog.okButton.IsActive) return;
        Note(dialog.npcMessageText.Text);
        Tap(Key.E);
    }

    static SceneObject? FindLight()
    {
        var elements = new List<Element>();
        MasterCanvas.Instance.Object.CollectBelow(elements);
        // The highlight hangs below the control it marks, so the control is its parent.
        return elements.Find(element => element.Object.Name == Highlight.Name && element.IsShown)?.Object.Parent;
    }

    void Use(SceneObject control)
    {
        Note($"({control.Name})");
        if (control.Get<AbilityButton>() is { } ability) Aim(ability.abilityCategory == 0 ? Key.Digit1 : Key.Digit2);
        else if (control.Get<ShootButton>() is not null) Keys.Press(Key.Space);
        else if (control.GetAbove<ThumbstickUI>() is not null) Walk(FindGoal()!.Value);
        else if (HasMouse) App.Touches.Press(control.Get<Element>()!.MiddlePixel).Lift();
        else Tap(control.Get<KeyTouch>()!.Key);
        rest = SecondsBetweenActs;
    }

    /// <summary>With the mouse on the nearest enemy.</summary>
    void Aim(Key key)
    {
        if (UnitManager.Instance.activeUnits.MinBy(unit => Vector3.Distance(unit.Place.Position, Here)) is not { } target) return;
        Keys.Press(key);
        // Runs its own frames, about twelve, with the key held. The point is worked out anew in
        // each, as both enemy and camera may move.
        for (var seconds = 0f; seconds < SecondsToAim; seconds += Frame)
        {
            var point = App.Cameras.Main.ToScreen(target.Place.Position);
            Keys.MoveMouse(new(point.X, point.Y));
            App.RunFrame(Frame);
        }
        Keys.Lift(key);
    }

    /// <summary>
    /// Loot that can be picked up comes first, then the movement marker, then whatever a pointer
    /// looks at. Null means there is nowhere to go.
    /// </summary>
    static Vector3? FindGoal() =>
        App.Scenes.FindAll<CollectableSpawn>().FirstOrDefault(loot => loot.Get<Collider>()!.IsEnabled)?.Place.Position
        ?? App.Scenes.FindAll<Marker>().FirstOrDefault(marker => marker.Object.Name == "Movement Target")?.Place.Position
        ?? App.Scenes.FindAll<TargetPointerTransform>().FirstOrDefault()?.lookAtPoint?.Position;

    void Walk(Vector3 goal)
    {
        App.Ground.FindPath(Here, goal, path);
        // Corners within one unit count as reached, so the hero heads for the first one beyond.
        var way = path.Find(corner => Vector3.Distance(corner, Here) > 1) - Here;
        if (path.Count == 0 || way == default) return;
        // Splits the way into shares along the hub's up and right, each from -1 to 1. With 0.38 as
        // the limit, keys overlap into eight directions: 30 degrees right of up gives 0.87 and
        // 0.5, so W and D, while 10 degrees gives 0.98 and 0.17, so W alone.
        var (up, right) = (Vector3.Dot(way, Turn.Direction(Hub.Yaw)) / way.Length(), Vector3.Dot(way, Turn.Direction(Hub.Yaw + 90)) / way.Length());
        if (up > 0.38f) Keys.Press(Key.W);
        if (up < -0.38f) Keys.Press(Key.S);
        if (right > 0.38f) Keys.Press(Key.D);
        if (right < -0.38f) Keys.Press(Key.A);
    }

    void Note(string what)
    {
        // Only a repeat right after itself is left out, since the same light may be used many
        // times in a row. The same line later on is noted again.
        if (Diary.LastOrDefault() != what) Diary.Add(what);
    }

    void Tap(Key key)
    {
        Keys.Press(key);
        Keys.Lift(key);
        rest = SecondsBetweenActs;
    }
}
