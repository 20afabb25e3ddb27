namespace Corvane;

/// <summary>Lies on a unit for one life of it.</summary>
sealed class UnitSign : Component
{
    protected override void OnDisabled() => Object.Destroy();
}
