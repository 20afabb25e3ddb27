namespace Corvane.Engine;

/// <summary>
/// A flat picture in the world: a particle that faces the camera, or a mark that lies where its rotation puts it. Its size is the whole width and height, so a
/// ring of radius 5 is 10 wide.
/// </summary>
public record struct Sprite(Vector3 Position, Vector2 Size, Color Color, SpriteShape Shape)
{
    /// <summary>Lies in the x-z plane of this rotation, with its upper edge to +z. Without one the sprite faces the camera.</summary>
    public Quaternion? Lies { get; set; }

    /// <summary>Degrees about the sprite's own middle, clockwise.</summary>
    public float Angle { get; set; }

    /// <summary>Adds light instead of covering what is behind.</summary>
    public bool IsLight { get; set; }

    /// <summary>How much of a ring, sector or arc is filled, from 0 to 1.</summary>
    public float Fill { get; set; } = 1;
}
