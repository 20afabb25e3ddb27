/// <summary>The marks on the ground where something will come down: one unit wide as they are made, and as wide as that will be when they are shown.</summary>
static class EnemyMark
{
    public static readonly Template Template = new("Enemy Mark", () => new SceneObject("Enemy Mark", new Marker { Radius = 0.5f }));

    /// <summary>The mark grows to its size and fills up. When it is full, it is time, and the mark goes.</summary>
    public static SceneObject Show(Template template, Vector3 point, float size, float growTime, float seconds)
    {
        var mark = template.Create(point);
        mark.Place.LocalScale = default;
        mark.Place.ScaleTo(size, growTime);
        mark.Get<Marker>()!.FillUp(seconds).Then(mark.Destroy);
        return mark;
    }
}
