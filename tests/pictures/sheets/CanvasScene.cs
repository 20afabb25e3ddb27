/*
 * Builds a sample interface from fixed values: a display for play, and an inventory screen that
 * lies over it behind a half clear veil. Build adds both to the scene and then puts the sample
 * hero into the model box of the screen. The other methods each return one piece of the tree, and
 * larger pieces are put together from smaller ones. Numbers in texts and the fill of bars are set
 * separately, so they must be changed together.
 */
using Corvane.UI;

namespace Corvane.Pictures;

/// <summary>A display over the world and a screen on top of it, with every kind of element.</summary>
static class CanvasScene
{
    /// <summary>
    /// The order matters: the object called "model" is made by Details and can be found only after
    /// the screen has been added.
    /// </summary>
    public static void Build()
    {
        App.Scenes.Add(Display());
        App.Scenes.Add(Screen());
        SampleHero.Template.Create(App.Scenes.Find("model"));
    }

    /// <summary>
    /// Around places the smaller buttons on two circles about the fire button. On the inner one
    /// they stand 36 degrees apart at radius 226, which makes about 140 from one to the next for
    /// buttons made at 120. The outer one has 20 degrees at radius 364, about 126 for buttons made
    /// at 104.
    /// </summary>
    static SceneObject Display() =>
        Parts.Frame("display", Spot.All, default, default).With(
            Hero(), Goal(), Purse(), Stick(),
            Hit("1,284", new(150, -300), Style.Title, Style.Legendary), Hit("97", new(250, -240), Style.Heading, Style.Text), Hit("MISS", new(0, -130), Style.Body, Style.Quiet),
            Parts.Round("fire", Icons.Fire, Spot.BottomRight, new(-190, -190), 200, new KeyTouch { Key = Key.Space, TakesWorldClicks = true }, Style.Accent),
            Parts.Round("one", Icons.Bolt, Spot.BottomRight, Around(-12, 226), 120, new KeyTouch { Key = Key.Digit1 }, Style.Stunned),
            Parts.Round("two", Icons.Burst, Spot.BottomRight, Around(24, 226), 120, new KeyTouch { Key = Key.Digit2 }, Style.Burned),
            Parts.Round("three", Icons.Drop, Spot.BottomRight, Around(60, 226), 120, new KeyTouch { Key = Key.Digit3 }, Style.Frozen),
            Parts.Round("four", Icons.Shield, Spot.BottomRight, Around(96, 226), 120, new KeyTouch { Key = Key.Digit4 }, Style.Good),
            Cooling(Parts.Round("roll", Icons.Roll, Spot.BottomRight, Around(-8, 364), 104, new KeyTouch { Key = Key.Shift })),
            Parts.Round("vehicle", Icons.Vehicle, Spot.BottomRight, Around(12, 364), 104, new KeyTouch { Key = Key.Q }, Style.Warm));

    /// <summary>
    /// Changes the button it is given and returns the same one, so that it can be wrapped around a
    /// button inside a list of children. The dial's 0.62 and the "3" are fixed and do not run down.
    /// </summary>
    static SceneObject Cooling(SceneObject button)
    {
        button.With(
            new SceneObject("shade", new Dial { Spot = Spot.All, Width = 0, Value = 0.62f, Color = Style.Ground.WithAlpha(0.8f) }),
            new SceneObject("left", new Label { Spot = Spot.All, Text = "3", TypeSize = Style.Heading, Weight = TypeWeight.Bold }));
        // Shade and number were added after the children that the button came with. A high index
        // moves its key sign to a later place among them. The button must have a child called
        // "key".
        button.Find("key")!.SetSiblingIndex(9);
        return button;
    }

    /// <summary>A place on a circle around the fire button, from the left upwards.</summary>
    static Vector2 Around(float degrees, float radius)
    {
        // SinCos returns the sine first, and the names on the left follow that order.
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        // The middle repeats the position of the fire button in Display, and both must change
        // together. Subtracting makes 0 degrees point left and 90 up: 60 degrees at radius 226
        // gives about (-303, -386). A negative angle lies a little below the fire button's height.
        return new Vector2(-190, -190) - new Vector2(cos, sin) * radius;
    }

    /// <summary>
    /// The portrait is 112 wide with corners of 56, which makes it a circle, and it clips the face
    /// to that shape. The level sign has its pivot in its centre and so sits astride the lower
    /// edge, below the middle of the portrait. Name and bars begin at 132, which is 20 to the right
    /// of it. The health bar's 0.74 is 1,284 / 1,735.
    /// </summary>
    static SceneObject Hero() =>
        Parts.Frame("hero", Spot.TopLeft, new(40, 36), new(520, 112)).With(
            new SceneObject("portrait", new Panel { Spot = Spot.Left, Size = new(112), Corner = 56, Color = Style.Line, LowerColor = Style.Ground, Border = Style.Accent, BorderWidth = 4, Shadow = Style.Accent.WithAlpha(0.25f), ClipsChildren = true })
                .With(new SceneObject("face", new ImageBox { Image = ModelImage.Of(SampleHero.Template, new View { FieldOfView = 20 }.Towards(new(0, 3.9f, 0), 8, 155, 8)), Size = new(112) })),
            new SceneObject("level", new Panel { Spot = Spot.BottomLeft with { Pivot = new(0.5f) }, Position = new(56, 0), Size = new(52, 34), Corner = 17, Color = Style.Accent })
                .With(new SceneObject("text", new Label { Spot = Spot.All, Text = "27", TypeSize = 22, Weight = TypeWeight.Bold, Color = Style.Ground })),
            new SceneObject("name", Parts.Text("Vanguard", Style.Body, weight: TypeWeight.Bold).At(Spot.TopLeft, new(132, 2), new(380, 40))),
            new SceneObject("health", new Bar { Spot = Spot.TopLeft, Position = new(132, 46), Size = new(380, 30), Margin = 4, Value = 0.74f, Color = Style.Good, LowerColor = Color.Lerp(Style.Good, Style.Ground, 0.25f), Ground = Style.Ground.WithAlpha(0.8f) })
                .With(new SceneObject("number", new Label { Spot = Spot.All, Text = "1,284 / 1,735", TypeSize = 20, Weight = TypeWeight.Bold })),
            new SceneObject("charge", new Bar { Spot = Spot.TopLeft, Position = new(132, 84), Size = new(300, 14), Margin = 3, Value = 0.45f, Color = Style.Warm, Ground = Style.Ground.WithAlpha(0.8f) }));

    /// <summary>
    /// The bar's 0.6 matches the "3 / 5" in the title, whose colour comes from markup within the
    /// text.
    /// </summary>
    static SceneObject Goal()
    {
        var ground = Parts.Panel();
        (ground.Spot, ground.Position, ground.Size) = (Spot.Top, new Vector2(0, 32), new Vector2(560, 108));
        return new SceneObject("goal", ground).With(
            new SceneObject("title", new Label { Spot = Spot.Top, Position = new(0, 14), Size = new(520, 40), Text = "Survive the waves  <color=#00FFFD>3 / 5</color>", TypeSize = Style.Body, Weight = TypeWeight.SemiBold }),
            new SceneObject("bar", new Bar { Spot = Spot.Bottom, Position = new(0, -20), Size = new(480, 16), Margin = 3, Value = 0.6f, Color = Style.Accent, Ground = Style.Ground }));
    }

    /// <summary>
    /// The row is aligned to its end, so coins, gems and pause button gather at the right and any
    /// spare width stays at the left.
    /// </summary>
    static SceneObject Purse() =>
        Parts.Frame("purse", Spot.TopRight, new(-40, 36), new(560, 64), new Row { Gap = 16, Along = Align.End }).With(
            Amount(Icons.Coin, "12,480", Style.Legendary), Amount(Icons.Gem, "365", Style.Epic),
            new SceneObject("pause", new Panel { Size = new(64), Corner = 20, Color = Style.Panel, Border = Style.Line }).With(new SceneObject("icon", new ImageBox { Image = Icons.Pause, Size = new(34), Color = Style.Text })));

    /// <summary>
    /// Both the panel and its label fit their width to what they hold, so a width of 0 is only a
    /// start: the pill for "12,480" becomes wider than the one for "365".
    /// </summary>
    static SceneObject Amount(Icon icon, string text, Color color) =>
        new SceneObject("amount", new Panel { Size = new(0, 60), FitsWidth = true, Corner = 30, Color = Style.Panel, Border = Style.Line, Flow = new Row { Gap = 12, Padding = new(14, 0, 24, 0) } }).With(
            new SceneObject("icon", new ImageBox { Image = icon, Size = new(36), Color = color }),
            new SceneObject("text", new Label { Text = text, TypeSize = 28, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 40) }));

    /// <summary>What a hit looks like: the number that rises from it.</summary>
    static SceneObject Hit(string text, Vector2 position, float size, Color color) =>
        new("hit", new Label { Position = position, Size = new(300, 100), Text = text, TypeSize = size, Weight = TypeWeight.Bold, Color = color, Outline = Style.Ground.WithAlpha(0.9f), OutlineWidth = 5 });

    /// <summary>
    /// The pivot in the centre puts the middle of the circle at (230, -220), so with a radius of
    /// 140 it stays 90 from the left and 80 from the bottom. The knob is drawn 46 above the middle,
    /// as if pushed up, and still lies inside, since 46 + 64 is 110. It takes no touch, which
    /// leaves touches to the panel that carries the KeyStick.
    /// </summary>
    static SceneObject Stick() =>
        new SceneObject("stick", new Panel { Spot = Spot.BottomLeft with { Pivot = new(0.5f) }, Position = new(230, -220), Size = new(280), Corner = 140, Color = Style.Panel.WithAlpha(0.35f), Border = Style.Quiet.WithAlpha(0.4f), BorderWidth = 3 }, new KeyStick()).With(
            new SceneObject("arrow", new ImageBox { Image = Icons.Arrow, Spot = Spot.Top, Position = new(0, 10), Size = new(36), Color = Style.Accent }),
            new SceneObject("knob", new Panel { Position = new(0, -46), Size = new(128), Corner = 64, Color = Color.Lerp(Style.Quiet, Color.White, 0.4f).WithAlpha(0.9f), LowerColor = Style.Quiet.WithAlpha(0.85f), Shadow = Color.Black.WithAlpha(0.4f), ShadowDrop = 6, TakesTouch = false }));

    /// <summary>
    /// The veil covers everything and has Order 1 to lie above the display, which still shows
    /// through its 0.55 alpha. Head and Foot have fixed heights, and Body gets the rest of the
    /// column by its Share.
    /// </summary>
    static SceneObject Screen()
    {
        var ground = Parts.Panel();
        (ground.Size, ground.Flow) = (new Vector2(1500, 860), new Column { Padding = new Edges(40, 32), Gap = 24 });
        return new SceneObject("veil", new Panel { Spot = Spot.All, Color = Style.Ground.WithAlpha(0.55f), Order = 1 }).With(
            new SceneObject("screen", ground).With(Head(), Body(), Foot()));
    }

    /// <summary>
    /// The title has a Share of 1 and takes the spare width, which pushes tabs and close button to
    /// the right end.
    /// </summary>
    static SceneObject Head() =>
        new SceneObject("head", new Element { Size = new(0, 80), Flow = new Row { Gap = 16 } }).With(
            new SceneObject("title", new Label { Text = "Inventory", TypeSize = Style.Title, Weight = TypeWeight.Bold, Size = new(400, 80), Across = Align.Start, Share = 1 }),
            Tab("Weapons", Icons.Bolt, isOpen: true), Tab("Armour", Icons.Shield), Tab("Pets", Icons.Star),
            new SceneObject("close", new Panel { Size = new(80), Corner = Style.Corner, Color = Style.Line }, new Button(), new KeyTouch { Key = Key.Escape }).With(new SceneObject("icon", new ImageBox { Image = Icons.Close, Size = new(40) })));

    /// <summary>
    /// Whether the tab is open decides only its colours, so opening another one here does not
    /// change the layout. The text also serves as the object's name.
    /// </summary>
    static SceneObject Tab(string text, Icon icon, bool isOpen = false) =>
        new SceneObject(text, new Panel { Size = new(0, 80), FitsWidth = true, Corner = Style.Corner, Color = isOpen ? Style.Accent.WithAlpha(0.16f) : Color.Clear, Border = isOpen ? Style.Accent : Color.Clear, Flow = new Row { Gap = 12, Padding = new(24, 0) } }, new Button()).With(
            new SceneObject("icon", new ImageBox { Image = icon, Size = new(34), Color = isOpen ? Style.Accent : Style.Quiet }),
            new SceneObject("text", new Label { Text = text, TypeSize = 28, Weight = TypeWeight.SemiBold, Color = isOpen ? Style.Text : Style.Quiet, FitsWidth = true, Size = new(0, 40) }));

    /// <summary>
    /// The list has a fixed width of 836, and Details takes what is left. Stretch gives both the
    /// full height.
    /// </summary>
    static SceneObject Body() =>
        new SceneObject("body", new Element { Share = 1, Flow = new Row { Gap = 32, Across = Align.Stretch } }).With(Items(), Details());

    static SceneObject Items()
    {
        // Five cells of 148, four gaps of 16 and a padding of 4 on both sides make 812, which fits
        // the 836 of the list. The 24 items fill five rows, also 812 high. That is more than the
        // screen has room for, so there is something to scroll.
        var grid = new SceneObject("items", new Element { Spot = Spot.TopEdge, FitsHeight = true, Flow = new Grid { Cell = new(148, 148), Gap = 16, Columns = 5, Padding = new(4) } });
        Color[] rarities = [Style.Mythic, Style.Legendary, Style.Legendary, Style.Epic, Style.Epic, Style.Epic, Style.Rare, Style.Rare, Style.Rare, Style.Rare, Style.Common, Style.Common];
        Image[] images = [ModelImage.Of(FineGuns.CopperHornet), ModelImage.Of(PlainGuns.ServicePistol), ModelImage.Of(EpicGuns.ThunderPot), ModelImage.Of(LegendaryGuns.EyeOfMarrow), Icons.Shield, ModelImage.Of(LootBots.OldGoldie), ModelImage.Of(Trinkets.JarOfThunder), ModelImage.Of(Treasures.GoldChest)];
        // Steps of 3 through 8 images meet each one before any repeats: 0, 3, 6, 1, 4, 7, 2, 5. A
        // number of images divisible by 3 would leave some out. There are 12 rarities, so items
        // from 11 on all take the last one. Levels fall from 40 to 17.
        for (var i = 0; i < 24; i++) grid.With(Item(images[i * 3 % images.Length], rarities[Math.Min(i, 11)], 40 - i, isChosen: i == 1));
        return new SceneObject("list", new ScrollView { Size = new(836, 0) }).With(grid);
    }

    /// <summary>
    /// Icons are drawn smaller and tinted towards the rarity, while pictures of models keep their
    /// own colours, as white leaves them unchanged. The chosen item swaps its rarity border for a
    /// thicker one in the text colour.
    /// </summary>
    static SceneObject Item(Image image, Color rarity, int level, bool isChosen) =>
        new SceneObject("item", new Panel
        {
            Corner = Style.Corner, Color = Color.Lerp(Style.Ground, rarity, 0.12f), LowerColor = Color.Lerp(Style.Ground, rarity, 0.42f),
            Border = isChosen ? Style.Text : rarity.WithAlpha(0.8f), BorderWidth = isChosen ? 5 : 3,
        }, new Button()).With(
            new SceneObject("icon", new ImageBox { Image = image, Position = new(0, -4), Size = new(image is Icon ? 76 : 116), Color = image is Icon ? Color.Lerp(rarity, Color.White, 0.55f) : Color.White }),
            new SceneObject("level", new Label { Spot = Spot.BottomEdge, Position = new(0, -8), Size = new(-20, 26), Text = $"{level}", TypeSize = 22, Weight = TypeWeight.Bold, Across = Align.End }));

    static SceneObject Details()
    {
        var side = new SceneObject("details", new Panel { Share = 1, Corner = Style.Corner, Color = Style.Ground.WithAlpha(0.6f), Border = Style.Line, Flow = new Column { Padding = new(28, 24), Gap = 14 } });
        // The model box has no size of its own and takes the height that the fixed and fitted rows
        // leave. Its name "model" is the one that Build searches for, so renaming it here means
        // renaming it there.
        return side.With(
            new SceneObject("name", Parts.Text("Sunbreaker", Style.Heading, Style.Legendary, TypeWeight.Bold)),
            new SceneObject("kind", Parts.Text("Legendary launcher", Style.Small, Style.Quiet)),
            new SceneObject("model", new ModelBox { Share = 1 }),
            new SceneObject("text", new Label { Text = "Every <color=#FFB02E>third shot</color> leaves a burning field that deals <b>120%</b> damage for 4 seconds.", TypeSize = Style.Small, Color = Style.Text, Wraps = true, FitsHeight = true, Across = Align.Start, LineHeight = 1.1f }),
            Measure("Damage", 0.82f, Style.Danger), Measure("Range", 0.55f, Style.Rare),
            new SceneObject("amount", new Slider { Size = new(0, 48), Value = 0.4f, Color = Style.Accent, Ground = Style.Line, Thickness = 14 }));
    }

    /// <summary>
    /// The name has a fixed width of 130, so that the bars of several measures begin at the same
    /// place below each other, whatever the length of their names.
    /// </summary>
    static SceneObject Measure(string name, float value, Color color) =>
        new SceneObject(name, new Element { Size = new(0, 36), Flow = new Row { Gap = 16 } }).With(
            new SceneObject("name", new Label { Text = name, TypeSize = Style.Small, Color = Style.Quiet, Size = new(130, 36), Across = Align.Start }),
            new SceneObject("bar", new Bar { Size = new(0, 14), Share = 1, Value = value, Color = color, Ground = Style.Line }));

    /// <summary>
    /// Only the search field is wrapped in Wide, so it takes the spare width and the two buttons
    /// keep theirs.
    /// </summary>
    static SceneObject Foot() =>
        new SceneObject("foot", new Element { Size = new(0, Style.Tap), Flow = new Row { Gap = 20, Across = Align.Stretch } }).With(
            Wide(Parts.Field("Search items")), Parts.Button("Close", () => { }, icon: Icons.Gear), Parts.Button("Accept", () => { }, isMain: true, icon: Icons.Check));


    static SceneObject Wide(SceneObject made)
    {
        // Needs an object that carries an Element. The object is changed in place and returned for
        // use within a list of children.
        made.Get<Element>()!.Share = 1;
        return made;
    }

    /// <summary>
    /// Places a finished label and gives it a dark outline, so that it can be read over the world.
    /// It returns the same label, which lets the call follow Parts.Text within an expression.
    /// </summary>
    static Label At(this Label label, Spot spot, Vector2 position, Vector2 size)
    {
        (label.Spot, label.Position, label.Size, label.Outline) = (spot, position, size, Style.Ground.WithAlpha(0.85f));
        return label;
    }
}
