namespace Corvane.UI;

/// <summary>
/// The parts that all screens are put together from, in the one look of the game. They are plain objects: change what they return where a screen needs more.
/// </summary>
public static class Parts
{
    /// <summary>An invisible rectangle that holds others.</summary>
    public static SceneObject Frame(string name, Spot spot, Vector2 position, Vector2 size, Flow? flow = null) =>
        new(name, new Element { Spot = spot, Position = position, Size = size, Flow = flow });

    /// <summary>The dark translucent ground of a screen or a part of the display.</summary>
    public static Panel Panel(float corner = Style.WideCorner) => new()
    {
        Color = Color.Lerp(Style.Panel, Style.Line.WithAlpha(Style.Panel.A), 0.22f), LowerColor = Style.Panel, Corner = corner,
        Border = Style.Line.WithAlpha(0.9f), Shadow = Color.Black.WithAlpha(0.35f), ShadowSize = 28, ShadowDrop = 8,
    };

    /// <summary>The same for what opens over a screen, whose words would be read among its own.</summary>
    public static Panel Cover()
    {
        var ground = Panel();
        (ground.Color, ground.LowerColor) = (ground.Color.WithAlpha(1), Style.Panel.WithAlpha(1));
        return ground;
    }

    public static Label Text(string text, float size = Style.Body, Color? color = null, TypeWeight weight = TypeWeight.Medium) =>
        new() { Text = text, TypeSize = size, Color = color ?? Style.Text, Weight = weight, Across = Align.Start, Size = new Vector2(0, size * 1.3f) };

    /// <summary>A text by its term, always in the player's language.</summary>
    public static SceneObject Words(string term, float size = Style.Body, Color? color = null, TypeWeight weight = TypeWeight.Medium, bool wraps = false)
    {
        var label = Text("", size, color, weight);
        (label.Wraps, label.FitsHeight, label.FitsWidth) = (wraps, wraps, !wraps);
        return new SceneObject(term, label, new Wording(term));
    }

    /// <summary>Others side by side, as high as the highest.</summary>
    public static SceneObject Row(params ReadOnlySpan<SceneObject> content) =>
        new SceneObject("row", new Element { FitsHeight = true, Flow = new Row { Gap = 20 } }).With(content);

    /// <summary>The buttons at the foot of a box: they share its width.</summary>
    public static SceneObject Pair(params ReadOnlySpan<SceneObject> buttons)
    {
        foreach (var button in buttons) button.Wide();
        return Row(buttons);
    }

    /// <summary>Others below each other, as high as all of them.</summary>
    public static SceneObject Column(params ReadOnlySpan<SceneObject> content) =>
        new SceneObject("column", new Element { FitsHeight = true, Flow = new Column { Gap = 16 } }).With(content);

    /// <summary>A window on more than there is room for. What it shows lies in <paramref name="content"/>, which stretches with it.</summary>
    public static SceneObject Scroll(SceneObject content)
    {
        var inner = content.Get<Element>()!;
        (inner.Spot, inner.FitsHeight) = (Spot.TopEdge, true);
        return new SceneObject("scroll", new ScrollView { Share = 1 }).With(content);
    }

    /// <summary>
    /// Takes away what lies in an object and puts in one thing for each item, as a list does whenever it opens. The first ones come in one after the other.
    /// </summary>
    public static void Fill<T>(this SceneObject parent, IEnumerable<T> items, Func<T, SceneObject> make)
    {
        const int MostDelayed = 16;
        const float SecondsBetween = 0.02f;
        foreach (var old in parent.Children.ToArray()) old.Destroy();
        var count = 0;
        foreach (var item in items)
        {
            var made = make(item);
            parent.With(made);
            made.Add(new TweenAnimation { way = Entrance.Grow with { Delay = Math.Min(count++, MostDelayed) * SecondsBetween } }).Restart();
        }
    }

    /// <summary>A part of a screen that belongs together, on a ground of its own.</summary>
    public static SceneObject Card(params ReadOnlySpan<SceneObject> content) =>
        new SceneObject("card", new Panel { FitsHeight = true, Color = Style.Ground.WithAlpha(0.6f), Corner = Style.Corner, Border = Style.Line,
            Flow = new Column { Padding = new Edges(28, 24), Gap = 16 } }).With(content);

    /// <summary>A number with its name.</summary>
    public static SceneObject Fact(Icon icon, string term, Label value) =>
        new SceneObject(term, new Panel { Size = new(0, 76), Color = Style.Ground.WithAlpha(0.6f), Corner = Style.Corner, Border = Style.Line,
            Flow = new Row { Gap = 16, Padding = new(22, 0) } }).With(
            new SceneObject("sign", new ImageBox { Image = icon, Size = new(36), Color = Style.Accent }), Words(term, Style.Small, Style.Quiet).Wide(),
            new SceneObject("value", value));

    /// <summary>A sign with a short text: an amount of money, a price, a reward.</summary>
    public static SceneObject Pill(Image icon, Label text, Color? color = null)
    {
        (text.FitsWidth, text.Weight) = (true, TypeWeight.Bold);
        return new SceneObject("pill", new Panel { Size = new Vector2(0, 60), FitsWidth = true, Corner = 30, Color = Style.Panel, Border = Style.Line,
            Flow = new Row { Gap = 12, Padding = new Edges(14, 0, 24, 0) } }).With(
            new SceneObject("icon", new ImageBox { Image = icon, Size = new Vector2(36), Color = color ?? Color.White }), new SceneObject("text", text));
    }

    /// <summary>A thing that one can own, on the colour of its rarity: for grids of items, prizes and offers.</summary>
    public static SceneObject Tile(Image? picture, Color rarity, string note = "", Action? pressed = null)
    {
        var tile = new SceneObject("tile", new Panel { Size = new Vector2(148), Corner = Style.Corner, Color = Color.Lerp(Style.Ground, rarity, 0.12f),
            LowerColor = Color.Lerp(Style.Ground, rarity, 0.42f), Border = rarity.WithAlpha(0.8f), BorderWidth = 3 }).With(
            new SceneObject("picture", new ImageBox { Image = picture, Position = new Vector2(0, -4), Size = new Vector2(picture is Icon ? 76 : 116),
                Color = picture is Icon ? Color.Lerp(rarity, Color.White, 0.55f) : Color.White }),
            new SceneObject("note",
                new Label { Spot = Spot.BottomEdge, Position = new Vector2(0, -8), Size = new Vector2(-20, 26), Text = note, TypeSize = Style.Tiny,
                Weight = TypeWeight.Bold, Across = Align.End }));
        if (pressed is null) return tile;
        var button = new CVButton { disableAfterClick = false };
        button.Clicked.Bind(pressed);
        return With(tile, button, new UIInteractionSoundPlayer());
    }

    /// <summary>A value with its name, as a part of the most that it can be.</summary>
    public static SceneObject Measure(string term, float value, Color color) =>
        new SceneObject(term, new Element { Size = new Vector2(0, 36), Flow = new Row { Gap = 16 } }).With(
            new SceneObject("name", new Label { TypeSize = Style.Small, Color = Style.Quiet, Size = new Vector2(150, 36), Across = Align.Start },
                new Wording(term)),
            new SceneObject("bar", new Bar { Size = new Vector2(0, 14), Share = 1, Value = value, Color = color, Ground = Style.Line }));

    /// <summary>Lets a part take the room that its row or column has left.</summary>
    public static SceneObject Wide(this SceneObject part, float share = 1)
    {
        part.Get<Element>()!.Share = share;
        return part;
    }

    /// <summary>
    /// A button for screens. The main one of a screen carries the accent colour, and Enter presses it. After a click it is locked for a while, unless it is
    /// made to be tapped again and again.
    /// </summary>
    public static SceneObject Button(string term, Action pressed, bool isMain = false, Icon? icon = null, bool isRepeated = false)
    {
        var button = new CVButton { disableAfterClick = !isRepeated };
        button.Clicked.Bind(pressed);
        return Labelled(term, button, isMain, icon);
    }

    /// <summary>A main button with content of its own. Whoever makes one without a price gives it its key too: <see cref="ByEnter"/>.</summary>
    public static SceneObject MainButton(CVButton button, params ReadOnlySpan<SceneObject> content) =>
        new SceneObject("button", Ground(isMain: true, 320), button, new UIInteractionSoundPlayer()).With(content);

    /// <summary>Lets Enter press the button, unless there are several that it could mean. Nothing that costs money is pressed so.</summary>
    public static SceneObject ByEnter(this SceneObject button) => With(button, new KeyTouch { Key = Key.Enter, WantsToBeAlone = true });

    /// <summary>Lets a light run over the button that a screen is about.</summary>
    public static SceneObject Shining(this SceneObject button)
    {
        const float Width = 90, Way = 900, Pause = 4;
        var light = new Panel { Spot = new(new(0, 0), new(0, 1), new(0, 0.5f)), Size = new(Width, 40), Position = new(Way, 0),
            Color = Color.White.WithAlpha(0.32f), TakesTouch = false };
        var run = new TweenAnimation { way = Entrance.From(-Way - 2 * Width, 0) with { Seconds = 0.9f, Ease = Ease.Linear, IsClear = false } };
        var gleam = new SceneObject("gleam", light, run, new UIShine { tween = run, delayBetweenAnimations = Pause });
        gleam.Place.LocalRotation = Turn.Euler(0, 0, 18);
        return button.With(new SceneObject("shine",
            new Panel { Spot = Spot.All, IsFree = true, Color = Color.Clear, Corner = Style.Corner, ClipsChildren = true, TakesTouch = false }).With(gleam));
    }

    /// <summary>Gives a button a sound of its own in place of the common tap.</summary>
    public static SceneObject Sounding(this SceneObject button, string sound)
    {
        button.Get<UIInteractionSoundPlayer>()!.Destroy();
        button.Add(new Audio.CVInteractionSoundPlayer { data = App.Definitions.Find<SoundData>(sound) });
        return button;
    }

    /// <summary>A button that leads to another view.</summary>
    public static SceneObject Link(string term, viewName view, bool isMain = false, Icon? icon = null) =>
        With(Labelled(term, new CVButton { disableAfterClick = false }, isMain, icon), new ChangeView { changeToView = view });

    /// <summary>A button that leads back to the view before.</summary>
    public static SceneObject Back(string term = "Back") =>
        With(Labelled(term, new CVButton { disableAfterClick = false }, isMain: false, icon: null), new ChangeView { goToPrevious = true },
            new KeyTouch { Key = Key.Escape });

    /// <summary>The same as a sign, for the corner of a screen.</summary>
    public static SceneObject BackArrow() =>
        With(Sign(Icons.Back, new CVButton { disableAfterClick = false }), new ChangeView { goToPrevious = true }, new KeyTouch { Key = Key.Escape });

    /// <summary>A small square button with a sign instead of words.</summary>
    public static SceneObject Sign(Icon icon, CVButton button) =>
        new SceneObject("sign", Ground(isMain: false, Style.Tap), button, new UIInteractionSoundPlayer())
            .With(new SceneObject("icon", new ImageBox { Image = icon, Color = Style.Text, Size = new Vector2(42) }));

    /// <summary>Tabs with their pages below them. Each page gets all the room that is left.</summary>
    public static SceneObject Tabs(params ReadOnlySpan<(string Term, Icon? Icon, SceneObject Page)> tabs)
    {
        var menu = new TabMenu();
        var made = new SceneObject("tabs", new Element { Share = 1, Flow = new Column { Gap = 24 } }, menu);
        var row = Row();
        made.With(row);
        foreach (var (term, icon, page) in tabs)
        {
            var content = page.Get<TabContent>() ?? page.Add(new TabContent());
            (page.Get<Element>()!.Share, page.IsActive) = (1, false);
            row.With(Tab(menu, content, term, icon));
            made.With(page);
        }
        return made;
    }

    /// <summary>A button that opens a page of a menu.</summary>
    public static SceneObject Tab(TabMenu menu, TabContent content, string term, Icon? icon)
    {
        var (ground, border) = (Ground(isMain: false, 300), new Panel { Spot = Spot.All, IsFree = true, Color = Color.Clear, Corner = Style.Corner,
            Border = Style.Accent, BorderWidth = 4, TakesTouch = false });
        (ground.Color, ground.LowerColor, ground.Border) = (Style.Line.WithAlpha(0.5f), null, Color.Clear);
        var tab = new TabButton { tabContent = content, buttonImage = ground, borderImage = border, defaultColor = ground.Color,
            highlightedButtonColor = Color.Lerp(Style.Line, Style.Accent, 0.25f), sfxData = App.Definitions.Find<SoundData>("swap") };
        menu.tabButtons.Add(tab);
        return Label(new SceneObject(term, ground, new CVButton { disableAfterClick = false }, tab), term, Style.Text, icon)
            .With(new SceneObject("border", border));
    }

    static SceneObject With(SceneObject made, params ReadOnlySpan<Component> parts)
    {
        foreach (var part in parts) made.Add(part);
        return made;
    }

    static SceneObject Labelled(string term, CVButton button, bool isMain, Icon? icon)
    {
        var made = Label(new SceneObject(term, Ground(isMain, 320), button, new UIInteractionSoundPlayer()), term, isMain ? Style.Ground : Style.Text, icon);
        return isMain ? made.ByEnter() : made;
    }

    static SceneObject Label(SceneObject made, string term, Color color, Icon? icon)
    {
        if (icon is not null) made.With(new SceneObject("icon", new ImageBox { Image = icon, Color = color, Size = new Vector2(36) }));
        return made.With(Words(term, Style.Body, color, TypeWeight.Bold));
    }

    static Panel Ground(bool isMain, float width)
    {
        var ground = isMain
            ? new Panel { Color = Color.Lerp(Style.Accent, Color.White, 0.25f), LowerColor = Color.Lerp(Style.Accent, Style.Rare, 0.35f),
                Shadow = Style.Accent.WithAlpha(0.25f) }
            : new Panel { Color = Color.Lerp(Style.Line, Style.Quiet, 0.18f), LowerColor = Style.Line, Border = Style.Quiet.WithAlpha(0.25f) };
        (ground.Corner, ground.Size) = (Style.Corner, new Vector2(width, Style.Tap));
        ground.Flow = new Row { Gap = 12, Padding = new Edges(28, 0), Along = Align.Middle };
        return ground;
    }

    /// <summary>A round button of the display over the world, with the key that presses it.</summary>
    public static SceneObject Round(string name, Icon icon, Spot spot, Vector2 position, float size, KeyTouch key, Color? color = null) =>
        new SceneObject(name,
            new Panel
            {
                Spot = spot with { Pivot = new Vector2(0.5f) }, Position = position, Size = new Vector2(size), Corner = size / 2,
                Color = Color.Lerp(Style.Panel, Style.Line, 0.5f).WithAlpha(0.72f), LowerColor = Style.Panel.WithAlpha(0.72f),
                Border = (color ?? Style.Quiet).WithAlpha(0.55f), BorderWidth = 3, Shadow = Color.Black.WithAlpha(0.3f), ShadowSize = 16, ShadowDrop = 4,
            }, key, new Button(), new CoversSigns())
            .With(new SceneObject("icon", new ImageBox { Image = icon, Color = color ?? Style.Text, Size = new Vector2(size * 0.5f) }), KeyCap(key.Key));

    /// <summary>Shows the key of the button that it lies on.</summary>
    public static SceneObject KeyCap(Key key) =>
        new SceneObject("key", new Panel
        {
            Spot = Spot.Bottom with { Pivot = new Vector2(0.5f) }, Size = new Vector2(0, 34), FitsWidth = true, Flow = new Row { Padding = new Edges(11, 0) },
            Color = Style.Ground.WithAlpha(0.92f), Corner = 10, Border = Style.Quiet.WithAlpha(0.5f), TakesTouch = false,
        }, new ForKeys())
        .With(new SceneObject("name",
            new Label { Text = NameOf(key), TypeSize = Style.Tiny, Weight = TypeWeight.Bold, Color = Style.Text, FitsWidth = true,
            Size = new Vector2(0, 34) }));

    /// <summary>A line to type into.</summary>
    public static SceneObject Field(string hint, Action<string>? submitted = null)
    {
        var field = new TextField { Spot = Spot.All, Size = new Vector2(-48, 0), Hint = hint, HintColor = Style.Quiet.WithAlpha(0.7f),
            CaretColor = Style.Accent, Color = Style.Text };
        field.Submitted += submitted;
        return new SceneObject("field",
            new Panel { Color = Style.Ground.WithAlpha(0.75f), Corner = Style.Corner, Border = Style.Line, Size = new Vector2(400, 80) })
            .With(new SceneObject("text", field));
    }

    public static string NameOf(Key key) => key switch
    {
        >= Key.Digit0 and <= Key.Digit9 => ((char)key).ToString(),
        Key.Escape => "Esc",
        _ => key.ToString(),
    };
}
