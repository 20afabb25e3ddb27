namespace Corvane.Server.Contract;

/// <summary>The save slots of a player.</summary>
public static class UserDataKeys
{
    /// <summary>How often each loot bot was opened. Written by the server only.</summary>
    public const string BotOpenData = "BotOpenData";

    /// <summary>What is in the loot bots that the player has looked into and not used up. Written by the server only.</summary>
    public const string RolledBots = "RolledBots";

    /// <summary>There once the player has bought something with real money. Written by the server only.</summary>
    public const string RealMoneyPurchases = "RMPurchaseHistory";

    public const string PlayerData = "PlayerData";
    public const string ShipData = "ShipData";
    public const string CurrentShip = "CurrentShip";
    public const string OperationData = "OperationData";
    public const string QuestData = "QuestData";
    public const string TimelineData = "TimelineData";
    public const string DailyLoginRewardData = "DailyLoginRewardData";
    public const string VehicleData = "VehicleData";
    public const string ArtifactData = "ArtifactData";
    public const string TutorialCompletion = "TutorialCompletion";

    /// <summary>The slots that the game writes.</summary>
    public static IReadOnlySet<string> WrittenByTheGame { get; } = new HashSet<string>
    {
        PlayerData, ShipData, CurrentShip, OperationData, QuestData, TimelineData,
        DailyLoginRewardData, VehicleData, ArtifactData, TutorialCompletion,
    };
}
