/// <summary>The saved form of <see cref="XPLevel"/>: the level, and percent of the way to the next.</summary>
public sealed class XPLevelServerData
{
    public int normalLevel = 1;
    public float ProgressPercent;
}
