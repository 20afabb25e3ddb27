/// <summary>The flash where a shot leaves the gun.</summary>
public sealed class MuzzleEffect : PoolableObject;
