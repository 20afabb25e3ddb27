using Corvane.UI;

/// <summary>An emote in the wheel. It lights up while a finger is over it, and is performed when the finger lets go there.</summary>
public sealed class EmoteSlot(EmoteData? data, Label caption) : Component
{
    const float Size = 190;

    public readonly ImageBox icon = new() { Size = new(Size * 0.74f) };
    public readonly Panel highlight = new() { Spot = Spot.All, Size = new(12), Corner = Size, Color = Style.Accent.WithAlpha(0.22f), Border = Style.Accent,
        BorderWidth = 6, TakesTouch = false, IsHidden = true };
    public SoundData? hoverSFX = App.Definitions.Find<SoundData>("swap"), releaseSFX = App.Definitions.Find<SoundData>("screen_open");

    public SceneObject Build(Vector2 position) =>
        new SceneObject("slot",
            new Panel { Position = position, Size = new(Size), Corner = Size / 2, Color = Color.Lerp(Style.Panel, Style.Line, 0.5f), LowerColor = Style.Panel,
            Border = Style.Line, BorderWidth = 3, Shadow = Color.Black.WithAlpha(0.35f), ShadowSize = 20 }, new Button(), this).With(
        new SceneObject("highlight", highlight), new SceneObject("icon", icon));

    protected override void OnCreated()
    {
        if (data is null) return;
        icon.Image = data.icon;
        if (icon.Image is Icon) icon.Size = new(Size * 0.5f);
    }

    protected override void OnTouchEnter(Finger finger)
    {
        highlight.IsHidden = false;
        caption.Text = data is null ? "" : CVLocalization.GetTranslation(data.displayName);
        hoverSFX?.PlaySound();
    }

    protected override void OnTouchExit(Finger finger)
    {
        highlight.IsHidden = true;
        caption.Text = "";
    }

    /// <summary>The slot that was pressed hears of it, wherever the finger has gone since.</summary>
    protected override void OnTouchUp(Finger finger) => finger.Under?.GetAbove<EmoteSlot>()?.Choose(finger);

    /// <summary>The emote is sent when the world is in view again.</summary>
    void Choose(Finger finger)
    {
        OnTouchExit(finger);
        if (data is null) return;
        ViewManager.instance.GoToPreviousView(() => PhotonManager.localPlayerManager.OrNone()?.PlayEmote(data.localItemID));
        releaseSFX?.PlaySound();
    }
}
