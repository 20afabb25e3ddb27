/// <summary>
/// The base of robots that one can talk to. Each stands before a pad, whose actions say what it is there for; it may greet whoever steps on it.
/// </summary>
public abstract class VendorBot : Component
{
    /// <summary>What robots in operations are like that come in the shape of a loot bot: they look at the player, and are heard all around.</summary>
    const float Height = 6.4f, Size = 1.9f, PadRadius = 9, Yaw = 180;

    static readonly Clip sway = new(2.4f, pose =>
    {
        pose.Shift("Body", 0, 0.1f * MathF.Sin(MathF.Tau * pose.Part), 0);
        pose.Turn("Body", 0, 9 * MathF.Sin(MathF.Tau * pose.Part), 0);
    }) { IsLoop = true };

    public InteractiveItem _interactPad = null!;
    public WorldSign _worldText = null!;

    /// <summary>Who speaks.</summary>
    public string Name = "";

    public virtual void ShowGreeting() { }
    public virtual IEnumerator<Wait> ShowSequence() { yield return Wait.NextFrame; }
    public virtual void ShowFarewell() { }
    public virtual IEnumerator<Wait> HideSequence() { yield return Wait.NextFrame; }

    /// <summary>Puts a line on its sign, where it stays.</summary>
    public virtual IEnumerator<Wait> ShowUIText(string message, float duration) => _worldText.Open(message);

    protected override void OnStart()
    {
        _interactPad.E_shipEntered += ShowGreeting;
        _interactPad.E_shipLeft += ShowFarewell;
    }

    /// <summary>Says some lines by their terms; over when the player has read them.</summary>
    protected IEnumerator<Wait> Say(params string[] terms) => SayAs(Name, terms);

    /// <summary>Robots that look like loot bots are named like them, in every language; the others have their own names.</summary>
    protected static IEnumerator<Wait> SayAs(string speaker, params string[] terms) =>
        NPCManager.Instance.ShowMessagesRoutine(new(App.Texts.Has(speaker) ? App.Texts.Find(speaker) : speaker,
            Array.ConvertAll(terms, CVLocalization.GetTranslation)));

    /// <summary>Stands a robot of an operation on its pad.</summary>
    protected static SceneObject Build(VendorBot bot, Model look, params ReadOnlySpan<InteractiveAction> actions) =>
        bot.Stand(new RobotLook(look, sway) { Height = Height, Size = Size, Yaw = Yaw, Face = "Body", PadRadius = PadRadius, PadAhead = 0,
            Voice = "bot_beeps" }, actions);

    private protected SceneObject Stand(RobotLook look, params ReadOnlySpan<InteractiveAction> actions) =>
        look.Build(this, Name, out _interactPad, out _worldText, actions);

    /// <summary>Stands a robot before a pad that leads to a view.</summary>
    private protected SceneObject Stand(RobotLook look, viewName view, Icon icon, params ReadOnlySpan<InteractiveAction> others)
    {
        var change = new ChangeView { changeToView = view };
        var built = Stand(look, [Offer(view.ToString(), icon, change.OnButtonPress), .. others]);
        _interactPad.Object.Add(change);
        return built;
    }

    protected static InteractiveAction Offer(string title, Icon icon, Action action)
    {
        var offer = new InteractiveAction { title = title, icon = icon };
        offer.action.Bind(action);
        return offer;
    }
}
