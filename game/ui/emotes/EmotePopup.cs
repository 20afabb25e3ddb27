/*
 * Registers two view parts: the wheel itself in the emote view, and a round button in the main and
 * PvP views that opens it. Build sets one EmoteSlot per stored emote around a circle, with a close
 * button below. The slots share the name label and write the caption into it as the finger moves.
 */
using Corvane.UI;

/// <summary>The wheel of emotes. Letting go over one closes the wheel and lets the hero perform it for everybody around.</summary>
public sealed class EmotePopup : UIPanel
{
    const float Radius = 300, Middle = 360;

    /// <summary>
    /// Must stand above Opener, since static fields are initialized in textual order and Opener
    /// would otherwise receive null.
    /// </summary>
    static readonly viewName[] ways = [viewName.mainView, viewName.PvPView];

    static readonly ViewPart Part = new(() => new EmotePopup().Build(), viewName.emoteView);
    static readonly ViewPart Opener = new(() => Screens.Display(new UIPanel(), Spot.TopLeft, new(164, 426), new(Style.Tap), null, Open()), ways);

    /// <summary>What the emote under the finger is called.</summary>
    readonly Label name = new() { Position = new(0, 110), Size = new(Middle, 40), TypeSize = Style.Body, Weight = TypeWeight.Bold,
        Outline = Style.Ground.WithAlpha(0.7f) };

    SceneObject Build()
    {
        var emotes = DataStore.Emotes.itemDataList;
        var back = Parts.Sign(Icons.Close, new CVButton { disableAfterClick = false });
        back.Add(new ChangeView { goToPrevious = true });
        back.Add(new KeyTouch { Key = Key.Escape });
        (back.Get<Element>()!.Spot, back.Get<Element>()!.Position) = (Spot.Middle, new(0, Radius + 150));
        var wheel = new SceneObject("wheel", new Element()).With(
            new SceneObject("name", name), back);
        for (var i = 0; i < emotes.Count; i++)
        {
            // Spreads the emotes evenly: with eight, each is 45 degrees from the next. Without
            // emotes the loop never runs, and only the close button is left.
            var way = Turn.Direction(360f * i / emotes.Count);
            // Z is negated because Y grows downward on the canvas.
            wheel.With(new EmoteSlot(emotes[i], name).Build(new Vector2(way.X, -way.Z) * Radius));
        }
        return new SceneObject("Emotes", new Element { Spot = Spot.All, Order = 2, TakesTouch = true },
            new ViewElement { In = Entrance.Grow with { Seconds = 0.15f } }, this).With(
            new SceneObject("veil", new Panel { Spot = Spot.All, Size = new(1200), Color = Style.Ground.WithAlpha(0.35f), TakesTouch = false }), wheel);
    }

    static SceneObject Open()
    {
        var button = Parts.Round(nameof(viewName.emoteView), Icons.Hand, Spot.Middle, default, Style.Tap, new KeyTouch { Key = Key.T });
        button.Add(new ChangeView { changeToView = viewName.emoteView, hideCurrent = false });
        button.Add(new UIInteractionSoundPlayer());
        return button;
    }
}
