/// <summary>Tells when somebody comes and goes.</summary>
public class TriggerEnterExit : Component
{
    public Signal OnEnterEvent { get; init; } = new();
    public Signal OnExitEvent { get; init; } = new();

    /// <summary>
    /// The collider is dropped here: listeners learn that a contact began or ended, not whose it
    /// was.
    /// </summary>
    protected override void OnContactEnter(Collider other) => OnEnterEvent.Raise();
    protected override void OnContactExit(Collider other) => OnExitEvent.Raise();
}
