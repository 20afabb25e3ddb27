/// <summary>A volume that tells its template's listeners when something comes in and when it leaves.</summary>
public class TriggerEnterExit : Component
{
    public Signal OnEnterEvent { get; } = new();
    public Signal OnExitEvent { get; } = new();

    protected override void OnContactEnter(Collider other) => OnEnterEvent.Raise();
    protected override void OnContactExit(Collider other) => OnExitEvent.Raise();
}
