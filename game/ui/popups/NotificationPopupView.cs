/*
 * Builds a box with an icon and a label at the foot of the screen and fills it by the type of
 * message. Setup finds the translation term and picks the icon. The ViewElement made in Build
 * brings the box in and hides it after a time, and a tap hides it sooner. The base class finds
 * that element in OnCreated and ties ShowAppearedEffects to its start.
 */
using Corvane.UI;

/// <summary>The box of short messages. It goes by itself, or at a tap.</summary>
public sealed class NotificationPopupView : Notification
{
    const float Seconds = 2.5f;

    /// <summary>Above the buttons that stand at the foot of screens and over play: the next tap may well be meant for one of them.</summary>
    const float Bottom = 320;

    /// <summary>
    /// A type needs an entry here to be told: Setup returns early without one, and label and icon
    /// keep what they held.
    /// </summary>
    static readonly Dictionary<notificationViewName, string> terms = new()
    {
        [notificationViewName.inventoryFull] = "popup_no_inventory_space",
        [notificationViewName.genericError] = "popup_error",
        [notificationViewName.levelTooLow] = "popup_higher_level_required",
        [notificationViewName.stashFull] = "popup_stash_full",
        [notificationViewName.insufficientFunds] = "popup_insufficient_funds",
        [notificationViewName.noUsesRemaining] = "popup_no_uses_remaining",
        [notificationViewName.notEnoughEnergy] = "popup_not_enough_energy",
        [notificationViewName.failedLeaderboardPost] = "popup_failed_updating_score",
    };

    public Label _message = Parts.Text("", Style.Body, weight: TypeWeight.SemiBold);
    public ImageBox _icon = new() { Size = new(48) };
    public Icon _error = Icons.Warning, _generic = Icons.Gear;

    public SceneObject Build()
    {
        var ground = Parts.Panel();
        (ground.Spot, ground.Position, ground.Size, ground.FitsWidth) = (Spot.Bottom, new(0, -Bottom), new(0, 96), true);
        (ground.Flow, ground.Border, ground.BorderWidth, _message.FitsWidth) =
            (new Row { Gap = 20, Padding = new(32, 0) }, Style.Warm.WithAlpha(0.7f), 3, true);
        var button = new Button();
        // The lambda reads uiElement at the tap. It could not be read now, because OnCreated takes
        // it from the object that is only put together below.
        button.Clicked.Bind(() => uiElement.Hide());
        return new SceneObject("Notification", ground, new ViewElement { In = Entrance.From(0, 80) with { Ease = Ease.OutBack }, HidesAfter = Seconds },
            button, this).With(
            new SceneObject("icon", _icon), new SceneObject("text", _message));
    }

    /// <summary>
    /// If no sound of that name is defined, the box appears silently.
    /// </summary>
    public override void ShowAppearedEffects() => App.Definitions.Find<SoundData>("refused")?.PlaySound();

    public override void Setup(notificationViewName type)
    {
        if (!terms.TryGetValue(type, out var term)) return;
        _message.Text = CVLocalization.GetTranslation(term);
        (_icon.Image, _icon.Color) = type == notificationViewName.genericError ? (_generic, Style.Quiet) : (_error, Style.Warm);
    }
}
