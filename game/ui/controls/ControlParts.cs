/*
 * Builds the scene objects of the touch controls and wires each to the component that runs it.
 * ControlDisplay calls the public builders once per display and hands vehicle, abilities and roll
 * to ControlLayout, which moves them into a row for players with keys. Buttons go through Button,
 * which joins the common round part with its control; parts laid over one are added afterwards.
 * ControlLayout and the builders find the children "icon" and "key" by name, so these names must
 * stay.
 */
namespace Corvane.UI;

/// <summary>
/// The controls over the world, built from the common parts: the stick for the left thumb, round buttons for the right one. Each shows the key that presses it
/// too.
/// </summary>
public static class ControlParts
{
    /// <summary>
    /// How far the knob may go, by thumb and by keys alike. The sizes of the stick are multiples of
    /// it: base 242, knob 99, box of the arrow 396. The resting place and the touch areas are not,
    /// and need their own change.
    /// </summary>
    const float Radius = 110;

    /// <summary>The stick with the corner of the screen in which it can be taken hold of.</summary>
    public static SceneObject Stick()
    {
        // Counted from the top left of the ground, which is 820 high, so the stick rests 260 above
        // its lower edge. Base, knob, arrow and keys share this centre.
        var rest = new Vector2(270, 560);
        var holder = Disc(2.2f * Radius, rest, Style.Panel.WithAlpha(0.4f), Style.Quiet.WithAlpha(0.45f));
        var knob = Disc(0.9f * Radius, rest, Color.Lerp(Style.Quiet, Color.White, 0.35f).WithAlpha(0.85f), Color.White.WithAlpha(0.7f));
        knob.TakesTouch = false;
        // Stretched over the base; its corner of 121 is half of the base's 242, which keeps it
        // round.
        var power = new Panel { Spot = Spot.All, Corner = 1.1f * Radius, Color = Style.Accent.WithAlpha(0.16f), TakesTouch = false };
        // The arrow sits at the top of this box, 198 from its centre, so turning the box carries
        // the arrow around the base. It begins unseen.
        var arrow = new Element { Spot = OnCorner, Position = rest, Size = new Vector2(3.6f * Radius), Opacity = 0 };
        // Behind the rest of the display: on a narrow screen its ground reaches beyond the middle.
        var ground = new Element { Spot = Spot.BottomLeft, Size = new Vector2(1000, 820), Order = -1, TakesTouch = true, IsForFingers = true };
        return new SceneObject("stick", ground,
            new ThumbstickUI
        {
            holder = holder, thumbstick = knob, directionalImage = arrow, thumbstickMaxMagnitude = Radius, dragOverMaxMag = 20, overMaxSmoothing = 12,
            defaultColSize = new(620, 420), defaultColOffset = new(480, 480), tabletColSize = new(520, 420), tabletColOffset = new(420, 500),
        })
        .With(new SceneObject("hand", new Element { Spot = Spot.All }, new ForFingers()).With(
            new SceneObject("base", holder, new CoversSigns()).With(new SceneObject("power", power, new PowerCircle { multiplier = 1 })),
            new SceneObject("direction", arrow)
                .With(new SceneObject("arrow", new ImageBox { Image = Icons.Arrow, Color = Style.Accent, Spot = Spot.Top, Size = new Vector2(44) })),
            new SceneObject("knob", knob)),
            // Keys keep to this place: the base may have been left under a button.
            new SceneObject("keys", new Element { Spot = OnCorner, Position = rest, Size = new(1), TakesTouch = true, IsForFingers = true },
                new KeyStick { Reach = Radius }));
    }

    /// <summary>
    /// Not among the buttons that ControlLayout moves, so it keeps its place and size when keys
    /// take over.
    /// </summary>
    public static SceneObject Fire() =>
        ForFingers(Button("fire", Icons.Fire, new(-210, -210), 220, new KeyTouch { Key = Key.Space, TakesWorldClicks = true, TakesHeldKey = true },
            new ShootButton(), Style.Accent));

    /// <summary>
    /// Sixth and last in the row of ControlLayout, after the vehicle and the four abilities.
    /// </summary>
    public static SceneObject Roll() => ForFingers(Button("roll", Icons.Roll, new(-430, -130), 132, new KeyTouch { Key = Key.Shift }, new RollButton()));

    /// <summary>The four abilities lie around the fire button, under the same thumb.</summary>
    public static SceneObject[] Abilities() =>
        [Ability(0, new(-452, -290), Key.Digit1), Ability(1, new(-352, -416), Key.Digit2), Ability(2, new(-204, -474), Key.Digit3),
            Ability(3, new(-76, -392), Key.Digit4)];

    /// <summary>
    /// The slot counts from 0, as an index into the hero's abilities, while the object's name
    /// counts from 1: slot 0 is "ability 1", on the key 1.
    /// </summary>
    static SceneObject Ability(int slot, Vector2 position, Key key)
    {
        const float Size = 128;
        var control = new AbilityButton
        {
            abilityCategory = slot,
            coolDownBar = new Dial { Spot = Spot.All, Size = new Vector2(-10), Width = 0, Color = Style.Ground.WithAlpha(0.62f), TakesTouch = false },
            coolDownLabel = new Label { Spot = Spot.All, TypeSize = Style.Heading, Weight = TypeWeight.Bold, Color = Style.Text },
            thumbstickBacking = Disc(Size * 1.5f, default, Color.White.WithAlpha(0.08f), Color.White.WithAlpha(0.5f)),
            thumbstick = Disc(Size * 0.36f, default, Color.White.WithAlpha(0.85f), Color.White),
            abiltyIcon = null!,
        };
        // Disc places from the top left corner, but AbilityButton moves the small stick relative
        // to the middle of the button and back to zero on release. Both stay unseen until a press
        // that aims, and let touches through to the button beneath.
        foreach (var part in (ReadOnlySpan<Element>)[control.thumbstickBacking, control.thumbstick])
            (part.Spot, part.Opacity, part.TakesTouch) = (Spot.Middle, 0, false);
        var button = Button($"ability {slot + 1}", Icons.Star, position, Size, new KeyTouch { Key = key }, control);
        // The icon is there only once Button has made it. AbilityButton uses it without a check,
        // so it has to be set before the control runs.
        control.abiltyIcon = button.Find("icon")!.Get<ImageBox>()!;
        button.With(new SceneObject("cooldown", control.coolDownBar), new SceneObject("seconds", control.coolDownLabel),
            new SceneObject("aim base", control.thumbstickBacking), new SceneObject("aim", control.thumbstick));
        return KeyOnTop(button);
    }

    public static SceneObject Vehicle()
    {
        const float Size = 150;
        // Fill, number and glow are stretched over the button, so they follow when ControlLayout
        // gives it another size.
        var control = new VehicleButton
        {
            fillImage = new Dial { Spot = Spot.All, Size = new Vector2(-4), Width = 12, TakesTouch = false },
            percentageLabel = new Label { Spot = Spot.All, TypeSize = Style.Body, Weight = TypeWeight.Bold, Color = Style.Text, Outline = Style.Ground },
            glowPS = new Panel { Spot = Spot.All, Size = new Vector2(28), Corner = Size, Color = Color.Clear, Border = Style.Warm.WithAlpha(0.55f),
                BorderWidth = 6,
                Shadow = Style.Warm.WithAlpha(0.5f), ShadowSize = 34, TakesTouch = false, IsHidden = true },
        };
        var button = Button("vehicle", Icons.Vehicle, new(-612, -170), Size, new KeyTouch { Key = Key.Q }, control, Style.Warm);
        control.icon = button.Find("icon")!.Get<ImageBox>()!;
        // VehicleButton and GlowPulse hold the same glow panel, so a change by one is seen by the
        // other.
        button.With(new SceneObject("fill", control.fillImage), new SceneObject("percentage", control.percentageLabel),
            new SceneObject("glow", control.glowPS, new GlowPulse { glowImage = control.glowPS }));
        return KeyOnTop(button);
    }

    static SceneObject ForFingers(SceneObject button)
    {
        button.Add(new ForFingers());
        return button;
    }

    /// <summary>
    /// Children are drawn in their order, and what is added after the button was made would cover
    /// the key's sign. Call it last, when all other parts are in.
    /// </summary>
    static SceneObject KeyOnTop(SceneObject button)
    {
        button.Find("key")!.SetSiblingIndex(button.Children.Length);
        return button;
    }

    /// <summary>A round button in the lower right corner, with what it does.</summary>
    public static SceneObject Button(string name, Icon icon, Vector2 position, float size, KeyTouch key, Component control, Color? color = null)
    {
        // Positions count from the lower right corner, so negative values lead left and up into
        // the screen. The control joins the object that has the panel and the KeyTouch, because
        // AbilityButton looks for both beside itself.
        var button = Parts.Round(name, icon, Spot.BottomRight, position, size, key, color);
        button.Add(control);
        button.Add(new PushReleaseButton());
        return button;
    }

    /// <summary>
    /// With the pivot in the middle, a position is the centre of an element, so discs of different
    /// sizes lie around one point.
    /// </summary>
    static Spot OnCorner => Spot.TopLeft with { Pivot = new Vector2(0.5f) };

    /// <summary>
    /// A corner of half the size turns the square panel into a circle. Callers may still change the
    /// result, as Ability does with spot and opacity.
    /// </summary>
    static Panel Disc(float size, Vector2 position, Color color, Color border) => new()
    {
        Spot = OnCorner, Position = position, Size = new Vector2(size), Corner = size / 2, Color = color, Border = border, BorderWidth = 4, IsForFingers = true,
    };
}
