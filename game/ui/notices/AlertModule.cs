/// <summary>Shows the one short message at the top of the screen.</summary>
public sealed class AlertModule : Component
{
    public static AlertModule Instance { get; private set; } = null!;

    protected override void OnCreated() => Instance = this;

    public void Show(string text, AlertType alertType, float time) => throw new NotImplementedException();
}
