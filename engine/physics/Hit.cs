namespace Corvane.Engine;

/// <summary>What a ray or a sweep found: where it touched the collider, the direction away from that surface, and how far it came.</summary>
public readonly record struct Hit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance);
