namespace Corvane.Engine;

/// <summary>
/// One kind of particle of an effect: how many come, from where, and how they fly, grow and fade. Everything may be changed while it plays.
/// Sizes, speeds and distances follow the scale of the object.
/// </summary>
public sealed class Emitter
{
    public SpriteShape Shape { get; set; } = SpriteShape.Soft;

    /// <summary>How many come at once at the beginning.</summary>
    public int Burst { get; set; }

    /// <summary>How many come in a second after that.</summary>
    public float Rate { get; set; }

    /// <summary>For how long they come; by default until somebody stops it.</summary>
    public float Length { get; set; } = float.PositiveInfinity;

    /// <summary>Seconds before it begins.</summary>
    public float Delay { get; set; }

    /// <summary>Seconds that a particle lives.</summary>
    public Spread Life { get; set; } = 1;

    public EmitFrom From { get; set; }
    public float Radius { get; set; }

    /// <summary>The middle of where they begin, in the space of the object.</summary>
    public Vector3 Middle { get; set; }

    /// <summary>The way that they fly, in the space of the object.</summary>
    public Vector3 Direction { get; set; } = Vector3.UnitY;

    /// <summary>Degrees by which they may fly off that way; 180 is every way.</summary>
    public float Angle { get; set; }

    /// <summary>They fly away from the middle instead, or with a negative speed towards it.</summary>
    public bool IsOutward { get; set; }

    public Spread Speed { get; set; }

    /// <summary>How much of its speed a particle loses in a second, roughly.</summary>
    public float Drag { get; set; }

    /// <summary>Pulls down; smoke and flames have a negative one and rise.</summary>
    public float Gravity { get; set; }

    public Spread Size { get; set; } = 1;

    /// <summary>The size over a particle's life, as parts of its own size, at equal distances.</summary>
    public float[] Sizes { get; set; } = [1];

    /// <summary>The colours over a particle's life, at equal distances.</summary>
    public Color[] Colors { get; set; } = [Color.White, Color.White.WithAlpha(0)];

    /// <summary>Degrees that it is turned by at first.</summary>
    public Spread Turned { get; set; }

    /// <summary>Degrees that it turns in a second.</summary>
    public Spread Spin { get; set; }

    /// <summary>Seconds of its way that a particle is drawn as, like a spark, instead of its picture.</summary>
    public float Streak { get; set; }

    /// <summary>Stands up as a column of this height instead of showing its picture.</summary>
    public float Height { get; set; }

    /// <summary>Adds light instead of covering what is behind.</summary>
    public bool IsLight { get; set; }

    /// <summary>Lies on the ground instead of facing the camera.</summary>
    public bool IsFlat { get; set; }

    /// <summary>The particles stay with the object when it moves.</summary>
    public bool IsLocal { get; set; }
}
