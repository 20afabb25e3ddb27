public enum LootBotType
{
    common_bot = 0,
    rare_bot = 1,
    epic_bot = 2,
    legendary_bot = 3,
}
