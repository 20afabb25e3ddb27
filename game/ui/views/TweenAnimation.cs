/// <summary>
/// Lets a part of a panel come in when the panel opens, and go when it closes. Give the parts of a row rising delays, and they come one after the other.
/// </summary>
public sealed class TweenAnimation : Component
{
    public Entrance way = Entrance.From(0, 40);

    /// <summary>From 0, away, to 1, in its place.</summary>
    float progress = 1;
    Tween motion;

    public void Restart()
    {
        Move(0);
        Run(1).Delay(way.Delay);
    }

    public void PlayBackwards() => Run(0);

    Tween Run(float end)
    {
        motion.Stop();
        return motion = this.Glide(end, way.Seconds, a => a.progress, (a, value) => a.Move(value)).Ease(Ease.Linear).RealTime();
    }

    void Move(float value)
    {
        progress = value;
        way.Apply(Get<Element>()!, value);
    }
}
