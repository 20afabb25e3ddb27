using System.Collections;

namespace Corvane.Engine;

/// <summary>
/// A joint with the parts that hang on it and the models below it. It is made once and shared; each <see cref="Figure"/> that shows it has a pose and a look of
/// its own.
/// Models face along +z.
/// <code>
/// new Model("Head", 0, 4, 0)
/// {
///     Box(1, 1, 1).In(Paint.Shell),
///     new Model("Jaw", 0, -0.5f, 0.2f) { Box(0.8f, 0.2f, 0.6f).In(Paint.Steel) },
/// }
/// </code>
/// </summary>
public sealed class Model(Handle name, Vector3 position = default, Vector3 angles = default) : IEnumerable
{
    readonly List<Part> parts = [];
    readonly List<Model> models = [];

    public Model(Handle name, float x, float y, float z) : this(name, new Vector3(x, y, z)) { }

    public Handle Name { get; } = name;

    /// <summary>Where the joint rests, against the joint above.</summary>
    public Vector3 Position { get; } = position;

    /// <summary>How the joint rests, against the joint above; in degrees.</summary>
    public Vector3 Angles { get; init; } = angles;

    public IReadOnlyList<Part> Parts => parts;
    public IReadOnlyList<Model> Models => models;

    public void Add(Part part) => parts.Add(part);
    public void Add(IEnumerable<Part> several) => parts.AddRange(several);
    public void Add(Model model) => models.Add(model);
    public void Add(IEnumerable<Model> several) => models.AddRange(several);

    /// <summary>The same joints with fewer parts: what looks alike on a joint becomes one mesh. For whatever stands about in numbers.</summary>
    public Model Merge()
    {
        var merged = new Model(Name, Position, Angles);
        foreach (var alike in parts.GroupBy(part => part.Surface)) merged.Add(new Part(Meshes.Join(alike), Vector3.One) { Surface = alike.Key });
        foreach (var model in models) merged.Add(model.Merge());
        return merged;
    }

    IEnumerator IEnumerable.GetEnumerator() => parts.GetEnumerator();
}
