/// <summary>What stands on which points of a room's layout.</summary>
public sealed class RoomInfo : Definition
{
    public string name = "";

    /// <summary>By the order of both: which object stands on which point.</summary>
    public Vector2[] spawn_points = [];

    public Template[] objs = [];

    public void Spawn(List<Corvane.Node> nodes)
    {
        for (var i = 0; i < spawn_points.Length; i++)
            foreach (var node in nodes.Where(node => node.Compare(spawn_points[i]))) node.SpawnObject(objs[i]);
    }
}
