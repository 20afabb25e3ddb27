namespace Corvane.Engine;

/// <summary>How objects move, turn and grow over time.</summary>
public static class PlaceTweens
{
    static readonly object position = new();
    static readonly object rotation = new();
    static readonly object scale = new();

    public static Tween MoveTo(this Place place, Vector3 point, float seconds) =>
        Start(place, position, seconds, Glide<Place, Vector3>.Take(point, p => p.Position, (p, v) => p.Position = v));

    /// <summary>Moves it to a point of its parent.</summary>
    public static Tween LocalMoveTo(this Place place, Vector3 point, float seconds) =>
        Start(place, position, seconds, Glide<Place, Vector3>.Take(point, p => p.LocalPosition, (p, v) => p.LocalPosition = v));

    /// <summary>Moves it by a way in the space of its parent.</summary>
    public static Tween MoveBy(this Place place, Vector3 way, float seconds) =>
        Start(place, position, seconds, Shift<Place, Vector3>.Take(way, p => p.LocalPosition, (p, v) => p.LocalPosition = v));

    /// <summary>Carries it to a point in one or more arcs of a height.</summary>
    public static Tween JumpTo(this Place place, Vector3 point, float height, int jumps, float seconds) =>
        Start(place, position, seconds, Jump.Take(point, height, jumps)).Ease(Ease.Linear);

    /// <summary>Turns it the short way.</summary>
    public static Tween TurnTo(this Place place, Quaternion world, float seconds) =>
        Start(place, rotation, seconds, Glide<Place, Quaternion>.Take(world, p => p.Rotation, (p, v) => p.Rotation = v));

    public static Tween LocalTurnTo(this Place place, Quaternion local, float seconds) =>
        Start(place, rotation, seconds, Glide<Place, Quaternion>.Take(local, p => p.LocalRotation, (p, v) => p.LocalRotation = v));

    /// <summary>Turns it level towards a point.</summary>
    public static Tween TurnTowards(this Place place, Vector3 point, float seconds) =>
        place.TurnTo(Turn.Yaw(Turn.YawOf(point - place.Position)), seconds);

    /// <summary>Turns it about its own axes by all the degrees that are asked for: 720 are two full turns.</summary>
    public static Tween TurnBy(this Place place, Vector3 degrees, float seconds) =>
        Start(place, rotation, seconds, Shift<Place, Quaternion>.Take(degrees, p => p.LocalRotation, (p, v) => p.LocalRotation = v));

    public static Tween ScaleTo(this Place place, Vector3 size, float seconds) =>
        Start(place, scale, seconds, Glide<Place, Vector3>.Take(size, p => p.LocalScale, (p, v) => p.LocalScale = v));

    public static Tween ScaleTo(this Place place, float size, float seconds) => place.ScaleTo(new Vector3(size), seconds);

    /// <summary>
    /// Knocks it to the side; see <see cref="TweenExtensions.Punch{T}(T, Vector3, float, float, float, Func{T, Vector3}, Action{T, Vector3})"/>.
    /// </summary>
    public static Tween PunchPosition(this Place place, Vector3 way, float seconds, float vibrato = 10, float elasticity = 1) =>
        place.Punch(way, seconds, vibrato, elasticity, p => p.LocalPosition, (p, v) => p.LocalPosition = v);

    public static Tween PunchScale(this Place place, Vector3 amount, float seconds, float vibrato = 10, float elasticity = 1) =>
        place.Punch(amount, seconds, vibrato, elasticity, p => p.LocalScale, (p, v) => p.LocalScale = v);

    /// <summary>Knocks it out of its rotation, in degrees about its own axes.</summary>
    public static Tween PunchRotation(this Place place, Vector3 degrees, float seconds, float vibrato = 10, float elasticity = 1) =>
        place.Punch(degrees, seconds, vibrato, elasticity, p => p.LocalRotation, (p, v) => p.LocalRotation = v);

    static Tween Start(Place place, object property, float seconds, Motion motion) => App.Tweens.Start(motion, place, property, seconds);
}
