namespace Corvane.Engine;

/// <summary>
/// Lets the arrow keys lead from button to button on the screen that stands on this object, and Enter press the one they have come to. They begin at the one
/// that Enter presses anyway, or where a list with <see cref="ArrowKeys"/> of its own ends; whoever comes back to such a list goes on in it. On a slider, left
/// and right set it. The mouse takes over wherever it moves.
/// </summary>
public sealed class ButtonKeys : KeyTouch
{
    /// <summary>How much further away a button seems that does not lie straight ahead.</summary>
    const float Aside = 3;

    /// <summary>How far a key sets a slider.</summary>
    const float SliderStep = 0.1f;

    /// <summary>
    /// A box asks about something else each time, and so begins anew whenever it opens. Its way back is one of its answers; on a screen it is left to
    /// its own key.
    /// </summary>
    public bool IsBox { get; init; }

    readonly List<Button> buttons = [];
    readonly List<Slider> sliders = [];

    /// <summary>Where the keys can come to: what can be pressed or set now, and what is only scrolled out of sight.</summary>
    readonly List<Element> stops = [];

    readonly List<ArrowKeys> lists = [];
    Element? chosen;

    /// <summary>Where the last one was, for whoever goes on when it is gone.</summary>
    Rect? place;

    (ArrowKeys List, int Current)? pressedIn;

    /// <summary>The button that Enter presses; none while the screen is covered or closed.</summary>
    internal Element? Chosen => chosen.OrNone() is { } button && CanReach(button) ? button : null;

    internal override int Rank => 1;

    internal override bool Press(Key key)
    {
        if (key == Key.Enter) return PressChosen();
        var way = key switch { Key.Left => -Vector2.UnitX, Key.Right => Vector2.UnitX, Key.Up => -Vector2.UnitY, Key.Down => Vector2.UnitY, _ => default };
        if (way == default) return false;
        if (way.X != 0 && Chosen is Slider slider) slider.Value += way.X * SliderStep;
        else if (!FindStops()) return false;
        else if (FindNext(way) is { } next) Choose(next);
        return true;
    }

    internal override void Lift(Key key)
    {
        if (key == Key.Enter) Release();
    }

    internal override void Follow(Keys keys)
    {
        if (pressedIn is { } pressed && pressed.List.Current != pressed.Current || IsBox && place is not null && Get<ViewElement>() is { IsShown: false })
            Forget();
    }

    /// <summary>The arrow keys begin anew.</summary>
    public void Forget() => (chosen, place, pressedIn) = (null, null, null);

    bool PressChosen()
    {
        if (Chosen is not { } button) return false;
        if (button is Slider) return true;
        pressedIn = button.Object.GetAbove<ArrowKeys>() is { } list ? (list, list.Current) : null;
        return Hold(button);
    }

    bool FindStops()
    {
        buttons.Clear();
        sliders.Clear();
        stops.Clear();
        Object.CollectBelow(buttons);
        Object.CollectBelow(sliders);
        foreach (var button in buttons)
            if (button is { IsOn: true, IsInteractive: true, Object.Element: { } element } && (IsBox || !HasKey(element, Key.Escape))) stops.Add(element);
        foreach (var slider in sliders)
            if (slider.IsInteractive) stops.Add(slider);
        stops.RemoveAll(element => !element.IsShown || !CanReach(element) && !IsScrolledAway(element));
        return stops.Count > 0;
    }

    Element? FindNext(Vector2 way)
    {
        if (Chosen is { } from) return FindNearest(from.CanvasArea, way);
        if (place is { } last) return FindNearest(last, default);
        lists.Clear();
        Object.CollectBelow(lists);
        if (lists.Find(list => list.HasKeys) is { } list) return FindBeside(list, way);
        if (FindMain() is not { } main) return stops.MinBy(element => element.CanvasArea.Start.Length());
        // Of two answers side by side the main one is as good as framed.
        return way.X != 0 && FindNearest(main.CanvasArea, way) is { } other ? other : main;
    }

    /// <summary>From things side by side one also comes up or down to what stands in line with them, and not only past the last.</summary>
    Element? FindBeside(ArrowKeys list, Vector2 way)
    {
        var area = list.Object.Get<Element>()!.CanvasArea;
        if (FindNearest(area, way, except: list.Object) is { } beside) return beside;
        if (!list.IsRow || way.Y == 0) return null;
        var inLine = FindMain() is { } main && !main.Object.IsWithin(list.Object) ? main : FindNearest(area, default, except: list.Object);
        return inLine?.CanvasArea is { } other && other.Start.Y < area.End.Y && other.End.Y > area.Start.Y ? inLine : null;
    }

    Element? FindMain() => stops.Find(element => HasKey(element, Key.Enter));

    /// <summary>The nearest in a direction, or in any.</summary>
    Element? FindNearest(Rect from, Vector2 way, SceneObject? except = null)
    {
        var (nearest, least) = ((Element?)null, float.PositiveInfinity);
        foreach (var element in stops)
        {
            if (element == chosen || except is not null && element.Object.IsWithin(except)) continue;
            var area = element.CanvasArea;
            // What stands beside the larger one does not lie above or below it.
            if (way != default && Vector2.Dot(area.Middle - from.Middle, way) < Vector2.Dot(Vector2.Max(from.Size, area.Size), Vector2.Abs(way)) / 2) continue;
            var gap = Vector2.Max(Vector2.Max(area.Start - from.End, from.Start - area.End), default);
            // Left and right stay in the row, more or less.
            if (way.X != 0 && gap.Y > MathF.Min(from.Height, area.Height) / 2) continue;
            var ahead = MathF.Abs(Vector2.Dot(gap, way));
            var distance = way == default ? Vector2.Distance(area.Middle, from.Middle)
                : ahead + Aside * (gap.X + gap.Y - ahead) + Vector2.Distance(area.Middle, from.Middle) / 8;
            if (distance < least) (nearest, least) = (element, distance);
        }
        return nearest;
    }

    void Choose(Element button)
    {
        if (button.Object.GetAbove<ArrowKeys>() is { HasKeys: true })
        {
            Forget();
            return;
        }
        (chosen, pressedIn) = (button, null);
        for (var view = button.Object.Parent?.GetAbove<ScrollView>(); view is not null; view = view.Object.Parent?.GetAbove<ScrollView>())
            if (!view.Shows(button)) view.Centre(button);
        place = button.CanvasArea;
    }

    static bool HasKey(Element button, Key key) => button.Get<KeyTouch>() is { IsOn: true } touch && touch.Key == key;

    static bool IsScrolledAway(Element element) =>
        element.Object.Parent?.GetAbove<ScrollView>() is { } view && !view.Area.Contains(view.FromPixels(element.MiddlePixel)) && CanReach(view);
}
