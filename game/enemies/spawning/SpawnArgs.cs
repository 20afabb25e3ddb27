namespace Corvane.Models.Spawning;

/// <summary>What the manager of enemies is asked to bring into play at once.</summary>
public sealed class SpawnArgs
{
    public int GroupAmount { get; set; }

    /// <summary>Over all groups.</summary>
    public int EnemyAmount { get; set; }

    /// <summary>Where groups may appear.</summary>
    public IReadOnlyList<Vector3> Positions { get; set; } = [];

    /// <summary>How far the members of a group stand from its place.</summary>
    public float Radius { get; set; }

    public SpawnCaller Caller { get; set; }
    public required SpawnData Data { get; set; }
    public bool CanSpawnPacks { get; set; }
    public int PackSpawnLimit { get; set; }

    /// <summary>Groups appear where the player does not look, as far as there is such a place.</summary>
    public bool SpawnPositionOffScreenOnly { get; set; } = true;

    /// <summary>In percent.</summary>
    public int ChanceOfPackLeader { get; set; } = 5;
}
