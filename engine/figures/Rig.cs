/*
 * Keeps joints in four parallel lists, so that one index means the same joint in each and in the
 * array that a Pose sizes from Count when it is made.
 */
namespace Corvane.Engine;

/// <summary>The joints of a figure in one row, each after the joint that it hangs on.</summary>
sealed class Rig
{
    readonly List<int> numbers = [];
    readonly List<int> parents = [];
    readonly List<Vector3> positions = [];
    readonly List<Quaternion> rotations = [];

    public int Count => numbers.Count;

    public int Find(Handle name) => numbers.IndexOf(name.Number);

    public int Parent(int joint) => parents[joint];
    public Vector3 Position(int joint) => positions[joint];
    public Quaternion Rotation(int joint) => rotations[joint];

    /// <summary>
    /// Returns the index to pass as parent for the models below; a negative parent marks a root,
    /// where Pose.FrameOf stops climbing.
    /// </summary>
    public int Add(Model model, int parent)
    {
        numbers.Add(model.Name.Number);
        parents.Add(parent);
        positions.Add(model.Position);
        rotations.Add(Turn.Euler(model.Angles));
        return numbers.Count - 1;
    }

    public int Find(int number) => numbers.IndexOf(number);
    public int NumberOf(int joint) => numbers[joint];
}
