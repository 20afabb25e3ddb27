namespace Corvane.Engine;

/// <summary>
/// The inside of a <see cref="Tween"/>: counts its time and writes its value. Motions are used again, so everybody else holds a <see cref="Tween"/>.
/// </summary>
abstract class Motion
{
    public const int Endless = 0;

    /// <summary>What <see cref="Advance"/> gives back until the end is reached.</summary>
    protected const float Unfinished = -1;

    const float Tolerance = (float)Clock.Tolerance;

    float elapsed;
    float delay;
    bool isBackAndForth;

    /// <summary>Rises when a use of this motion ends, which is how tweens that led to it know.</summary>
    public int Life { get; private set; }

    public ILive Target { get; private set; } = null!;

    /// <summary>What is written. Of the motions of one property of one target, the one that began last has it.</summary>
    public object Property { get; private set; } = null!;

    public float Length { get; private set; }
    public Ease Ease { get; set; } = Ease.OutQuad;
    public float Speed { get; set; }
    public int Rounds { get; set; }
    public bool IsRealTime { get; set; }
    public Action? Next { get; set; }

    /// <summary>The frame that it was started in, which does not count.</summary>
    public long Since { get; private set; }

    /// <summary>Part of a <see cref="Steps"/>, which advances it.</summary>
    public bool IsDriven { get; set; }

    public bool IsOver { get; private set; }
    public bool HasBegun { get; private set; }

    /// <summary>A later motion has the value now; this one only keeps its time, for those who wait for its end.</summary>
    public bool IsOvertaken { get; private set; }

    public void Start(ILive target, object property, float length, long frame)
    {
        (Target, Property, Length, Since) = (target, property, MathF.Max(0, length), frame);
        (Ease, Speed, Rounds, delay, elapsed) = (Ease.OutQuad, 1, 1, 0, 0);
        IsOver = IsRealTime = IsDriven = HasBegun = IsOvertaken = isBackAndForth = false;
    }

    /// <summary>Reads where the target is and takes the value over.</summary>
    public void Begin(float part)
    {
        HasBegun = true;
        App.Tweens.Overtake(this);
        Read();
        Write(part);
    }

    public void SetDelay(float seconds)
    {
        delay = seconds;
        if (!HasBegun || seconds <= 0) return;
        // It had no length and was there already: it goes back to come later.
        Write(0);
        HasBegun = false;
    }

    public virtual void SetBackAndForth(int times) => (Rounds, isBackAndForth) = (times, true);

    /// <summary>Goes on by some seconds. At its end it gives back those that were too many.</summary>
    public float Advance(float seconds)
    {
        var way = seconds * Speed;
        elapsed += way;
        var at = elapsed - delay;
        if (at < -Tolerance) return Unfinished;
        if (!HasBegun) Begin(Length == 0 ? 1 : 0);
        var left = Run(at, Math.Clamp(at, 0, way));
        return left <= 0 || Speed <= 0 ? left : left / Speed;
    }

    /// <summary>Ends it where it stands. Nothing that was to come after it is called.</summary>
    public void End()
    {
        if (IsOver) return;
        IsOver = true;
        Life++;
        Next = null;
        Release();
    }

    public void Complete()
    {
        var next = Next;
        End();
        next.Raise();
    }

    public void Overtake()
    {
        if (Rounds == Endless) { End(); return; }
        Release();
        IsOvertaken = true;
    }

    /// <summary>Forgets its target and lies ready for the next use.</summary>
    public virtual void Recycle() => Target = null!;

    /// <summary>For a motion that lies on top of others: takes away what it added, so that they find the plain value.</summary>
    public virtual void Lift() { }

    /// <summary>Adds it again.</summary>
    public virtual void Lay() { }

    protected abstract void Read();

    /// <summary>Writes the value at a part of the way.</summary>
    protected abstract void Write(float part);

    /// <summary>It will write no more.</summary>
    protected virtual void Release() { }

    /// <summary>Moves on: to a time since the beginning, by so many seconds. Gives back what was too much, or <see cref="Unfinished"/>.</summary>
    protected virtual float Run(float at, float seconds)
    {
        if (Length == 0) return MathF.Max(0, at);
        if (Rounds == Endless) return GoRound(at);
        var left = at - Length * Rounds;
        if (left < -Tolerance)
        {
            WriteAt(at);
            return Unfinished;
        }
        if (!IsOvertaken) Write(isBackAndForth && Rounds % 2 == 0 ? 0 : 1);
        return MathF.Max(0, left);
    }

    float GoRound(float at)
    {
        // Rounds that are over are forgotten, or the time would grow too long to be exact.
        var past = MathF.Floor(at / (Length * 2)) * Length * 2;
        elapsed -= past;
        WriteAt(at - past);
        return Unfinished;
    }

    void WriteAt(float at)
    {
        if (IsOvertaken) return;
        var round = MathF.Floor(at / Length);
        var part = Math.Clamp(at / Length - round, 0, 1);
        Write(Ease.At(isBackAndForth && round % 2 != 0 ? 1 - part : part));
    }
}
