namespace Corvane.Tests;

/// <summary>The local hero on solid ground, with any ability at hand.</summary>
public abstract class AbilityTest : HeroTest
{
    protected AbilityTest()
    {
        Put("land", new(0, -1, 0), new BoxCollider { Size = new(180, 2, 180) }).Layer = WorldLayers.Terrain;
        App.Canvas.ScreenSize = App.Canvas.ReferenceSize;
        Step();
    }

    protected HeroAbilities Abilities => Hero.heroAbilities;

    private protected static T Data<T>(string id) where T : Definition => App.Definitions.Find<T>(id)!;

    protected T Grant<T>(string id, int slot = 0) where T : Ability => (T)Abilities.ConstructAbility(id, slot)!;

    /// <summary>Aims at a point and lets go.</summary>
    protected static void Cast(Ability ability, Vector3 point, float seconds = 0.4f)
    {
        ability.Press();
        if (ability is AimedAbility aimed) aimed.dir = aimed.GetDragTo(point);
        App.RunFor(seconds);
        ability.Release();
    }
}
