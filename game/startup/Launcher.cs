/*
 * OnCreated replaces the initial gameVersion with the build's own, and OnStart sets both controls
 * explicitly, whatever state they were created in.
 */
namespace Corvane;

/// <summary>Shows the launcher's controls once it stands.</summary>
public sealed class Launcher : Component
{
    public string gameVersion = "1";
    public byte maxPlayersPerRoom = 8;
    public required SceneObject controlPanel;
    public required SceneObject progressLabel;

    protected override void OnCreated() => gameVersion = Game.Version;

    protected override void OnStart()
    {
        progressLabel.IsActive = false;
        controlPanel.IsActive = true;
    }
}
