namespace Corvane;

public sealed partial class Player
{
    /// <summary>The saved profile. Its members are keys.</summary>
    public sealed class ServerData
    {
        public ParagonXPLevelServerData levelServerData = new();
    }
}
