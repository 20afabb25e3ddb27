namespace Corvane.Engine;

/// <summary>One drawing of a mesh: where, and with what look.</summary>
public readonly record struct MeshInstance(Matrix4x4 World, Surface Surface, bool CastsShadow, bool IsShownThrough);
