namespace Corvane;

/// <summary>What points of rooms can hold, and what the hero finds on its way.</summary>
static class RiftObjects
{
    /// <summary>Where materials grow.</summary>
    public static readonly Template Vein = new("Resource Vein", () =>
    {
        SceneObject[] points = [new SceneObject("Point"), new SceneObject("Point").At(new(3.4f, 0, 1.6f), 70),
            new SceneObject("Point").At(new(-2.8f, 0, 2.6f), 200)];
        return new SceneObject("Resource Vein", new ResourceSpawnArea { spawnTransforms = [.. points.Select(point => point.Place)] }).With(points);
    });
}
