/// <summary>What a quest asks for. Saved records hold the names.</summary>
public enum TimedQuestType
{
    DefendArea, KillEnemies, Collect, CompleteDailys, CompleteWeeklys, CompleteMonthlys, CompleteAllDailys, CompleteAllWeeklys, Status, FuseItems,
    DestroyStructures, CompleteRiftRooms, BuyOperationShopOffering, DestroyDestructableItems, CompleteSpecialOperationRooms, KillPacks, OpenLootbots,
}
