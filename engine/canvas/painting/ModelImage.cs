namespace Corvane.Engine;

/// <summary>A picture of models, taken by a camera of its own: once, or every frame while it is live.</summary>
public sealed class ModelImage(Action<DrawList> draw) : Image
{
    /// <summary>Narrow, so that small things do not look bent.</summary>
    const float FieldOfView = 20;

    /// <summary>The camera. Without one the models fill the picture.</summary>
    public View? View { get; init; }

    /// <summary>Which way the camera looks when it finds its own place; a model's face is turned to 180.</summary>
    public float Yaw { get; init; } = 150;

    public float Pitch { get; init; } = 12;

    /// <summary>Tilts the picture, so that long things fill it from corner to corner.</summary>
    public float Roll { get; init; }

    /// <summary>Taken anew for every frame in which it is on the canvas.</summary>
    public bool IsLive { get; init; }

    /// <summary>A still picture of what a template makes.</summary>
    public static ModelImage Of(Template template, View? view = null) => new(list => Draw(template.Prototype, list)) { View = view };

    /// <summary>A still picture from a side that shows the thing best.</summary>
    public static ModelImage Of(Template template, float yaw, float pitch = 12, float roll = 0) =>
        new(list => Draw(template.Prototype, list)) { Yaw = yaw, Pitch = pitch, Roll = roll };

    /// <summary>A still picture of a model by itself.</summary>
    public static ModelImage Of(Model model, View? view = null) => new(list => Draw(new SceneObject("picture", new Figure(model)), list)) { View = view };

    public void Draw(DrawList list) => draw(list);

    /// <summary>The camera for what was drawn, in a picture of this size.</summary>
    public View Look(DrawList list, Vector2 size) => View ?? Fit(list, size.Y / size.X);

    internal override void Paint(Painter painter, Rect area, Color color) => painter.Model(this, area, color);

    /// <summary>The corners of the box around all models of a thing as they stand now, in the world.</summary>
    public static (Vector3 Least, Vector3 Most) Measure(SceneObject thing)
    {
        var list = new DrawList();
        Draw(thing, list);
        return Measure(list, Quaternion.Identity);
    }

    static void Draw(SceneObject thing, DrawList list)
    {
        var visuals = new List<Visual>();
        thing.CollectBelow(visuals);
        foreach (var visual in visuals) visual.Draw(list);
    }

    View Fit(DrawList list, float height)
    {
        var view = new View { FieldOfView = FieldOfView, Rotation = Turn.Euler(Pitch, Yaw, Roll) };
        var (min, max) = Measure(list, Quaternion.Inverse(view.Rotation));
        if (min.X > max.X) return view;
        var half = (max - min) / 2;
        var slope = MathF.Tan(FieldOfView * MathF.PI / 360);
        var distance = half.Z + MathF.Max(half.Y, half.X * height) * 1.05f / slope;
        view.Position = Vector3.Transform((min + max) / 2, view.Rotation) - view.Forward * distance;
        (view.Near, view.Far) = (MathF.Max(0.01f, distance - 2 * half.Z), distance + 2 * half.Z);
        return view;
    }

    static (Vector3 Least, Vector3 Most) Measure(DrawList list, Quaternion turn)
    {
        var (least, most) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var (mesh, instances) in list.Meshes)
            foreach (var instance in instances)
                foreach (var position in mesh.Positions)
                {
                    var seen = Vector3.Transform(Vector3.Transform(position, instance.World), turn);
                    (least, most) = (Vector3.Min(least, seen), Vector3.Max(most, seen));
                }
        return (least, most);
    }
}
