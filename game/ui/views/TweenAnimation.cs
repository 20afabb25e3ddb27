/// <summary>Lets a part of a panel move in when the panel opens, and back when it closes. Give the parts of a row rising delays, and they come one after the other.</summary>
public sealed class TweenAnimation : Component
{
    public float delay;
    public float duration = 0.25f;

    /// <summary>Where it comes from, seen from its own place.</summary>
    public Vector2 offset = new(0, 40);

    public float scale = 1;
    public Ease ease = Ease.OutCubic;

    /// <summary>From 0, away, to 1, in its place.</summary>
    float progress = 1;
    Tween motion;

    public void Restart()
    {
        Move(0);
        Run(1).Delay(delay);
    }

    public void PlayBackwards() => Run(0);

    Tween Run(float end)
    {
        motion.Stop();
        return motion = this.Glide(end, duration, a => a.progress, (a, value) => a.Move(value)).Ease(Ease.Linear).RealTime();
    }

    void Move(float value)
    {
        progress = value;
        var way = ease.At(value);
        Place.LocalPosition = new Vector3(offset * (1 - way), 0);
        Place.LocalScale = new Vector3(scale + (1 - scale) * way);
        Get<Element>()!.Opacity = value;
    }
}
