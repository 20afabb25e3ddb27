/// <summary>A box with coins in it.</summary>
public sealed class Crate : DamageableRewardObject;
