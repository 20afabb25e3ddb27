namespace Corvane.Engine;

/// <summary>
/// One kind of particle of an effect: how many come, from where, and how they fly, grow and fade. Everything may be changed while it plays.
/// Sizes, speeds and distances follow the scale of the object.
/// </summary>
public sealed class Emitter
{
    /// <summary>Chance of its own: what is seen must not change what is played.</summary>
    static readonly Chance chance = new(1);

    static readonly RibbonPoint[] ribbon = new RibbonPoint[4];

    Particle[] particles = new Particle[8];
    int count;
    float owed;
    bool hasBurst;
    Vector3 low;
    Vector3 high;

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

    /// <summary>Stands up as a column of light of this height instead of showing its picture.</summary>
    public float Height { get; set; }

    /// <summary>Degrees that it is turned by at first.</summary>
    public Spread Turned { get; set; }

    /// <summary>Degrees that it turns in a second.</summary>
    public Spread Spin { get; set; }

    /// <summary>Seconds of its way that a particle is drawn as, like a spark; 0 draws its picture.</summary>
    public float Streak { get; set; }

    /// <summary>Adds light instead of covering what is behind.</summary>
    public bool IsLight { get; set; }

    /// <summary>Lies on the ground instead of facing the camera.</summary>
    public bool IsFlat { get; set; }

    /// <summary>The particles stay with the object when it moves.</summary>
    public bool IsLocal { get; set; }

    /// <summary>When the last particle so far is gone.</summary>
    internal double LastEnd { get; private set; }

    internal bool IsOver(float time) => time >= Delay + Length || Rate <= 0 && hasBurst;

    internal (Vector3 Low, Vector3 High)? Bounds => count == 0 ? null : (low, high);

    internal void Begin() => (owed, hasBurst, LastEnd) = (0, false, 0);

    internal void Clear() => count = 0;

    /// <summary>Lets out what is due at a time since the beginning, along the way that the object has come in this frame.</summary>
    internal void Run(Place place, Vector3 cameFrom, double now, float time, float delta)
    {
        if (time < Delay) return;
        if (!hasBurst)
        {
            hasBurst = true;
            Emit(place, default, now, Burst);
        }
        if (time > Delay + Length) return;
        owed += Rate * MathF.Min(delta, time - Delay);
        var due = (int)owed;
        owed -= due;
        var back = IsLocal ? default : cameFrom - place.Position;
        for (var i = 0; i < due; i++) Emit(place, back * ((i + 0.5f) / due), now, 1);
    }

    internal void Emit(Place place, Vector3 offset, double now, int number)
    {
        for (; number > 0; number--)
        {
            if (count == particles.Length) MakeRoom(now);
            var particle = Make(place, now);
            particle.Start += offset;
            particles[count++] = particle;
            LastEnd = Math.Max(LastEnd, now + particle.Life);
            Widen(particle, isFirst: count == 1);
        }
    }

    internal void Draw(DrawList list, Place place, double now, Color tint)
    {
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var particle = particles[i];
            var part = (float)(now - particle.Born) / particle.Life;
            if (part >= 1) continue;
            particles[kept++] = particle;
            Widen(particle, isFirst: kept == 1);
            if (part >= 0) Draw(list, place, particle, part, tint);
        }
        count = kept;
    }

    void Draw(DrawList list, Place place, in Particle particle, float part, Color tint)
    {
        var color = Along(Colors, part);
        color = new Color(color.R * tint.R, color.G * tint.G, color.B * tint.B, color.A * tint.A);
        var size = particle.Size * Along(Sizes, part);
        var age = part * particle.Life;
        var position = Travel(particle, age);
        if (IsLocal) (position, size) = (place.ToWorld(position), size * place.Scale.X);
        if (color.A <= 0.002f || size <= 0) return;
        if (Streak > 0)
        {
            var tail = Travel(particle, MathF.Max(0, age - Streak));
            ribbon[0] = new RibbonPoint(IsLocal ? place.ToWorld(tail) : tail, 0, color);
            ribbon[1] = new RibbonPoint(position, size, color);
            list.AddRibbon(ribbon.AsSpan(0, 2), IsLight);
            return;
        }
        if (Height > 0)
        {
            var up = new Vector3(0, Height * place.Scale.Y, 0);
            ribbon[0] = new RibbonPoint(position, size * 0.8f, color.WithAlpha(0));
            ribbon[1] = new RibbonPoint(position + up * 0.12f, size, color);
            ribbon[2] = new RibbonPoint(position + up * 0.5f, size, color.WithAlpha(color.A * 0.6f));
            ribbon[3] = new RibbonPoint(position + up, size * 0.7f, color.WithAlpha(0));
            list.AddRibbon(ribbon, IsLight);
            return;
        }
        list.Add(new Sprite(position, new Vector2(size), color, Shape)
        {
            Lies = IsFlat ? Quaternion.Identity : null,
            Angle = particle.Angle + particle.Spin * age,
            IsLight = IsLight,
        });
    }

    Vector3 Travel(in Particle particle, float age)
    {
        var (way, fall) = Drag < 0.001f ? (age, age * age / 2) : Slowed(age);
        return particle.Start + particle.Velocity * way - new Vector3(0, Gravity * fall, 0);
    }

    (float Way, float Fall) Slowed(float age)
    {
        var way = (1 - MathF.Exp(-Drag * age)) / Drag;
        return (way, (age - way) / Drag);
    }

    Particle Make(Place place, double now)
    {
        var offset = From switch
        {
            EmitFrom.Ball => chance.InSphere(),
            EmitFrom.Disc => Level(chance.InCircle()),
            EmitFrom.Rim => Turn.Direction(chance.Between(0, 360)),
            _ => default,
        };
        var direction = IsOutward ? Outward(offset) : Near(Direction, Angle);
        var start = Middle + offset * Radius;
        var velocity = direction * Pick(Speed);
        var size = Pick(Size);
        if (!IsLocal)
        {
            var scale = place.Scale.X;
            (start, velocity, size) = (place.ToWorld(start), Vector3.Transform(velocity, place.Rotation) * scale, size * scale);
        }
        return new Particle(start, velocity, now, MathF.Max(0.01f, Pick(Life)), size, Pick(Turned), Pick(Spin));
    }

    Vector3 Outward(Vector3 offset)
    {
        if (offset.LengthSquared() > 1e-6f) return Vector3.Normalize(offset);
        return From is EmitFrom.Disc or EmitFrom.Rim ? Turn.Direction(chance.Between(0, 360)) : chance.OnSphere();
    }

    static Vector3 Near(Vector3 direction, float angle)
    {
        if (angle <= 0) return direction;
        if (angle >= 180) return chance.OnSphere();
        // Even over the cap of the sphere around the direction.
        var along = chance.Between(MathF.Cos(angle * MathF.PI / 180), 1);
        var side = Vector3.Cross(direction, chance.OnSphere());
        return side.LengthSquared() < 1e-6f ? direction : direction * along + Vector3.Normalize(side) * MathF.Sqrt(1 - along * along);
    }

    static Vector3 Level(Vector2 point) => new(point.X, 0, point.Y);
    static float Pick(Spread spread) => spread.Low == spread.High ? spread.Low : chance.Between(spread.Low, spread.High);

    /// <summary>Keeps the box around everywhere that the particles will come to.</summary>
    void Widen(in Particle particle, bool isFirst)
    {
        var end = Travel(particle, particle.Life);
        var room = new Vector3(MathF.Max(particle.Size, Height));
        var (from, to) = (Vector3.Min(particle.Start, end) - room, Vector3.Max(particle.Start, end) + room);
        (low, high) = isFirst ? (from, to) : (Vector3.Min(low, from), Vector3.Max(high, to));
    }

    void MakeRoom(double now)
    {
        var kept = 0;
        for (var i = 0; i < count; i++)
            if (now < particles[i].Born + particles[i].Life) particles[kept++] = particles[i];
        count = kept;
        if (count > particles.Length * 3 / 4) Array.Resize(ref particles, particles.Length * 2);
    }

    static float Along(float[] values, float part)
    {
        if (values.Length == 1) return values[0];
        var at = part * (values.Length - 1);
        var index = Math.Min((int)at, values.Length - 2);
        return values[index] + (values[index + 1] - values[index]) * (at - index);
    }

    static Color Along(Color[] values, float part)
    {
        if (values.Length == 1) return values[0];
        var at = part * (values.Length - 1);
        var index = Math.Min((int)at, values.Length - 2);
        return Color.Lerp(values[index], values[index + 1], at - index);
    }
}
