/*
 * Shows the display name of the player's profile in a small label, read once at the start; without
 * a profile the label is left alone.
 */
using Corvane.UI;

/// <summary>Tells the player what it is called.</summary>
public sealed class PlayerDisplayName : Component
{
    public readonly Label displayNameLabel = new() { IsPlain = true, TypeSize = Style.Small, Color = Style.Quiet, FitsWidth = true, Size = new(0, 40) };

    public SceneObject Build() => new("name", displayNameLabel, this);

    protected override void OnStart()
    {
        if (PlayfabManager.PlayerProfile is { } profile) displayNameLabel.Text = "Name: " + profile.DisplayName;
    }
}
