/*
 * Builds the plate over a player and decides whether it shows the name or the bars. Build makes
 * the objects and fills the bar fields, then one of the SetDisplay methods ties them to a hero.
 * From then on changes of game mode and of location run through SetUIDisplay, which needs
 * photonPlayer and does nothing without it.
 */
using Corvane.UI;

/// <summary>What stands over a player's hero: the name of others, and how the own hero is; in duels everybody sees how both are.</summary>
public sealed class PlayerUI : Component
{
    /// <summary>
    /// The names of the player properties that SetDisplay reads: a bool for the premium look and an
    /// int for the level.
    /// </summary>
    const string PremiumKey = "p", LevelKey = "l";

    /// <summary>
    /// Added to one of the two positions below: 3.8 + 2.8 = 6.6 up on foot, 3.8 + 3 = 6.8 on a
    /// vehicle.
    /// </summary>
    static readonly Vector3 shoulders = new(0, 3.8f, 0);

    /// <summary>Names are as long as the game lets anybody choose; a longer one was made elsewhere.</summary>
    const int LongestName = 14;

    public RealtimePlayer? photonPlayer;
    public HeroUnit? hero;

    public SceneObject displayName = null!, vitals = null!;
    public Label displayNameLabel = new() { IsPlain = true, TypeSize = Style.Small, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 36),
        Outline = Style.Ground.WithAlpha(0.75f), OutlineWidth = 3 };
    public Label playerLevelLabel = new() { Spot = Spot.All, TypeSize = Style.Tiny, Weight = TypeWeight.Bold, Text = "1" };
    public Panel levelBacking = new() { Size = new(42, 32), Corner = 16, BorderWidth = 2, TakesTouch = false };
    public HealthBar healthBar = null!;
    public ShieldBar shieldBar = null!;
    public ReloadBar reloadBar = null!;

    /// <summary>The name of who holds the season pass.</summary>
    public Color premiumNameColor = Style.Legendary;

    /// <summary>Where it hangs over the shoulders of a hero that walks, and over one that rides.</summary>
    public Vector3 defaultPosition = new(0, 2.8f, 0), superPosition = new(0, 3, 0);

    /// <summary>
    /// False until the first change of location is reported. It counts only for the local player.
    /// </summary>
    bool isAtBase;

    /// <summary>Goes below the player's object.</summary>
    public static SceneObject Build()
    {
        var ui = new PlayerUI();
        ui.displayName = new SceneObject("name", new Element { FitsWidth = true, Size = new(0, 36), Flow = new Row { Gap = 10 } }).With(
            new SceneObject("level", ui.levelBacking).With(new SceneObject("number", ui.playerLevelLabel)),
            new SceneObject("text", ui.displayNameLabel));
        // The lambdas store each bar's component in its field while MakeBar runs, so the three
        // fields are null before this and Follow would fail.
        ui.vitals = new SceneObject("vitals", new Element { Size = new(150, 34), Flow = new Column { Gap = 4 } }).With(
            MakeBar("shield", 8, Style.Rare, bar => ui.shieldBar = new ShieldBar { bar = bar }),
            MakeBar("health", 16, Style.Good, bar => ui.healthBar = new HealthBar { bar = bar }),
            MakeBar("reload", 6, Style.Warm, bar => ui.reloadBar = new ReloadBar { fill = bar }));
        // Gives the plain look until SetDisplay finds the premium property.
        ui.SetCanvasType(false);
        return new SceneObject("Plate", new Element { Order = -1, IsTouchable = false }, new WorldAnchor { Offset = shoulders + ui.defaultPosition }, ui)
            .With(ui.displayName, ui.vitals);
    }

    public void SetDisplay(RealtimePlayer photonPlayer, HeroUnit hero)
    {
        // Must come before SetUIDisplay, which returns at once while this is null.
        this.photonPlayer = photonPlayer;
        Follow(hero);
        // The event tells only of changes, so the present mode is asked for here.
        SetUIDisplay(Game.CurrentGameMode);
        displayNameLabel.Text = Shorten(photonPlayer.Nickname);
        // A property that is missing or of another type fails the test and leaves the look, or the
        // level, as it was.
        if (photonPlayer.Properties.GetValueOrDefault(PremiumKey) is bool isPremium) SetCanvasType(isPremium);
        if (photonPlayer.Properties.GetValueOrDefault(LevelKey) is int level) SetPlayerLevel(level);
    }

    /// <summary>For a game without rooms.</summary>
    public void SetDisplay(string name)
    {
        // Needs a PhotonPlayerManager above this object, so the plate must already hang below the
        // player. As photonPlayer is not set here, later changes of mode leave the bars on show.
        Follow(GetAbove<PhotonPlayerManager>()!.heroUnit);
        Show(name: false, vitals: true);
        displayNameLabel.Text = Shorten(name);
    }

    public void SetPlayerLevel(int level) => playerLevelLabel.Text = level.ToString();

    public void SetCanvasType(bool isPremium)
    {
        // The colour is read at this moment; a new premiumNameColor shows only after another call.
        displayNameLabel.Color = isPremium ? premiumNameColor : Color.White;
        (levelBacking.Color, levelBacking.Border) = isPremium
            ? (Color.Lerp(premiumNameColor, Style.Ground, 0.55f), premiumNameColor)
            : (Style.Ground.WithAlpha(0.85f), Style.Quiet.WithAlpha(0.6f));
    }

    /// <summary>The hero mounts its vehicle, or leaves it.</summary>
    public void OnSuperStateChange(bool enabled) => Get<WorldAnchor>()!.Offset = shoulders + (enabled ? superPosition : defaultPosition);

    protected override void OnCreated()
    {
        Game.SE_OnChangedGameMode += SetUIDisplay;
        AreaManager.E_OnPlayerLocationChanged += OnLocationChanged;
    }

    protected override void OnDestroyed()
    {
        // Both events are static and would go on holding and calling a destroyed plate.
        Game.SE_OnChangedGameMode -= SetUIDisplay;
        AreaManager.E_OnPlayerLocationChanged -= OnLocationChanged;
    }

    void Follow(HeroUnit hero)
    {
        this.hero = hero;
        healthBar.Setup(hero);
        shieldBar.Setup(hero);
        reloadBar.Setup(hero);
    }

    void OnLocationChanged(AreaManager.PlayerLocation location)
    {
        isAtBase = location == AreaManager.PlayerLocation.Base;
        SetUIDisplay(Game.CurrentGameMode);
    }

    /// <summary>At the base nothing can happen to the own hero, so it shows its name like everybody.</summary>
    void SetUIDisplay(GameMode mode)
    {
        if (photonPlayer is null) return;
        // && binds before ||, so a duel shows the bars of everybody. Otherwise a remote player
        // gets the name, and the local one gets the bars, except at the base in FreeRoam. At the
        // base in any other mode the bars stay.
        var isInDanger = mode == GameMode.Pvp || photonPlayer.IsLocal && !(isAtBase && mode == GameMode.FreeRoam);
        Show(name: !isInDanger, vitals: isInDanger);
    }

    void Show(bool name, bool vitals) => (displayName.IsActive, this.vitals.IsActive) = (name, vitals);

    static SceneObject MakeBar(string name, float height, Color color, Func<Bar, Component> make)
    {
        // The upper colour is the given one, a quarter of the way to white.
        var bar = new Bar { Size = new(0, height), Color = Color.Lerp(color, Color.White, 0.25f), LowerColor = color, Ground = Style.Ground.WithAlpha(0.8f),
            Margin = 2 };
        return new SceneObject(name, bar, make(bar));
    }

    /// <summary>
    /// Fourteen characters pass unchanged and of fifteen the first fourteen remain. The test comes
    /// first because the slice throws on a shorter name.
    /// </summary>
    internal static string Shorten(string name) => name.Length <= LongestName ? name : name[..LongestName];
}
