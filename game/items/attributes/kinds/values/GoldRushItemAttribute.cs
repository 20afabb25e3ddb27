/// <summary>While one is active, basic enemies drop coins in operations; <see cref="UnitManager.gr"/> says so.</summary>
public sealed class GoldRushItemAttribute : ItemAttribute;
