/*
 * Shows a countdown to the sure legendary item as text, number and bar. UpdateDisplay reads the
 * count of opened bots afresh, so it has to be called again whenever that count may have changed.
 */
using Corvane.UI;

/// <summary>How many legendary bots there are to open until one holds a legendary item for certain. The server counts them.</summary>
public sealed class GuaranteeDisplay : Component
{
    const string Bot = "legendary_lootbot";
    const int Openings = 20;

    public readonly Label text = new() { Size = new(0, 34), Share = 1, TypeSize = Style.Small, Weight = TypeWeight.SemiBold, Across = Align.Start };
    public readonly Label numberText = new() { Size = new(0, 40), FitsWidth = true, TypeSize = Style.Heading, Weight = TypeWeight.Bold,
        Color = Style.Legendary };
    public readonly Panel backingImage = new() { Size = new(0, 112), Corner = Style.Corner, Border = Style.Line, TakesTouch = false,
        Flow = new Column { Padding = new(26, 16), Gap = 12 } };
    public readonly ImageBox tickImage = new() { Image = Icons.Check, Size = new(36), Color = Style.Legendary };
    public readonly Bar slider = new() { Size = new(0, 14), Color = Style.Warm, LowerColor = Style.Legendary, Ground = Style.Line };
    public readonly Color goldColor = Color.Lerp(Style.Ground, Style.Legendary, 0.35f);

    public SceneObject Build() => new SceneObject("guarantee", backingImage, this).With(
        new SceneObject("line", new Element { Size = new(0, 44), Flow = new Row { Gap = 14 } })
            .With(new SceneObject("text", text), new SceneObject("number", numberText), new SceneObject("tick", tickImage)),
        new SceneObject("bar", slider));

    public void UpdateDisplay()
    {
        // With no data yet, or no entry for this bot, the count starts at 0.
        var opened = PlayfabManager.BotOpenData?.GetValueOrDefault(Bot) ?? 0;
        // The last one is the sure one itself.
        var remaining = opened >= Openings - 1 ? 0 : Openings - opened;
        // After 5 openings 15 remain, after 18 there are 2, and from 19 on there are 0. The number
        // 1 is therefore never shown; the gold colour and the tick take its place.
        var isReady = remaining == 0;
        backingImage.Color = isReady ? goldColor : Style.Panel;
        text.Text = CVLocalization.GetTranslation(isReady ? "GuaranteedLegendaryNewReady" : "GuaranteedLegendaryNew");
        tickImage.Object.IsActive = isReady;
        numberText.Text = isReady ? "" : $"{remaining}";
        // Ends a fill that still waits or runs from an earlier call, so that only the new one
        // moves the bar.
        slider.StopTweens();
        slider.Value = 0;
        // With 15 remaining the bar fills to 0.25, when ready to 1. The cast matters: whole-number
        // division would make 15 / 20 zero and the bar full.
        slider.ValueTo(1 - remaining / (float)Openings, 0.4f).Delay(1).RealTime();
    }
}
