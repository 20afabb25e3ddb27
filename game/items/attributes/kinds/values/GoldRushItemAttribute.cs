/// <summary>While one is active, enemies drop coins in operations; <see cref="UnitManager.gr"/> says so.</summary>
public sealed class GoldRushItemAttribute : ItemAttribute
{
    public override string GetDescription(float modifier) => descriptionKey.Length > 0 ? Describe(descriptionKey) : "";
}
