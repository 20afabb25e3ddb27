namespace Corvane.Engine;

/// <summary>
/// Tweens of anything. A property that glides takes one line beside it:
/// <c>public Tween FadeTo(float opacity, float seconds) => this.Glide(opacity, seconds, e => e.Opacity, (e, v) => e.Opacity = v);</c>
/// </summary>
public static class TweenExtensions
{
    public static Tween Glide<T>(this T target, float to, float seconds, Func<T, float> get, Action<T, float> set) where T : class, ILive =>
        App.Tweens.Start(Glide<T, float>.Take(to, get, set), target, set, seconds);

    public static Tween Glide<T>(this T target, Vector2 to, float seconds, Func<T, Vector2> get, Action<T, Vector2> set) where T : class, ILive =>
        App.Tweens.Start(Glide<T, Vector2>.Take(to, get, set), target, set, seconds);

    public static Tween Glide<T>(this T target, Vector3 to, float seconds, Func<T, Vector3> get, Action<T, Vector3> set) where T : class, ILive =>
        App.Tweens.Start(Glide<T, Vector3>.Take(to, get, set), target, set, seconds);

    public static Tween Glide<T>(this T target, Color to, float seconds, Func<T, Color> get, Action<T, Color> set) where T : class, ILive =>
        App.Tweens.Start(Glide<T, Color>.Take(to, get, set), target, set, seconds);

    /// <summary>
    /// A knock that swings out. <paramref name="vibrato"/> is how often it swings in a second, <paramref name="elasticity"/> how far, from 0 to 1, it swings to
    /// the other side.
    /// It lies on top of other tweens of the value and leaves nothing behind.
    /// </summary>
    public static Tween Punch<T>(this T target, Vector3 amount, float seconds, float vibrato, float elasticity, Func<T, Vector3> get, Action<T, Vector3> set)
        where T : class, ILive =>
        App.Tweens.Start(Punch<T, Vector3>.Take(amount, vibrato * seconds, elasticity, get, set), target, set, seconds).Ease(Ease.Linear);

    public static Tween Punch<T>(this T target, Vector2 amount, float seconds, float vibrato, float elasticity, Func<T, Vector2> get, Action<T, Vector2> set)
        where T : class, ILive =>
        App.Tweens.Start(Punch<T, Vector2>.Take(new Vector3(amount, 0), vibrato * seconds, elasticity, get, set), target, set, seconds).Ease(Ease.Linear);

    internal static Tween Punch<T>(this T target, Vector3 degrees, float seconds, float vibrato, float elasticity, Func<T, Quaternion> get,
        Action<T, Quaternion> set) where T : class, ILive =>
        App.Tweens.Start(Punch<T, Quaternion>.Take(degrees, vibrato * seconds, elasticity, get, set), target, set, seconds).Ease(Ease.Linear);

    /// <summary>
    /// Tweens one after the other. All that a step starts runs together, and the next step comes when it is over:
    /// <c>this.InTurn(() => Place.ScaleTo(1.2f, 0.1f), () => { Place.ScaleTo(1, 0.2f); FadeTo(0, 0.2f); })</c>.
    /// The steps run on the clock of the whole.
    /// </summary>
    public static Tween InTurn(this ILive target, params Action[] steps)
    {
        var row = Steps.Take(steps);
        return App.Tweens.Start(row, target, row, float.PositiveInfinity);
    }

    /// <summary>Does nothing for a while: a rest between steps.</summary>
    public static Tween Rest(this ILive target, float seconds) => target.InTurn().Delay(seconds);

    /// <summary>Stops all tweens of exactly this target: an object's place, a picture and its frame are different targets.</summary>
    public static void StopTweens(this ILive target) => App.Tweens.Stop(target);

    /// <summary>Stops all tweens of an object, its place and its components, and of everything below it.</summary>
    public static void StopTweens(this SceneObject root) => App.Tweens.StopBelow(root);
}
