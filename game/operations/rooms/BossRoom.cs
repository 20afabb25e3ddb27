using Corvane;

/// <summary>The room at the end of a floor, in which a boss waits.</summary>
public class BossRoom : Room
{
    /// <summary>The place from which bosses let their beams turn.</summary>
    public Place? BossAttackPosition;
}
