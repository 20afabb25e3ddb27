namespace Corvane.Engine;

/// <summary>
/// The two clocks. Game time follows the scale and stands still at 0; real time always goes on.
/// The scale is never set and restored: it is the lowest of the wishes that are held, or 1.
/// </summary>
public sealed class Clock
{
    /// <summary>The length of a physics step at normal speed.</summary>
    public const float NormalStep = 0.02f;

    /// <summary>Sums of frame lengths miss a round number by less than this.</summary>
    internal const double Tolerance = 1e-4;

    const float LongestFrame = 0.1f;

    readonly List<TimeRequest> requests = [];
    readonly bool isDriven;
    double steppedTo;
    float lastStep = NormalStep;
    double sceneStart;
    DateTime drivenUtc;

    internal Clock(bool isDriven, DateTime start) => (this.isDriven, drivenUtc) = (isDriven, start);

    public float Delta { get; private set; }
    public float RealDelta { get; private set; }

    /// <summary>The frame time evened out over the last frames.</summary>
    public float SmoothDelta { get; private set; } = 1 / 60f;

    /// <summary>Game seconds since the start.</summary>
    public double Now { get; private set; }

    public double RealNow { get; private set; }
    public long Frame { get; private set; }
    public float Scale { get; private set; } = 1;

    /// <summary>The length of a physics step in game time.</summary>
    public float Step => NormalStep * Scale;

    /// <summary>How much of the next physics step has already passed, from 0 to 1.</summary>
    internal float StepShare => Math.Clamp((float)(Now - steppedTo) / lastStep, 0, 1);

    public float SinceSceneLoad => (float)(Now - sceneStart);

    /// <summary>The date and time of the device, which go on while no frame runs. Headless they move with the frames.</summary>
    public DateTime Utc => isDriven ? drivenUtc : DateTime.UtcNow;

    /// <summary>Asks for slower time; 0 is a pause. Without a length it lasts until it is ended or its owner is gone.</summary>
    public TimeRequest Request(float scale, ILive? owner = null, float realSeconds = float.PositiveInfinity)
    {
        var request = new TimeRequest(this, scale, owner, RealNow + realSeconds);
        requests.Add(request);
        SetScale();
        return request;
    }

    internal void Withdraw(TimeRequest request)
    {
        requests.Remove(request);
        SetScale();
    }

    internal void Advance(float seconds)
    {
        Frame++;
        RealDelta = seconds;
        RealNow += seconds;
        drivenUtc = drivenUtc.AddSeconds(seconds);
        for (var i = requests.Count - 1; i >= 0; i--)
            if (requests[i].EndsAt <= RealNow + Tolerance || requests[i].Owner is { IsGone: true }) requests.RemoveAt(i);
        SetScale();
        Delta = MathF.Min(seconds, LongestFrame) * Scale;
        Now += Delta;
        SmoothDelta += (Delta - SmoothDelta) * 0.1f;
    }

    /// <summary>Whether another physics step is due in this frame. None is while time stands still.</summary>
    internal bool TakeStep()
    {
        if (Scale <= 0 || steppedTo + Step > Now + Tolerance) return false;
        steppedTo += Step;
        lastStep = Step;
        return true;
    }

    internal void RestartScene() => sceneStart = Now;

    void SetScale()
    {
        Scale = 1;
        foreach (var request in requests) Scale = MathF.Min(Scale, request.Scale);
    }
}
