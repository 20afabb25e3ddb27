namespace Corvane.Engine;

/// <summary>What the player can make louder or softer by itself.</summary>
public enum SoundGroup
{
    Effects,
    Music,
}
