using Corvane.UI;

/// <summary>Tells the player the id of its account, by which support finds it.</summary>
public sealed class PlayerDisplayID : Component
{
    public readonly Label idLabel = new() { TypeSize = Style.Small, Color = Style.Quiet, FitsWidth = true, Size = new(0, 40) };

    public SceneObject Build() => new("id", idLabel, this);

    protected override void OnStart()
    {
        if (PlayfabManager.PlayerProfile is { } profile) idLabel.Text = "ID: " + profile.PlayerId;
    }
}
