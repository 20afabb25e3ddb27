/*
 * Holds meshes cut from flat outlines, made once and shared by the models that place them.
 */
namespace Corvane;

/// <summary>Flat shapes that several items carry.</summary>
static class ItemShapes
{
    /// <summary>
    /// The same outline as StandingBolt, but half a unit lower, so it turns about its middle; a
    /// change to one belongs in both.
    /// </summary>
    public static readonly Mesh Bolt = Meshes.Slab(0.05f, (0.06f, -0.5f), (0.3f, 0), (0.06f, 0), (0.26f, 0.5f), (-0.26f, -0.12f), (-0.02f, -0.12f),
        (-0.16f, -0.5f));

    /// <summary>It grows from its foot.</summary>
    public static readonly Mesh StandingBolt = Meshes.Slab(0.05f, (0.06f, 0), (0.3f, 0.5f), (0.06f, 0.5f), (0.26f, 1), (-0.26f, 0.38f), (-0.02f, 0.38f),
        (-0.16f, 0));

    /// <summary>
    /// The last three points run back along the inner edge and hollow the shape out.
    /// </summary>
    public static readonly Mesh Crescent = Meshes.Slab(0.05f, (0.3f, 0.95f), (-0.3f, 0.9f), (-0.8f, 0.5f), (-0.95f, 0), (-0.8f, -0.5f), (-0.3f, -0.9f),
        (0.3f, -0.95f),
        (-0.06f, -0.6f), (-0.26f, 0), (-0.06f, 0.6f));
    public static readonly Mesh Feather = Meshes.Slab(0.05f, (0, -1), (0.3f, -0.4f), (0.36f, 0.4f), (0, 1.1f), (-0.26f, 0.5f), (-0.16f, -0.3f));
}
