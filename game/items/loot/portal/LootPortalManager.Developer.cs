// A bot of one's choice, with what is in it, for those who make and test the show. Nothing in the game calls it.
public sealed partial class LootPortalManager
{
    SceneObject? selectedBot;

    /// <summary>The bot whose contents are shown next.</summary>
    public string rolledItemID { get; private set; } = "";

    /// <summary>Puts the model of a bot onto the stage, in place of the one before.</summary>
    public void SetSelectedBot(LootBotData data)
    {
        selectedBot?.Destroy();
        selectedBot = data.modelPrefab!.Create(Object);
    }

    /// <summary>Looks into a bot that the player owns, and leaves it unused.</summary>
    public void SetRolledItemDatas(string itemID) => LootManager.Instance.RollForLootBotItem(itemID, rolled =>
    {
        (rolledItemDatas, rewards) = (rolled, MakeRewards(rolled));
        rolledItemID = itemID;
    });
}
