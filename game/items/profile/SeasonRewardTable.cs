/// <summary>What the player gets at the end of a season, for each of these season levels that it has reached.</summary>
public sealed class SeasonRewardTable : SingletonScriptableObject<SeasonRewardTable>
{
    public Dictionary<int, Prize> rewards = [];
}
