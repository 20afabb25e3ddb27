/// <summary>The saved form of <see cref="ParagonXPLevel"/>: the level, and percent of the way to the next.</summary>
public sealed class ParagonXPLevelServerData
{
    public int paragonLevel = 1;
    public float ProgressPercent;
}
