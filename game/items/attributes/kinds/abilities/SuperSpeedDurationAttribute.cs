/// <summary>The hero is fast for longer.</summary>
public sealed class SuperSpeedDurationAttribute : AbilityItemAttribute
{
    /// <summary>Seconds.</summary>
    public int duration;

    public override string GetDescription(float modifier) => Describe("SuperSpeedDurationAttribute", ("TITLE", ability!.GetTitle()), ("VALUE", duration));
    /// <summary>
    /// The roll plays no part: duration is the same for each modifier, so there is no range to
    /// show.
    /// </summary>
    public override string GetMinMaxDescription() => "0 - 0";
    public override void ApplyAttribute(Ability ability, float modifier) => ((SuperSpeed)ability).durationAlterations += duration;
    /// <summary>
    /// Takes off exactly what was added, so duration must stay unchanged in between.
    /// </summary>
    public override void ClearAttribute(Ability ability, float modifier) => ((SuperSpeed)ability).durationAlterations -= duration;
}
