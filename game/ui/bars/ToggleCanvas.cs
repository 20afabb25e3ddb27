/// <summary>Stands beside what a unit looks like: while no camera sees that, what is drawn over the unit is not there either.</summary>
public sealed class ToggleCanvas : Component
{
    public SceneObject? canvas;

    Unit? unit;

    protected override void OnCreated() => unit = GetAbove<Unit>();

    protected override void OnVisible() => Switch(true);
    protected override void OnInvisible() => Switch(false);

    void Switch(bool isSeen)
    {
        canvas?.IsActive = isSeen;
        unit?.E_BecameVisible.Raise(isSeen);
    }
}
