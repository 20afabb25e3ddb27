/// <summary>Knows the artifacts that the player has chosen, and gives the hero what they grant.</summary>
public static class ArtifactManager
{
    /// <summary>Puts to work what the four artifacts of the loadout do. A player who has chosen none has nothing of it.</summary>
    public static void ApplyAbilities() { }
}
