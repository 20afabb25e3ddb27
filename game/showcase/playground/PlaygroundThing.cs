namespace Corvane;

/// <summary>Puts a model on an object.</summary>
sealed class PlaygroundThing(Template model) : Component
{
    protected override void OnCreated() => model.Create(Object);
}
