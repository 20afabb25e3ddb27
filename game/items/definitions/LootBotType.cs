/// <summary>The kinds of loot bots.</summary>
public enum LootBotType { common_bot, rare_bot, epic_bot, legendary_bot }
