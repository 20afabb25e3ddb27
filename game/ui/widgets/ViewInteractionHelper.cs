using Corvane.UI;

namespace Corvane;

/// <summary>Lets the player touch only what a step of the tutorial asks for.</summary>
public static class ViewInteractionHelper
{
    public static void ToggleMainViewTouchEnabled(bool on, bool includeChildButtons = false)
    {
        if (!includeChildButtons || ViewManager.instance.views.Find(view => view.name == viewName.mainView) is not { } main) return;
        foreach (var element in main.elements) ToggleAllButtonsTouchEnabled(element.Object, on);
    }

    public static void ToggleUIButtonTouchEnabled(Button button, bool touchEnabled)
    {
        if (button is CVButton own) own.Switch(touchEnabled);
        else button.IsInteractive = touchEnabled;
    }

    public static void ToggleAllButtonsTouchEnabled(SceneObject parentTarget, bool on)
    {
        var buttons = new List<Button>();
        parentTarget.CollectBelow(buttons);
        foreach (var button in buttons) ToggleUIButtonTouchEnabled(button, on);
    }

    /// <summary>Lets the local hero walk, or makes it stand still at once.</summary>
    public static void ToggleMovement(bool enabled, bool toggleMovementUI = true)
    {
        if (HeroManager.localHero.OrNone() is not { } hero) return;
        hero.restrictMovement = !enabled;
        Controls.instance.speed = 0;
        hero.character.CharacterAnimation.ResetCharacter();
    }
}
