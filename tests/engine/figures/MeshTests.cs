/*
 * Checks that the basic meshes are closed, face outward and have about the expected volume, and
 * that shapes of different size share one mesh.
 */
namespace Corvane.Engine.Tests;

public class MeshTests
{
    /// <summary>
    /// The last value is the expected volume. A cylinder of 12 sides, radius 1 and height 1 has
    /// exactly 3, and its cone a third of that.
    /// </summary>
    public static TheoryData<string, Mesh, float> Solids => new()
    {
        { "box", Meshes.Box(default), 1 },
        { "bevelled box", Meshes.Box(new Vector3(0.1f)), 0.94f },
        { "tapered box", Meshes.Box(new Vector3(0.1f, 0.05f, 0.1f), 0.5f), 0.55f },
        { "cylinder", Meshes.Cylinder(12, 0, 0), 3 },
        { "cone", Meshes.Cylinder(12, 0, 0, 0), 1 },
        { "sphere", Meshes.Sphere(), 3.4f },
        { "dome", Meshes.Dome(), 1.7f },
        { "capsule", Meshes.Capsule(12, 2), 9.4f },
        { "ring", Meshes.Ring(12, 0.5f), 2.1f },
        { "wedge", Meshes.Wedge(), 0.5f },
        { "bent slab", Meshes.Slab(0.05f, (0, 0), (0, 2), (1, 2), (1, 1), (3, 1), (3, 0)), 3.6f },
        { "rock", Meshes.Rock(3), 2.2f },
    };

    /// <summary>A gap or a face turned inward would show as a hole.</summary>
    [Theory, MemberData(nameof(Solids))]
    public void ShapesAreClosedAndTurnedOutward(string name, Mesh mesh, float volume)
    {
        var edges = new Dictionary<(Vector3, Vector3), int>();
        var sum = 0f;
        for (var i = 0; i < mesh.Corners.Length; i += 3)
        {
            var (a, b, c) = (At(i), At(i + 1), At(i + 2));
            // Signed volume of the tetrahedron between the face and the origin. A mesh turned
            // inward as a whole passes the edge check but gives a negative sum.
            sum += Vector3.Dot(a, Vector3.Cross(b, c)) / 6;
            foreach (var edge in new[] { (a, b), (b, c), (c, a) })
            {
                // Neighbouring faces walk a shared edge in opposite directions, so its count ends
                // at 0. An open edge leaves 1, and two faces wound against each other leave 2.
                edges[edge] = edges.GetValueOrDefault(edge) + 1;
                edges[(edge.Item2, edge.Item1)] = edges.GetValueOrDefault((edge.Item2, edge.Item1)) - 1;
            }
        }

        Assert.True(edges.Values.All(count => count == 0), $"{name} has gaps");
        Assert.InRange(sum, volume * 0.85f, volume * 1.15f);

        Vector3 At(int corner)
        {
            var p = mesh.Positions[mesh.Corners[corner]];
            // Rounding lets corners with equal places match as keys, and adding 0 turns -0 into 0.
            return new Vector3(MathF.Round(p.X, 4) + 0f, MathF.Round(p.Y, 4) + 0f, MathF.Round(p.Z, 4) + 0f);
        }
    }

    [Fact]
    public void PartsOfDifferentSizesShareAMesh()
    {
        Assert.Same(Shapes.Box(2, 2, 2).Mesh, Shapes.Box(5, 5, 5).Mesh);
        Assert.Same(Shapes.Cylinder(1, 4).Mesh, Shapes.Cylinder(0.5f, 2).Mesh);
    }
}
