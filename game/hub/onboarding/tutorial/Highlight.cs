using Corvane.UI;

namespace Corvane;

/// <summary>Light around the control that the player is to use next. It goes when it is destroyed, or with the control.</summary>
static class Highlight
{
    public const string Name = "next control";

    const float Reach = 18, Width = 6;

    /// <summary>How far a wave runs out from the control, however large that is, and for how long. In a list, which would cut it, it runs inwards.</summary>
    const float Wave = 64, WaveTime = 1;

    public static SceneObject On(SceneObject control, float scale = 1)
    {
        var isInList = control.GetAbove<ScrollView>() is not null;
        var reach = isInList ? 0 : Reach;
        var corner = (control.Get<Panel>()?.Corner ?? Style.WideCorner) + reach / 2;
        var pulse = Ring(corner, reach);
        var made = new SceneObject(Name, Ring(corner, reach)).With(new SceneObject("pulse", pulse));
        made.Place.LocalScale = new(scale);
        control.With(made);
        // The name of its key lies on its edge.
        control.Find("key")?.SetSiblingIndex(control.Children.Length);
        pulse.SizeTo(new(isInList ? -Wave : reach + Wave), WaveTime).Repeat().RealTime();
        pulse.FadeTo(0, WaveTime).Repeat().RealTime();
        return made;
    }

    /// <summary>Opens a control, and locks it again when something has come of it.</summary>
    public static IEnumerator<Wait> Use(Button control, Func<bool> isDone, float scale = 1)
    {
        if (isDone()) yield break;
        var light = On(control.Object, scale);
        // There is only one thing to do, so Enter does it, whatever it is.
        var key = new KeyTouch { Key = Key.Enter };
        control.Object.Add(key);
        ViewInteractionHelper.ToggleUIButtonTouchEnabled(control, true);
        yield return Wait.Until(isDone);
        // Its screen may have thrown it away by now.
        if (!control.Exists()) yield break;
        ViewInteractionHelper.ToggleUIButtonTouchEnabled(control, false);
        light.Destroy();
        key.Destroy();
    }

    static Panel Ring(float corner, float reach) => new()
    {
        Spot = Spot.All, Size = new(reach), IsFree = true, Corner = corner, Color = Color.Clear, Border = Style.Accent, BorderWidth = Width, TakesTouch = false,
    };
}
