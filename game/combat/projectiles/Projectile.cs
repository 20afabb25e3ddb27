/// <summary>A shot in flight.</summary>
public sealed class Projectile : PoolableObject;
