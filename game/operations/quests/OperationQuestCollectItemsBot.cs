/*
 * Lets the hero talk about the search and hand in what was found. The second offer asks the quest
 * whether enough is there: if so it completes the quest, otherwise the robot says a line. The
 * counter on the sign is written by the quest through SetWorldText.
 */
using Corvane.UI;

/// <summary>Counts what the hero brings back.</summary>
public sealed class OperationQuestCollectItemsBot : VendorBot
{
    public OperationQuestFindItems operationQuest = null!;

    internal static SceneObject Build(OperationQuestFindItems quest)
    {
        var bot = new OperationQuestCollectItemsBot { Name = "Magpie", operationQuest = quest };
        return Build(bot, LootBots.Magpie, Offer("Talk", Icons.Talk, bot.Talk), Offer("TurnIn", Icons.Gear, bot.MissionTalk));
    }

    public void SetWorldText(string text) => _worldText.Text = text;

    public void Talk() => StartRoutine(Say(operationQuest.QuestCompleted ? "operation_quest_collectItems_2" : "operation_quest_collectItems_1"));

    public void MissionTalk()
    {
        if (operationQuest.QuestCompleted) return;
        if (operationQuest.CollectedEnough) operationQuest.TurnInQuest();
        else StartRoutine(Say("operation_quest_collectItems_3"));
    }
}
