/// <summary>What a pack can do together. The numbers are stored.</summary>
public enum EnemyPackAbility { NONE, SPEED, TORNADO, DEATH_EXPLOSION, ICE_FREEZE, ICE_WALL, ELECTRIC_ORB, MOTION_TRAP }
