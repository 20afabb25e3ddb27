/// <summary>Shows a picture over a hero's head for a moment: it pops up, and is gone two seconds later.</summary>
public sealed class GraphicEmoteDisplay : Component
{
    const float MoveTime = 0.2f, SecondsShown = 2;

    public ImageBox emoteImage = new() { Size = new(110) };

    /// <summary>Where the picture begins and ends its rise.</summary>
    public Vector3 startPosition = new(0, 50, 0), finalPos = new(0, -40, 0);

    public static SceneObject Build(float height)
    {
        var display = new GraphicEmoteDisplay();
        return new SceneObject("emote", new Element { Order = -1, IsTouchable = false }, new WorldAnchor { Offset = new(0, height, 0) }, display)
            .With(new SceneObject("picture", display.emoteImage));
    }

    public void DisplayEmote(Image sprite)
    {
        var place = emoteImage.Place;
        place.StopTweens();
        (place.LocalPosition, place.LocalScale, emoteImage.Image) = (startPosition, default, sprite);
        place.ScaleTo(1, MoveTime).Ease(Ease.OutBack);
        place.LocalMoveTo(finalPos, MoveTime).Ease(Ease.OutBack);
        StopRoutines();
        this.PerformActionAfterDelay(() => place.ScaleTo(0, MoveTime).Ease(Ease.InBack), SecondsShown);
    }

    protected override void OnCreated() => emoteImage.Place.LocalScale = default;
}
