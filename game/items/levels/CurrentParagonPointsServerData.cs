/// <summary>The saved form of <see cref="CurrentParagonPoints"/>.</summary>
public sealed class CurrentParagonPointsServerData
{
    public List<ParagonStat> paragonStats = [];
}
