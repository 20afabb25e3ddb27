using Corvane.UI;

namespace Corvane;

/// <summary>Lets the player touch only what a step of the tutorial asks for.</summary>
public static class ViewInteractionHelper
{
    /// <summary>What is left of a control of the display that does nothing yet.</summary>
    const float LockedOpacity = 0.45f;

    public static void ToggleMainViewTouchEnabled(bool on, bool includeChildButtons = false)
    {
        if (includeChildButtons) ToggleViewTouchEnabled(viewName.mainView, on);
    }

    /// <summary>All buttons of a view, also while it is hidden.</summary>
    public static void ToggleViewTouchEnabled(viewName name, bool on)
    {
        foreach (var element in ViewManager.instance.views.Find(view => view.name == name)?.elements ?? []) ToggleAllButtonsTouchEnabled(element.Object, on);
    }

    /// <summary>Switches a button with whatever else listens to touches beside it. Locked, it stays so when its panel opens or its screen enables it.</summary>
    public static void ToggleUIButtonTouchEnabled(Button button, bool touchEnabled)
    {
        button.Get<AbilityButton>()?.IsEnabled = touchEnabled;
        button.Get<ShootButton>()?.IsEnabled = touchEnabled;
        button.Get<Element>()?.IsTouchable = touchEnabled;
        if (button is CVButton own) own.Switch(touchEnabled);
        else button.IsInteractive = touchEnabled;
        // The controls of the display, as far as they do not come and go by themselves.
        if (button is not CVButton && button.Get<KeyTouch>() is not null && button.Get<ForFingers>() is null)
            button.Get<Element>()!.Opacity = touchEnabled ? 1 : LockedOpacity;
    }

    public static void ToggleAllButtonsTouchEnabled(SceneObject parentTarget, bool on)
    {
        var buttons = new List<Button>();
        parentTarget.CollectBelow(buttons, withInactive: true);
        foreach (var button in buttons) ToggleUIButtonTouchEnabled(button, on);
    }

    /// <summary>The button of a view that leads somewhere.</summary>
    public static Button FindWay(viewName from, Func<ChangeView, bool> leads)
    {
        var ways = new List<ChangeView>();
        foreach (var element in ViewManager.instance.views.Find(view => view.name == from)!.elements) element.Object.CollectBelow(ways, withInactive: true);
        return ways.Find(way => leads(way))!.Get<Button>()!;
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
