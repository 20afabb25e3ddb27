/// <summary>What is seen where a shot ends.</summary>
public sealed class CollisionEffect : PoolableObject;
