using Corvane;
using Corvane.UI;

/// <summary>The base of robots that one can talk to. Each stands on a pad, whose actions say what it is there for; it may greet whoever steps on it.</summary>
public abstract class VendorBot : Component
{
    const float SignTime = 0.15f, PadRadius = 6, Height = 6.4f, Size = 1.9f;

    /// <summary>It looks at the player.</summary>
    const float Yaw = 180;

    static readonly Clip idle = new(2.4f, pose =>
    {
        pose.Shift("Body", 0, 0.1f * MathF.Sin(MathF.Tau * pose.Part), 0);
        pose.Turn("Body", 0, 9 * MathF.Sin(MathF.Tau * pose.Part), 0);
    });

    public InteractiveItem _interactPad = null!;
    public WorldSign _worldText = null!;

    /// <summary>Who speaks.</summary>
    public string Name = "";

    public virtual void ShowGreeting() { }
    public virtual IEnumerator<Wait> ShowSequence() { yield return Wait.NextFrame; }
    public virtual void ShowFarewell() { }
    public virtual IEnumerator<Wait> HideSequence() { yield return Wait.NextFrame; }

    public virtual IEnumerator<Wait> ShowUIText(string message, float duration)
    {
        _worldText.Text = message;
        _worldText.Place.LocalScale = Vector3.Zero;
        yield return Wait.For(_worldText.Place.ScaleTo(1, SignTime));
    }

    protected override void OnStart()
    {
        _interactPad.E_shipEntered += ShowGreeting;
        _interactPad.E_shipLeft += ShowFarewell;
    }

    /// <summary>Says some lines by their terms; over when the player has read them.</summary>
    protected IEnumerator<Wait> Say(params string[] terms) => NPCManager.Instance.ShowMessagesRoutine(new(Name, Array.ConvertAll(terms, CVLocalization.GetTranslation)));

    /// <summary>Stands a robot on its pad.</summary>
    protected static SceneObject Build(VendorBot bot, Model look, params ReadOnlySpan<InteractiveAction> actions)
    {
        var pad = InteractiveItem.Build(PadRadius, actions[0]);
        bot._interactPad = pad.Get<InteractiveItem>()!;
        (bot._interactPad.Actions, bot._interactPad.UsesInteractiveButton) = ([.. actions], actions.Length == 1);
        var model = new SceneObject("Model", new Figure(look), new SceneryMotion(idle)).At(default, Yaw);
        model.Place.LocalScale = new(Size);
        var built = new SceneObject(bot.Name, new CapsuleCollider { Radius = 2, Height = 8, Centre = new(0, 3, 0) }, Obstacle.Round(2), bot).With(model, pad);
        bot._worldText = WorldSign.Over(built, Height, Icons.Quests, Style.Accent);
        return built;
    }

    protected static InteractiveAction Offer(string title, Icon icon, Action action)
    {
        var offer = new InteractiveAction { title = title, icon = icon };
        offer.action.Bind(action);
        return offer;
    }
}
