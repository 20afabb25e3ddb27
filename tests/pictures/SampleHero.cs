namespace Corvane.Pictures;

/// <summary>A hero in the gear that everybody begins with, for scenes that need somebody to stand in them.</summary>
static class SampleHero
{
    public static readonly Template Template = new("Sample Hero", () => new SceneObject("Hero", Dressed(), new Animator(HeroMoves.Graph)));

    static Figure Dressed()
    {
        var figure = new Figure(HeroSkeleton.Joints);
        foreach (var piece in (ReadOnlySpan<Model>)[ScoutArmour.Legs, ScoutArmour.Body, ScoutArmour.Arms, ScoutArmour.Helmet, ScoutArmour.Backpack])
            figure.Wear(piece.Name, piece);
        figure.Wear("Weapon", FineGuns.CopperHornet, on: HeroRig.WeaponHolder);
        return figure;
    }
}
