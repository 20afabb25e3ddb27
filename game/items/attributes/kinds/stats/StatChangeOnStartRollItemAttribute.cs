/// <summary>Changes a stat for a while with every roll.</summary>
public sealed class StatChangeOnStartRollItemAttribute : OnStartRollItemAttribute
{
    public TimedStatChange change = new();

    public override string GetDescription(float modifier) => Describe("StatChangeOnStartRollItemAttribute", change.Words);
    public override void ExecuteAttribute(object argument) => change.Begin((HeroUnit)argument);
}
