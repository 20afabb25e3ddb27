namespace Corvane.Server;

/// <summary>The rarities as definition files and item ids spell them.</summary>
public enum RarityKey
{
    none,
    common,
    rare,
    epic,
    legendary,
    mythic,
}
