namespace Corvane;

public sealed partial class Player
{
    /// <summary>The saved profile. Its members are keys, in this order.</summary>
    public sealed class ServerData
    {
        public ParagonXPLevelServerData levelServerData = new();
        public PlayerInfoStats playerInfoStats = new();
        public SeasonData seasonData = new();
    }
}
