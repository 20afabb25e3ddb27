using Corvane;
using Corvane.Server.Contract;

/// <summary>Keeps the player's profile: the level of the season, which all hero classes share.</summary>
public sealed class PlayerManager : PlayFabSingleton<PlayerManager>
{
    public Player LocalPlayer { get; private set; } = new();

    /// <summary>Until the tutorial is done, every login begins anew.</summary>
    public override void Initialise(IReadOnlyDictionary<string, UserDataSlot> userData)
    {
        var isKept = PlayfabManager.Instance.HasCompletedTutorial && userData.TryGetValue(UserDataKeys.PlayerData, out _);
        LocalPlayer = isKept && Json.TryRead<Player.ServerData>(userData[UserDataKeys.PlayerData].Value, out var record) ? new Player(record) : new Player();
        ServerDataInitialized = true;
    }

    public int GetSeasonLevel() => LocalPlayer.LevelData.paragonLevel;
}
