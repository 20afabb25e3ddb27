/*
 * Plays the five seconds before a duel: two slanted halves slide together, the fighters follow,
 * and a clock counts down before the view changes to the fight. StartIntro fills and binds both
 * sides and then asks the ViewManager for the view; once the panel opens, the director moves
 * things while IntroRoutine keeps the time. The fields named player1 and player2 follow the order
 * of the arguments, whereas left and right on the screen depend on whose device it is.
 */
using Corvane.UI;

/// <summary>Introduces the fighters: the screen splits, both step in, and it is counted down. This device's player stands at the left, in cyan.</summary>
public sealed class PvPIntroPanel : UIPanel
{
    /// <summary>
    /// The whole intro: 5 - 3 = 2 seconds of entrance, then three counts of one second. It must not
    /// fall below CountFrom, or the first wait would be negative.
    /// </summary>
    public const float Seconds = 5;
    /// <summary>
    /// The fighters start 1500 from their places, the halves 1.6 times as far, at 2400, which is
    /// more than their width of 2200.
    /// </summary>
    const float Slant = 12, Far = 1500;
    const int CountFrom = 3;

    static readonly ViewPart Part = new(() => new PvPIntroPanel().Build(), viewName.PvPIntro);

    public readonly Label player1Name = NameLabel(), player2Name = NameLabel();
    public readonly PvPAbilityDisplay player1Abilities = new(), player2Abilities = new();
    public readonly CharacterUI player1Character = Model(), player2Character = Model();
    public readonly SceneObject player1Parent, player2Parent;

    readonly Label count = new() { Spot = Spot.All, TypeSize = Style.Display, Weight = TypeWeight.Bold };
    readonly Panel clock = new() { Spot = Spot.Middle, Size = new(200), Corner = 100, Color = Style.Ground, Border = Color.White, BorderWidth = 10,
        Shadow = Color.Black.WithAlpha(0.5f), ShadowSize = 40 };
    readonly SceneObject left = Half("Left", -1, Style.Accent), right = Half("Right", 1, Style.Danger);

    /// <summary>
    /// The halves arrive at 0.35. The fighters have their starting place keyed twice, at 0 and at
    /// 0.3, which holds them back until the halves are nearly there; they arrive at 0.7.
    /// </summary>
    readonly Sequence director = new(1,
        new Track("Left").Move(0, new(-Far * 1.6f, 0, 0)).Move(0.35f, default, Ease.OutCubic),
        new Track("Right").Move(0, new(Far * 1.6f, 0, 0)).Move(0.35f, default, Ease.OutCubic),
        new Track("You").Move(0, new(-Far, 0, 0)).Move(0.3f, new(-Far, 0, 0)).Move(0.7f, default, Ease.OutBack),
        new Track("Opponent").Move(0, new(Far, 0, 0)).Move(0.3f, new(Far, 0, 0)).Move(0.7f, default, Ease.OutBack)) { IsRealTime = true };

    /// <summary>
    /// A field initialiser cannot refer to other instance fields, so the sides are put together
    /// here, once their labels, abilities and models exist.
    /// </summary>
    public PvPIntroPanel()
    {
        player1Parent = Side(player1Name, player1Abilities, player1Character);
        player2Parent = Side(player2Name, player2Abilities, player2Character);
    }

    /// <summary>
    /// Null until OnCreated has run, although its type does not say so.
    /// </summary>
    public static PvPIntroPanel Instance { get; private set; } = null!;

    /// <summary>
    /// Everything is set before the view is asked for, because opening the panel plays at once with
    /// whatever is bound. A fighter without a photonPlayer gets an empty name.
    /// </summary>
    public void StartIntro(PhotonPlayerManager player1, PhotonPlayerManager player2)
    {
        player1Parent.IsActive = player2Parent.IsActive = true;
        (player1Name.Text, player2Name.Text) = (player1.photonPlayer?.Nickname ?? "", player2.photonPlayer?.Nickname ?? "");
        player1Abilities.Setup(player1);
        player2Abilities.Setup(player2);
        player1Character.SetNetworkState(player1);
        player2Character.SetNetworkState(player2);
        // If player2 is the local one, player2Parent becomes "you": it goes to the left edge and
        // takes the track that starts at -1500, so it enters from its own side. The tracks are
        // bound with each start, since the next duel may number the two the other way round.
        var (you, opponent) = player1.IsLocalPlayer() ? (player1Parent, player2Parent) : (player2Parent, player1Parent);
        (you.Get<Element>()!.Spot, opponent.Get<Element>()!.Spot) = (Spot.LeftEdge, Spot.RightEdge);
        director.Bind("You", you);
        director.Bind("Opponent", opponent);
        // Whatever the player was in the middle of, from here "back" leads into the fight.
        ViewManager.instance.ChangeViewWhenFree(viewName.PvPIntro, addCurrentToStack: false,
            viewChangedCallback: () => ViewManager.instance.SetWayBack(viewName.PvPView));
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        // An earlier countdown leaves the clock showing, and the director has to be wound back for
        // the entrance to play again.
        clock.IsHidden = true;
        director.Time = 0;
        director.Play();
        StartRoutine(IntroRoutine());
    }

    /// <summary>
    /// A countdown still running would otherwise go on after the panel has closed, and could lead
    /// the player into the fight.
    /// </summary>
    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        StopRoutines();
    }

    /// <summary>A duel that is over by then, because somebody has left it, does not begin.</summary>
    IEnumerator<Wait> IntroRoutine()
    {
        yield return Wait.Seconds(Seconds - CountFrom);
        for (var left = CountFrom; left > 0; left--)
        {
            (count.Text, clock.IsHidden) = ($"{left}", false);
            // A shrinking still under way would pull against the new one. Each number starts at
            // 1.8 times its size and has settled after a quarter of its second.
            clock.Place.StopTweens();
            clock.Place.LocalScale = new(1.8f);
            clock.Place.ScaleTo(1, 0.25f).Ease(Ease.OutCubic).RealTime();
            App.Definitions.Find<SoundData>("swap")?.PlaySound();
            yield return Wait.Seconds(1);
        }
        if (PvPManager.Instance.PvPInProgress && !PvPManager.matchComplete) ViewManager.instance.ChangeViewWhenFree(viewName.PvPView, addCurrentToStack: false);
        // Cleared whether or not the duel begins.
        PhotonManager.Instance.PVP_READY = false;
    }

    SceneObject Build() => new SceneObject("Duel Intro", new Element { Spot = Spot.All, Order = 2, TakesTouch = true, ClipsChildren = true },
        new ViewElement { In = Entrance.Fade with { Seconds = 0.1f } }, director, this).With(
        left, right, player1Parent, player2Parent, new SceneObject("clock", clock).With(new SceneObject("count", count)));

    /// <summary>
    /// The half is held at its inner edge: side -1 gives x = 1, its right edge, and side 1 gives x
    /// = 0. With that point in the middle of the screen as the pivot, both turn about the same
    /// spot, and their slanted edges stay together.
    /// </summary>
    static SceneObject Half(string name, int side, Color color)
    {
        var edge = new Spot(side < 0 ? 1 : 0, 0.5f);
        var half = new SceneObject(name, new Element { Spot = Spot.Middle with { Pivot = edge.Pivot }, Size = new(2200, 2600) }).With(
            new SceneObject("ground",
                new Panel { Spot = Spot.All, Color = Color.Lerp(Style.Ground, color, 0.5f), LowerColor = Color.Lerp(Style.Ground, color, 0.1f),
                Shadow = Color.Black.WithAlpha(0.6f), ShadowSize = 50 }),
            new SceneObject("edge", new Panel { Spot = edge, Size = new(12, 2600), Color = color }));
        half.Place.LocalRotation = Turn.Euler(0, 0, Slant);
        return half;
    }

    static SceneObject Side(Label name, PvPAbilityDisplay abilities, CharacterUI hero) =>
        new SceneObject("fighter", new Element { Size = new(860, 0), Flow = new Column { Gap = 16, Padding = new(0, 60) } }).With(
            new SceneObject("hero", new ModelBox { Share = 1, View = new View { FieldOfView = 24 }.Towards(new(0, 2.7f, 0), 16.5f, 180, 2) })
                .With(hero.Object.At(default, 10)),
            new SceneObject("name", name), abilities.Build());

    static Label NameLabel() =>
        new() { IsPlain = true, TypeSize = Style.Title, Weight = TypeWeight.Bold, Outline = Style.Ground, OutlineWidth = 8, Size = new(0, 84) };

    /// <summary>
    /// Each side needs a model of its own. Whose hero it shows is decided in StartIntro through
    /// SetNetworkState, so the model is told not to take the local player by itself.
    /// </summary>
    static CharacterUI Model()
    {
        var hero = HeroRig.MenuModel.Build().Get<CharacterUI>()!;
        hero.SetLocalPlayerOnStart = false;
        return hero;
    }
}
