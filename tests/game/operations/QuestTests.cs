/*
 * Plays the quests that can turn up in a room: a machine to be defended for three waves, and lost
 * items to be collected and turned in. The constructor clears away the quests that came with the
 * room, and Put then has the room's spawner make the one under test. From there the tests drive
 * the quest through its interactive item, as a player would, and check completion, the room's exit
 * and the reward.
 */
namespace Corvane.Tests;

public sealed class QuestTests : OperationTest
{
    public QuestTests()
    {
        foreach (var quest in App.Scenes.FindAll<OperationQuest>()) quest.Object.Destroy();
    }

    /// <summary>
    /// The cast throws if the spawner has made another kind of quest than the template promised.
    /// </summary>
    static T Put<T>(Template template) where T : OperationQuest
    {
        var spawner = Room.Object.GetBelow<OperationQuestSpawner>()!;
        spawner.SpawnQuest(template);
        return (T)spawner.activeQuest!;
    }

    [Fact]
    public void Whoever_needs_help_stands_apart_from_what_is_for_sale()
    {
        // The first quest shows a spot that quests really use. The sale is put exactly there, so
        // the ten that follow have to keep away from it.
        var first = Put<OperationQuestFindItems>(OperationQuestFindItems.Template);
        var sale = new SceneObject("Sale", new RiftObjectSpawnPosition { data = new() { chanceOfObject = 0 } }).At(first.Place.Position);
        App.Scenes.Add(sale);
        first.Object.Destroy();
        for (var quests = 0; quests < 10; quests++)
        {
            var quest = Put<OperationQuestFindItems>(OperationQuestFindItems.Template);
            Assert.True(Vector3.Distance(sale.Place.Position, quest.Place.Position) > 16);
            quest.Object.Destroy();
        }
    }

    [Fact]
    public void The_machine_keeps_the_exit_shut_until_its_waves_are_beaten()
    {
        var quest = Put<OperationQuestChargeMachine>(OperationQuestChargeMachine.Template);
        var actions = quest.interactiveItem.Actions;
        Assert.Equal(2, actions.Count);
        // Whichever side one comes from, the machine can be started.
        foreach (var yaw in (float[])[0, 90, 180, 270])
        {
            // Stepping 30 units away first clears the current item, so that each side is a fresh
            // approach.
            Hero.InstantTeleport(quest.Place.Position + Turn.Direction(yaw) * 30);
            App.RunFor(0.1f);
            Assert.Null(ActionManager.CurrentItem);
            Hero.InstantTeleport(quest.Place.Position + Turn.Direction(yaw) * 5.5f);
            App.RunFor(0.1f);
            Assert.Same(quest.interactiveItem, ActionManager.CurrentItem);
        }
        actions[1].InvokeAction();
        // The second press must not start another wave: the loop below still expects wave 1 in its
        // first round.
        actions[1].InvokeAction();
        for (var wave = 1; wave <= 3; wave++)
        {
            Assert.Equal((wave, true), (quest.spawner.WaveNumber, Room.roomExitBlockingQuestActive));
            Assert.Equal(("Hold out", null), (quest.botUi.Text, ActionManager.CurrentItem));
            KillAll();
            App.RunFor(0.1f);
        }
        // The start action has to leave the list, so of two actions one remains.
        Assert.Equal((true, false, 1), (quest.QuestCompleted, Room.roomExitBlockingQuestActive, actions.Count));
        Assert.Single(App.Scenes.FindAll<ExperienceCrate>());
        Await(() => App.Scenes.FindAll<OperationPortal>().Any());
        Travel(0, 1);
        Assert.True(quest.IsGone);
    }

    [Fact]
    public void All_lost_things_have_to_be_brought_back()
    {
        var quest = Put<OperationQuestFindItems>(OperationQuestFindItems.Template);
        Assert.Equal(5, quest.itemsToCollect.Count);
        foreach (var item in quest.itemsToCollect)
        {
            Assert.True(App.Ground.TryNearest(item.Place.Position, out _, 1));
            // Tried before each pick-up, with 0 to 4 items found, and refused each time.
            quest.TurnInQuest();
            Assert.False(quest.QuestCompleted);
            item.PickUp();
        }
        Assert.NotNull(quest.targetPointer);
        quest.interactiveItem.Actions[1].InvokeAction();
        Assert.Equal((true, 1), (quest.QuestCompleted, quest.interactiveItem.Actions.Count));
        App.Scenes.FindAll<ExperienceCrate>().Single().Simulate();
        // The crate's experience is spread over several orbs, so their sum is what has to lie
        // between 40 and 70.
        Assert.InRange(App.Scenes.FindAll<BuffXp>().Sum(orb => orb.xpReward), 40, 70);
    }
}
