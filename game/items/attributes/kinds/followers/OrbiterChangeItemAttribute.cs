/// <summary>Lets something circle the hero. There is one ring: the latest item decides what flies in it.</summary>
public class OrbiterChangeItemAttribute : ItemAttribute
{
    public required OrbiterData orbiterData;

    public override string GetDescription(float modifier) => Describe(descriptionKey.Length > 0 ? descriptionKey : "EOEDItemAttribute");
    public override string GetShortDescription(float modifier) => "";
    public override void ApplyAttribute(HeroUnit hero, float modifier) => hero.orbiter.Initialise(orbiterData);
    public override void ClearAttribute(HeroUnit hero, float modifier) => hero.orbiter.ResetOrbiter();
}
