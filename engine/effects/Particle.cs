namespace Corvane.Engine;

/// <summary>One particle as it was born; where it is later follows from its age.</summary>
record struct Particle(Vector3 Start, Vector3 Velocity, double Born, float Life, float Size, float Angle, float Spin);
