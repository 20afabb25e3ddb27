/*
 * Gives the charging quest its voice and its switch. Talk must stay the first offer and StartQuest
 * the second, because the quest removes the action at index 1 when it is done. While the waves
 * run, Talk does nothing.
 */
using Corvane.UI;

/// <summary>Looks after a machine that has no power.</summary>
public sealed class OperationQuestChargeMachineBot : VendorBot
{
    public OperationQuestChargeMachine operationQuest = null!;

    internal static SceneObject Build(OperationQuestChargeMachine quest)
    {
        var bot = new OperationQuestChargeMachineBot { Name = "Tinkle", operationQuest = quest };
        return Build(bot, LootBots.Tinkle, Offer("Talk", Icons.Talk, bot.Talk), Offer("ChargeMachine", Icons.Bolt, quest.StartQuest));
    }

    public void Talk()
    {
        if (!operationQuest.QuestActive)
            StartRoutine(Say(operationQuest.QuestCompleted ? "operation_quest_chargeMachine_2" : "operation_quest_chargeMachine_1"));
    }
}
