/*
 * Builds one list entry and runs its whole life on tweens and a delay. Build has to come first,
 * because it puts the panel and this component on the scene object that the later steps move and
 * destroy. Setup then hands picture and words to Show, which starts the entrance and books the
 * exit.
 */
using Corvane.UI;

/// <summary>One line of what was just won. It slides in, stays for a while, and is gone.</summary>
public class NotifModule : Component
{
    const float FadeInTime = 0.2f, FadeOutTime = 0.4f, SlideInTime = 0.3f;

    static readonly Vector3 startPosition = new(-140, 0, 0);

    public Panel backingImage = Parts.Panel(30);
    public ImageBox icon = new() { Size = new(38) };
    public Label text = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 40), Color = Style.Text };

    public virtual SceneObject Build()
    {
        (backingImage.Size, backingImage.FitsWidth, backingImage.TakesTouch, backingImage.Opacity) = (new(0, 60), true, false, 0);
        backingImage.Flow = new Row { Gap = 12, Padding = new(16, 0, 24, 0) };
        return new SceneObject("Gain", backingImage, new CoversSigns(), this).With(new SceneObject("icon", icon), new SceneObject("text", text));
    }

    public void Setup(Image? sprite, int value, float duration) => Show(sprite, $"x{value}", duration);

    protected void Show(Image? sprite, string words, float duration)
    {
        (icon.Image, text.Text) = (sprite, words);
        backingImage.FadeTo(1, FadeInTime);
        Place.LocalPosition = startPosition;
        Place.LocalMoveTo(default, SlideInTime).Ease(Ease.OutCubic);
        // The delay counts from this call, not from the end of the fade-in: with a duration of 3,
        // the entry begins to fade at 3 s and is destroyed at about 3.4 s.
        this.PerformActionAfterDelay(() => backingImage.FadeTo(0, FadeOutTime).Then(Object.Destroy), duration);
    }
}
