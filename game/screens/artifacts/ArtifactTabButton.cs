/*
 * Shows one artifact tag as a tab, reports presses to ArtifactPanel and colours itself by what the
 * panel announces. A press changes no colour here: OnButtonPress hands the tag to the panel, and
 * the look follows only when OnArtifactTypeSelected is called with the chosen tag. Each subscribed
 * tab compares that tag with its own, so one announcement lights the new tab and dims the old one.
 */
using Corvane.UI;

/// <summary>Shows the artifacts of one kind.</summary>
public sealed class ArtifactTabButton(ArtifactTags tag) : Component
{
    const float colorTime = 0.15f;

    static readonly Color selectedHighlightColor = Color.Lerp(Style.Line, Style.Accent, 0.35f), deselectedHightlightColor = Style.Line.WithAlpha(0.5f);

    readonly Panel glowImage = new() { Size = new(0, Style.Tap), Share = 1, Corner = Style.Corner, Color = deselectedHightlightColor };
    /// <summary>
    /// Starts clear, so the line under the title stays unseen until SetSelected(true) tints it.
    /// </summary>
    readonly Panel lineImage = new() { Spot = Spot.Bottom, Position = new(0, -8), Size = new(64, 5), Corner = 2, Color = Color.Clear, TakesTouch = false };
    readonly Label titleText = new() { Spot = Spot.All, Size = new(-20, 0), TypeSize = Style.Small, Weight = TypeWeight.Bold, Color = Style.Quiet };

    public ArtifactTags ArtifactTags => tag;

    public SceneObject Build()
    {
        var button = new CVButton { disableAfterClick = false };
        button.Clicked.Bind(OnButtonPress);
        return new SceneObject($"{tag}", glowImage, button, new UIInteractionSoundPlayer(), this)
            .With(new SceneObject("title", titleText, new Wording($"{tag}")), new SceneObject("line", lineImage));
    }

    public void OnButtonPress() => ArtifactPanel.SetSelectedTagType(tag);

    public void SetSelected(bool isSelected)
    {
        // A tween left from an earlier selection would go on writing its own colour against the
        // new one.
        foreach (var part in (ReadOnlySpan<Element>)[glowImage, lineImage, titleText]) part.StopTweens();
        glowImage.ColorTo(isSelected ? selectedHighlightColor : deselectedHightlightColor, colorTime).RealTime();
        lineImage.ColorTo(isSelected ? Style.Accent : Color.Clear, colorTime).RealTime();
        titleText.ColorTo(isSelected ? Style.Text : Style.Quiet, colorTime).RealTime();
    }

    public void SetObjectState(bool isShown) => Object.IsActive = isShown;

    protected override void OnCreated() => ArtifactPanel.OnArtifactTypeSelected += OnArtifactTypeSelected;
    /// <summary>
    /// The event belongs to the type and not to a panel object, so a tab that stayed subscribed
    /// would still be called after its end.
    /// </summary>
    protected override void OnDestroyed() => ArtifactPanel.OnArtifactTypeSelected -= OnArtifactTypeSelected;

    void OnArtifactTypeSelected(ArtifactTags selected) => SetSelected(selected == tag);
}
