namespace Corvane.Engine;

/// <summary>
/// What one object does in a <see cref="Sequence"/>, key by key in the order of time:
/// <c>new Track("Bot").Move(0, high).Move(0.6f, ground, Ease.OutBounce).Turn(2, new(0, 720, 0))</c>. Places are against the object's parent.
/// </summary>
public sealed class Track(string name)
{
    readonly List<Action<SceneObject, float>> lines = [];
    KeyLine? moves;
    KeyLine? turns;
    KeyLine? sizes;
    SceneObject? bound;

    public string Name { get; } = name;

    public Track Move(float time, Vector3 position, Ease? ease = null) =>
        Add(ref moves, time, position, ease, (thing, value) => thing.Place.LocalPosition = value);

    /// <summary>In degrees, so that it turns as often as they say.</summary>
    public Track Turn(float time, Vector3 degrees, Ease? ease = null) =>
        Add(ref turns, time, degrees, ease, (thing, value) => thing.Place.LocalRotation = Engine.Turn.Euler(value));

    public Track Scale(float time, float size, Ease? ease = null) =>
        Add(ref sizes, time, new Vector3(size), ease, (thing, value) => thing.Place.LocalScale = value);

    /// <summary>The object is active between two times only.</summary>
    public Track Active(float from, float to) => Follow((thing, time) => thing.IsActive = time >= from && time < to);

    /// <summary>Anything else that depends on the time alone, such as the pose of a figure.</summary>
    public Track Follow(Action<SceneObject, float> show)
    {
        lines.Add(show);
        return this;
    }

    internal void Bind(SceneObject? subject) => bound = subject;

    internal void Show(SceneObject root, float time)
    {
        bound ??= root.Find(Name);
        if (!bound.Exists()) return;
        foreach (var show in lines) show(bound, time);
    }

    Track Add(ref KeyLine? line, float time, Vector3 value, Ease? ease, Action<SceneObject, Vector3> set)
    {
        if (line is null)
        {
            var added = line = new KeyLine();
            Follow((thing, at) => set(thing, added.At(at)));
        }
        line.Add(time, value, ease ?? Ease.InOutSine);
        return this;
    }
}
