/// <summary>For development: the ids of the room's master and of everybody in the room.</summary>
public sealed class MasterClientDisplay : Component
{
    public required Label label;

    public static SceneObject Build()
    {
        var label = DebugDisplay.Lines();
        return new SceneObject("master", label, new MasterClientDisplay { label = label });
    }

    protected override void OnFrame() =>
        label.Text = PhotonManager.Client.Room is { } room ? $"{room.Master.UserId}\n{string.Concat(room.Players.Select(player => player.UserId + "\n"))}" : "";
}
