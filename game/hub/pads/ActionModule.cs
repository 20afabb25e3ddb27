/*
 * Builds one button for one action of a pad, with icon, title and key, and carries out that action
 * when pressed. ActionPanel creates a module for each offer and destroys its object when the
 * offers change.
 */
using Corvane.UI;

/// <summary>One of several things that a pad offers.</summary>
public sealed class ActionModule : Component
{
    public InteractiveAction? action;

    /// <summary>The player has chosen it.</summary>
    public event Action<InteractiveAction>? InteractiveActionInvoked;

    public SceneObject Build(InteractiveAction action, Key key)
    {
        this.action = action;
        var ground = new Panel
        {
            Size = new(0, 84), FitsWidth = true, Corner = 42, Flow = new Row { Gap = 14, Padding = new(32, 0) },
            Color = Color.Lerp(Style.Accent, Color.White, 0.3f), LowerColor = Color.Lerp(Style.Accent, Style.Rare, 0.35f),
            Shadow = Style.Accent.WithAlpha(0.4f), ShadowSize = 28,
        };
        // Stays usable after a click, so the same offer can be taken several times in a row.
        var button = new CVButton { disableAfterClick = false };
        button.Clicked.Bind(OnButtonPress);
        // The title gets the term itself, not the translated Title, and leaves the wording to the
        // Wording component.
        var made = new SceneObject("action", ground, new KeyTouch { Key = key }, button, this).With(
            new SceneObject("icon", new ImageBox { Size = new(40), Image = action.Icon, Color = Style.Ground }),
            new SceneObject("title",
                new Label { TypeSize = Style.Body, Weight = TypeWeight.Bold, Color = Style.Ground, FitsWidth = true, Size = new(0, 40) },
                new Wording(action.title)),
            Parts.KeyCap(key));
        made.Find("key")!.Get<Element>()!.IsFree = true;
        return made;
    }

    /// <summary>
    /// The action runs first, so listeners to the event hear of the choice after its handlers have
    /// been called.
    /// </summary>
    public void OnButtonPress()
    {
        if (action is null) return;
        action.InvokeAction();
        InteractiveActionInvoked.Raise(action);
    }
}
