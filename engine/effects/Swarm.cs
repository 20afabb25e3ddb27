/*
 * Keeps one emitter's particles as they were born and works out where each is only when it is
 * drawn. Particles calls Begin, then Run each frame while it emits, and Run turns elapsed time
 * into births through Emit. Draw computes each particle's look from its age and, in the same pass,
 * drops the expired ones and rebuilds the box that Reach reports. Times passed as now must come
 * from the same clock throughout, since births, ages and LastEnd are compared with each other.
 */
namespace Corvane.Engine;

/// <summary>
/// The particles that one <see cref="Emitter"/> has in the air. They cost nothing while nobody sees them, since their places follow from their ages.
/// </summary>
sealed class Swarm(Emitter emitter)
{
    /// <summary>Fewer than this are never thinned out.</summary>
    const int Few = 4;

    /// <summary>However long a frame was, no more comes out in it than in this time.</summary>
    const float LongestFrame = 1;

    /// <summary>
    /// Scratch for streaks and columns, shared by all swarms: the next ribbon drawn overwrites it.
    /// </summary>
    static readonly RibbonPoint[] ribbon = new RibbonPoint[4];

    /// <summary>
    /// Only the first count entries matter. Expired ones may linger among them until Draw or
    /// MakeRoom closes the gaps.
    /// </summary>
    Particle[] particles = new Particle[8];
    int count;
    /// <summary>
    /// The fraction of a particle carried to the next frame: 0.5 due per frame gives one particle
    /// every second frame.
    /// </summary>
    float owed;
    bool hasBurst;
    /// <summary>
    /// Corners of the box, in the object's own space if the emitter is local. They mean nothing
    /// while count is 0.
    /// </summary>
    Vector3 low;
    Vector3 high;

    /// <summary>When the last particle so far is gone.</summary>
    public double LastEnd { get; private set; }

    /// <summary>The sphere around everywhere that the particles come to.</summary>
    public (Vector3 Centre, float Radius)? Reach(Place place)
    {
        if (count == 0) return null;
        var (centre, radius) = ((low + high) / 2, (high - low).Length() / 2);
        return emitter.IsLocal ? (place.ToWorld(centre), radius * place.Scale.X) : (centre, radius);
    }

    /// <summary>No more particles will come, at a time since the beginning.</summary>
    public bool IsEmpty(float time) => time >= emitter.Delay + emitter.Length || emitter.Rate <= 0 && hasBurst;

    /// <summary>
    /// Leaves count alone, so particles in flight stay.
    /// </summary>
    public void Begin() => (owed, hasBurst, LastEnd) = (0, false, 0);

    public void Clear() => count = 0;

    /// <summary>Lets out what is due at a time since the beginning, spread over the way that the object has come in this frame.</summary>
    public void Run(Place place, Vector3 cameFrom, double now, float time, float delta)
    {
        if (time < emitter.Delay) return;
        // Stands before the check of the length, so that a frame long enough to skip the whole
        // emission still lets out the burst.
        if (!hasBurst)
        {
            hasBurst = true;
            Emit(place, default, now, (int)Thin(emitter.Burst));
        }
        if (time > emitter.Delay + emitter.Length) return;
        // The last term charges only for time after the delay: with a delay of 0.5, a time of 0.52
        // and a delta of 0.05, 0.02 seconds count.
        owed += Thin(emitter.Rate) * MathF.Min(MathF.Min(delta, LongestFrame), time - emitter.Delay);
        var due = (int)owed;
        owed -= due;
        var back = emitter.IsLocal ? default : cameFrom - place.Position;
        // Places births at the middles of equal steps back along the way: four lie at 1/8, 3/8,
        // 5/8 and 7/8 of it.
        for (var i = 0; i < due; i++) Emit(place, back * ((i + 0.5f) / due), now, 1);
    }

    public void Emit(Place place, Vector3 offset, double now, int number)
    {
        for (; number > 0; number--)
        {
            if (count == particles.Length) MakeRoom(now);
            var particle = Birth.Of(emitter, place, now);
            particle.Start += offset;
            particles[count++] = particle;
            LastEnd = Math.Max(LastEnd, now + particle.Life);
            Widen(particle, isFirst: count == 1);
        }
    }

    public void Draw(DrawList list, Place place, double now, Color tint)
    {
        // Survivors move forward in place; kept never passes i, so nothing unread is overwritten.
        // The first survivor restarts the box, which lets it shrink again.
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var particle = particles[i];
            var part = (float)(now - particle.Born) / particle.Life;
            if (part >= 1) continue;
            particles[kept++] = particle;
            Widen(particle, isFirst: kept == 1);
            Draw(list, place, particle, part, tint);
        }
        count = kept;
    }

    void Draw(DrawList list, Place place, in Particle particle, float part, Color tint)
    {
        var color = Along(emitter.Colors, part);
        color = new Color(color.R * tint.R, color.G * tint.G, color.B * tint.B, color.A * tint.A);
        var size = particle.Size * Along(emitter.Sizes, part) * (emitter.IsLocal ? place.Scale.X : 1);
        // Skips only the drawing; the particle is kept, as it may become visible later in its
        // life.
        if (color.A <= 0.002f || size <= 0) return;

        var age = part * particle.Life;
        var position = At(place, particle, age);
        // Streak wins over Height. The tail is clamped to the birth, so a young streak grows out
        // of its starting point.
        if (emitter.Streak > 0) DrawStreak(list, At(place, particle, MathF.Max(0, age - emitter.Streak)), position, size, color);
        else if (emitter.Height > 0) DrawColumn(list, position, emitter.Height * place.Scale.Y, size, color);
        else
            list.Add(new Sprite(position, new Vector2(size), color, emitter.Shape)
            {
                Lies = emitter.IsFlat ? Quaternion.Identity : null,
                Angle = particle.Angle + particle.Spin * age,
                IsLight = emitter.IsLight,
            });
    }

    void DrawStreak(DrawList list, Vector3 tail, Vector3 head, float width, Color color)
    {
        ribbon[0] = new RibbonPoint(tail, 0, color);
        ribbon[1] = new RibbonPoint(head, width, color);
        list.AddRibbon(ribbon.AsSpan(0, 2), emitter.IsLight);
    }

    void DrawColumn(DrawList list, Vector3 foot, float height, float width, Color color)
    {
        var up = new Vector3(0, height, 0);
        ribbon[0] = new RibbonPoint(foot, width * 0.8f, color.WithAlpha(0));
        ribbon[1] = new RibbonPoint(foot + up * 0.12f, width, color);
        ribbon[2] = new RibbonPoint(foot + up * 0.5f, width, color.WithAlpha(color.A * 0.6f));
        ribbon[3] = new RibbonPoint(foot + up, width * 0.7f, color.WithAlpha(0));
        list.AddRibbon(ribbon, emitter.IsLight);
    }

    Vector3 At(Place place, in Particle particle, float age)
    {
        var position = particle.At(age, emitter.Drag, emitter.Gravity);
        return emitter.IsLocal ? place.ToWorld(position) : position;
    }

    /// <summary>
    /// Uses the ends of the whole life, not the present place, so the box need not change as a
    /// particle flies.
    /// </summary>
    void Widen(in Particle particle, bool isFirst)
    {
        var end = particle.At(particle.Life, emitter.Drag, emitter.Gravity);
        var room = new Vector3(MathF.Max(particle.Size, emitter.Height));
        var (from, to) = (Vector3.Min(particle.Start, end) - room, Vector3.Max(particle.Start, end) + room);
        (low, high) = isFirst ? (from, to) : (Vector3.Min(low, from), Vector3.Max(high, to));
    }

    void MakeRoom(double now)
    {
        var kept = 0;
        for (var i = 0; i < count; i++)
            if (now < particles[i].Born + particles[i].Life) particles[kept++] = particles[i];
        count = kept;
        // Doubles only if more than three quarters are still alive: of 8 places, 7 taken give 16,
        // while 6 stay at 8. Either way a place is free for the caller.
        if (count > particles.Length * 3 / 4) Array.Resize(ref particles, particles.Length * 2);
    }

    /// <summary>The lowest picture quality does with half of what comes in numbers.</summary>
    static float Thin(float number) => number > Few && App.Display.Quality == PictureQuality.Low ? number / 2 : number;

    /// <summary>
    /// Values are spread evenly over the life, and at least one is needed. Three values at part
    /// 0.75 give 1.5, halfway between the second and third. The cap on the index keeps index + 1
    /// inside the array at part 1.
    /// </summary>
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
