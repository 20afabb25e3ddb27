namespace Corvane.Engine;

/// <summary>A piece of the border of the walkable ground, and the triangle that it belongs to.</summary>
readonly record struct GroundEdge(Vector2 From, Vector2 To, int Triangle);
