using Corvane.UI;

/// <summary>One of the levels that an operation climbs, with the loot that drops there. A tap chooses it.</summary>
public sealed class RiftLevelModule : Component
{
    public const float Height = 76;

    public readonly Label levelNumberText = new() { TypeSize = Style.Tiny, Weight = TypeWeight.SemiBold, Color = Style.Quiet, Size = new(0, 24) };
    public readonly Label dropRateModifierText = new() { TypeSize = Style.Small, Weight = TypeWeight.Bold, Size = new(0, 36) };

    /// <summary>A quiet light. With a frame the level would look like the one at which the run begins.</summary>
    public readonly Panel selectionOutline = new() { IsFree = true, Spot = Spot.All, Corner = Style.Corner, Color = Style.Text.WithAlpha(0.12f),
        TakesTouch = false, IsHidden = true };

    /// <summary>The player wants to know more of this level.</summary>
    public event Action<RiftLevelModule>? RiftLeveLModuleSelected;

    public int LevelNumber { get; private set; }

    public SceneObject Build()
    {
        var button = new CVButton { disableAfterClick = false };
        button.Clicked.Bind(OnRiftLevelModuleSelected);
        return new SceneObject("level", new Element { Share = 1, Size = new(0, Height), Flow = new Column { Padding = new(4, 8) }, TakesTouch = true }, button,
            new UIInteractionSoundPlayer(), this).With(
            new SceneObject("outline", selectionOutline), new SceneObject("number", levelNumberText), new SceneObject("loot", dropRateModifierText));
    }

    public RiftLevelModule Setup(int level, int lootPercentage)
    {
        LevelNumber = level;
        (levelNumberText.Text, dropRateModifierText.Text) = ($"{level}", $"{lootPercentage}%");
        return this;
    }

    public void ShowSelected(bool on) => selectionOutline.IsHidden = !on;

    public void OnRiftLevelModuleSelected() => RiftLeveLModuleSelected.Raise(this);
}
