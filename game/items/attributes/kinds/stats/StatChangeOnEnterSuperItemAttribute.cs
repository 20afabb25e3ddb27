/// <summary>Changes a stat for a while with every ride.</summary>
public sealed class StatChangeOnEnterSuperItemAttribute : OnEnterSuperItemAttribute
{
    public TimedStatChange change = new();

    public override string GetDescription(float modifier) => Describe("StatChangeOnEnterSuperItemAttribute", change.Words);
    public override void ExecuteAttribute(object argument) => change.Begin((HeroUnit)argument);
}
