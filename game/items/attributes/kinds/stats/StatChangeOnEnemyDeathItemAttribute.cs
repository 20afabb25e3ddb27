/// <summary>Changes a stat for a while with every enemy that dies.</summary>
public sealed class StatChangeOnEnemyDeathItemAttribute : OnEnemyDeathItemAttribute
{
    public TimedStatChange change = new();

    public override string GetDescription(float modifier) => Describe("StatChangeEnemyDeathItemAttribute", change.Words);
    public override void ExecuteAttribute(object argument) => change.Begin(HeroManager.localHero!);
}
