/*
 * Builds the quest robot and runs what happens on its pad. Build lets RobotLook make the figure,
 * the pad and the sign, and keeps the last two in fields; OnStart then hooks the greeting and the
 * farewell to the pad, so Build has to come first. Stepping on the pad holds the hero still while
 * the sign greets, and then opens the quest view if the game is still in free roam. The pad's own
 * action opens the same view.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

/// <summary>A letter box that delivers work. It holds on to whoever comes until the quests are on the table.</summary>
public sealed class QuestBot : Component
{
    const float GreetingTime = 1, FarewellTime = 0.2f;

    static readonly Surface gold = Paint.Light("#FFC64A");

    static readonly Model model = new("Quest Bot")
    {
        Cylinder(0.9f, 0.3f, 0.8f).At(0, 0.2f, 0).In(Paint.Frame), Cylinder(0.26f, 1.5f).At(0, 0.9f, 0).In(Paint.Steel),
        new Model("Body", 0, 1.7f, 0)
        {
            Box(2, 1.5f, 1.7f, 0.12f).At(0, 0.7f, 0).In(Paint.Yellow), Cylinder(0.86f, 2, soft: 0.1f, sides: 16).At(0, 1.44f, 0).Turned(0, 0, 90)
                .In(Paint.Yellow), Both(Ring(0.9f, 0.2f, 0.84f, 16).At(0.94f, 1.44f, 0).Turned(0, 0, 90).In(Paint.Frame)),
            new Model("Head", 0, 1.4f, 0.5f) { Box(1.5f, 0.56f, 0.5f, 0.3f).At(0, 0.1f, 0.34f).In(Paint.Dark),
                Both(Cylinder(0.16f, 0.1f, sides: 10).At(0.36f, 0.1f, 0.6f).Turned(90, 0, 0).In(gold)) },
            new Model("Slot", 0, 0.6f, 0.9f)
                { Box(1.5f, 0.18f, 0.14f, 0).In(Paint.Frame),
                new Model("Letter") { Box(1.2f, 0.08f, 0.9f, 0).In(Paint.Shell), Box(0.2f, 0.1f, 0.2f, 0).At(0, 0.02f, 0.2f).In(Paint.Red) } },
            new Model("Flag", 1.1f, 0.8f, -0.2f) { Box(0.14f, 1.5f, 0.2f, 0).At(0.06f, 0.66f, 0).In(Paint.Steel),
                Box(0.16f, 0.6f, 0.9f, 0.1f).At(0.06f, 1.2f, 0.4f).In(Paint.Red) },
            new Model("Arm_Right", 1.1f, 0.4f, 0.3f) { Capsule(0.16f, 1.1f).At(0.2f, -0.4f, 0.1f).Turned(0, 0, 20).In(Paint.Frame),
                Sphere(0.28f, 8).At(0.4f, -0.9f, 0.14f).In(Paint.Shell) },
            new Model("Mark", 0, 3.5f, 0) { Cylinder(0.24f, 1.1f, 1.5f).At(0, 0.6f, 0).In(gold), Sphere(0.26f, 10).At(0, -0.3f, 0).In(gold) },
        },
    };

    /// <summary>It puts out a letter, thinks again, and takes it back.</summary>
    static readonly Clip idle = new Clip(4, pose =>
    {
        var round = MathF.Tau * pose.Part;
        // The letter rests at -0.4 and comes out only while the sine is positive: 0.1 at a quarter
        // of the loop, and -0.4 throughout the second half.
        pose.Shift("Letter", 0, 0, 0.5f * MathF.Max(0, MathF.Sin(round)) - 0.4f);
        // The flag swings between 0 and -100 degrees, and stands upright at the moment the letter
        // is furthest out.
        pose.Turn("Flag", -50 + 50 * MathF.Sin(round), 0, 0);
        pose.Turn("Body", 3 * MathF.Sin(round * 2), 0, 0);
        pose.Shift("Mark", 0, 0.24f * MathF.Sin(round * 2), 0);
        pose.Turn("Mark", 0, 360 * pose.Part, 0);
    }) { IsLoop = true };

    /// <summary>
    /// The face is set into the box, hence 16 degrees of turning and not the usual 50. The mark's
    /// joint is 1.7 + 3.5 = 5.2 up, or 6.5 at the default Size of 1.25, and the sign at 9.4 clears
    /// it.
    /// </summary>
    internal static readonly RobotLook look = new(model, idle) { Voice = "quest_bot", Light = gold, Height = 9.4f, FaceLimit = 16 };

    public static readonly Template Template = new("Quest Robot", () => new QuestBot().Build());

    public InteractiveItem _interactPad = null!;
    public WorldSign _worldText = null!;

    public void ShowGreeting() => StartRoutine(Greet());

    public void ShowFarewell() => StartRoutine(ShowUIText(CVLocalization.GetTranslation("Bye!"), FarewellTime));

    /// <summary>
    /// Only hands back the sign's routine; the caller has to start it, as ShowGreeting's routine
    /// and ShowFarewell do.
    /// </summary>
    public IEnumerator<Wait> ShowUIText(string message, float duration) => _worldText.Show(message, duration);

    /// <summary>
    /// Without a quest manager the comparison is null == true, which is false, so the ordinary
    /// greeting is chosen. The English sentence is itself the term that gets translated.
    /// </summary>
    public string GetGreetingMessage() =>
        CVLocalization.GetTranslation(_SCRIPTS.Quest.QuestManager.Instance.OrNone()?.HasCompletedQuest() == true
            ? "Hey! I have something for you, friend!" : "Hello, Friend! Need a Quest?");

    protected override void OnStart()
    {
        // RobotLook.Build has already put its own handler on this event for the hop and the voice;
        // this one adds the text and the quest view.
        _interactPad.E_shipEntered += ShowGreeting;
        _interactPad.E_shipLeft += ShowFarewell;
    }

    SceneObject Build()
    {
        // A single action makes RobotLook.Build set UsesInteractiveButton on the pad; a second one
        // would turn that off.
        var open = new InteractiveAction { title = nameof(viewName.questView), icon = Icons.Quests };
        open.action.Bind(OpenQuests);
        return look.Build(this, "Quest Robot", out _interactPad, out _worldText, open)
            .With(new CustomUINotification(badges => badges.HasQuestNotification).BuildOver(look.Height));
    }

    static void OpenQuests() => ViewManager.instance.ChangeView(viewName.questView);

    /// <summary>Whatever ends the greeting, the hero can go again.</summary>
    IEnumerator<Wait> Greet()
    {
        // The hero is kept in a local, so the one that is released at the end is the one that was
        // held, even if localHero changes during the wait. There has to be a hero by now: the "!"
        // checks nothing.
        var hero = HeroManager.localHero!;
        hero.restrictMovement = true;
        // The finally block of an iterator runs when it ends, when it throws and when it is
        // disposed, so the hold does not depend on the greeting being read to its end.
        try
        {
            yield return Wait.For(StartRoutine(ShowUIText(GetGreetingMessage(), GreetingTime)));
            // An opponent may have been found meanwhile.
            if (Game.CurrentGameMode == GameMode.FreeRoam) OpenQuests();
        }
        finally
        {
            hero.restrictMovement = false;
        }
    }
}
