/*
 * Runs a list of actions in turn and advances the motions handed to Adopt itself. Run spends its
 * seconds on the parts of the current step. Once they are over, it calls the next action with the
 * time that was left, so one frame can pass through several steps.
 */
namespace Corvane.Engine;

/// <summary>Tweens one after the other. All that a step starts runs together; the next step comes when they are over, without losing a moment.</summary>
sealed class Steps : Motion
{
    readonly List<Tween> parts = [];
    Action[] steps = [];
    int next;
    int round;

    public static Steps Take(Action[] steps)
    {
        var row = Spare<Steps>.Take();
        (row.steps, row.next, row.round) = (steps, 0, 0);
        return row;
    }

    public override void Recycle()
    {
        base.Recycle();
        Spare<Steps>.Give(this);
    }

    public void Adopt(Motion part)
    {
        part.IsDriven = true;
        parts.Add(new Tween(part));
    }

    public override void SetBackAndForth(int times) => throw new NotSupportedException("Steps run forwards only; let a step lead back");

    protected override float Run(float at, float seconds)
    {
        var stepsWithoutTime = 0;
        while (true)
        {
            var left = AdvanceParts(seconds);
            // What runs while the parts advance can end this motion, and then no further step may
            // start.
            if (left < 0 || IsOver) return Unfinished;
            // Endless steps that take no time wait for the next frame.
            stepsWithoutTime = left < seconds ? 0 : stepsWithoutTime + 1;
            if (stepsWithoutTime > steps.Length + 1) return Unfinished;
            seconds = left;
            if (next == steps.Length)
            {
                next = 0;
                // The first full round makes this 1, so Endless, which is 0, does not match and
                // the steps go on.
                if (++round == Rounds || steps.Length == 0) return seconds;
            }
            App.Tweens.Collect(this, steps[next++]);
        }
    }

    protected override void Read() { }
    protected override void Write(float part) { }

    protected override void Release()
    {
        foreach (var part in parts) part.Stop();
        parts.Clear();
    }

    float AdvanceParts(float seconds)
    {
        var left = seconds;
        var isDone = true;
        for (var i = 0; i < parts.Count; i++)
        {
            if (parts[i].Motion is not { } motion) continue;
            var rest = App.Tweens.Advance(motion, seconds);
            // The part that ends last decides: given 0.5 seconds, parts that return 0.3 and 0.1
            // leave 0.1 for the next step.
            if (rest < 0) isDone = false;
            else left = MathF.Min(left, rest);
        }
        if (!isDone) return Unfinished;
        parts.Clear();
        return left;
    }
}
