namespace Corvane.Engine;

/// <summary>A flat picture in the world: a particle that faces the camera, or a mark that lies where its rotation puts it.</summary>
public record struct Sprite(Vector3 Position, Vector2 Size, Color Color, SpriteShape Shape)
{
    /// <summary>Lies in the x-z plane of this rotation. Without one the sprite faces the camera.</summary>
    public Quaternion? Lies { get; set; }

    /// <summary>Degrees about the sprite's own middle.</summary>
    public float Angle { get; set; }

    /// <summary>Adds light instead of covering what is behind.</summary>
    public bool IsLight { get; set; }

    /// <summary>How much of a ring, sector or arc is filled, from 0 to 1.</summary>
    public float Fill { get; set; } = 1;
}
