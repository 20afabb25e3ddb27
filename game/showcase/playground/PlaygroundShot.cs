namespace Corvane;

/// <summary>Ends at the first thing it meets, with sparks.</summary>
sealed class PlaygroundShot : Component
{
    protected override void OnContactEnter(Collider other)
    {
        if (other.GetAbove<PlaygroundRobot>() is not null) return;
        other.Get<PlaygroundDummy>()?.Hit(App.Chance.Whole(80, 120));
        App.Scenes.Add(new SceneObject("sparks", Effects.ImpactSparks(Color.Hex("#00FFFD")).AndEnd()).At(Place.Position));
        Object.Destroy();
    }
}
