using Corvane;

/// <summary>Keeps the player's profile: the level of the season, which all hero classes share.</summary>
public sealed class PlayerManager : PlayFabSingleton<PlayerManager>
{
    public Player LocalPlayer { get; private set; } = new();

    public override void Initialise(IReadOnlyDictionary<string, UserDataSlot> userData) => throw new NotImplementedException();

    public int GetSeasonLevel() => LocalPlayer.LevelData.paragonLevel;
}
