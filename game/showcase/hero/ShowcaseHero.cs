/*
 * Assembles the hero from a bare skeleton, five pieces of armour and a rifle; Dressed gives just
 * the figure, while the Template adds the animator and an aim that turns the chest by the muzzle.
 */
namespace Corvane;

/// <summary>The hero in its first armour, ready to be driven by its animator.</summary>
static class ShowcaseHero
{
    public static readonly Template Template = new("Showcase Hero", () => new SceneObject("Hero", Dressed(), new Animator(HeroMoves.Graph)
    {
        Aims = { new Aim("Chest") { Pointer = "Muzzle", Limit = 60 } },
    }));

    public static Figure Dressed()
    {
        var figure = new Figure(HeroSkeleton.Joints);
        figure.Wear("Legs", ScoutArmour.Legs);
        figure.Wear("Body", ScoutArmour.Body);
        figure.Wear("Arms", ScoutArmour.Arms);
        figure.Wear("Helmet", ScoutArmour.Helmet);
        figure.Wear("Backpack", ScoutArmour.Backpack);
        // Unlike the armour, the rifle is hung on a named joint.
        figure.Wear("Weapon", Weapons.Rifle, on: "Trigger_Right");
        return figure;
    }
}
