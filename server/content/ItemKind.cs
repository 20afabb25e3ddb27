namespace Corvane.Server;

/// <summary>The kinds of definitions that make up the catalog.</summary>
public enum ItemKind
{
    Equipment,
    LootBot,
    Artifact,
    Pet,
    Vehicle,
    Material,
    RiftKey,
    Badge,
    Bundle,
}
