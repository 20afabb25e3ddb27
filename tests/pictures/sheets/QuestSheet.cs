/*
 * Puts quests into chosen states and pictures them, first in the quest screens at each screen
 * size, then as objects in the open world. Both halves begin a fresh game and call BeginAlone
 * before they touch any quest, since they work on the lists of the QuestManager instance.
 * Progress, player position and time are changed between pictures whether or not Next lets a
 * picture be drawn, so later steps can rely on earlier ones.
 */
using _SCRIPTS.Controllers;
using _SCRIPTS.Quest;
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>The letters of the quest robot, and what quests put into the open world.</summary>
sealed class QuestSheet : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        foreach (var screen in Player.Screens)
        {
            Player.Begin(screen);
            var quests = QuestManager.Instance;
            quests.BeginAlone();
            var daily = quests.activeQuests.dailyQuests;
            quests.SetTrackedQuest();
            // Quest 1 is completed but not collected, quest 2 completed and collected, and quest 3
            // is given 40 percent of its goal, so the daily page shows different states side by
            // side. At least four daily quests must exist.
            daily[1].UpdateProgress(daily[1].completedValue);
            daily[2].UpdateProgress(daily[2].completedValue);
            daily[2].collected = true;
            daily[3].UpdateProgress(daily[3].completedValue * 0.4f);
            Player.Open(viewName.mainView);
            App.RunFor(0.5f);
            if (Next("tracked")) yield return Player.Look();
            Player.Open(viewName.questView);
            if (Next("daily")) yield return Player.Look();
            var panel = App.Scenes.FindAll<QuestPanelView>()[0];
            // Scrolls to the last quest view in the list, which the next picture is meant to show.
            panel.Object.GetBelow<ScrollView>()!.Centre(panel._timedQuestViews[^1].Get<Element>()!);
            App.RunFor(0.1f);
            if (Next("delivered")) yield return Player.Look();
            // The first tab has already been pictured above.
            foreach (var (lifetime, button, _) in panel.tabs.Skip(1))
            {
                button.Get<TabButton>()!.OnButtonPressed(changeContent: true);
                App.RunFor(1);
                if (Next($"{lifetime}")) yield return Player.Look();
            }
        }

        Player.Begin(Player.Screens[1], "World");
        var manager = QuestManager.Instance;
        manager.BeginAlone();
        foreach (var id in (string[])["daily_DefendArea", "daily_DestroyStructures", "daily_Collect"])
        {
            var definition = manager.GetTimedQuestData(id)!;
            var quest = TimedQuest.GenerateSelectedQuest(definition.timedQuestType, definition)!;
            manager.activeQuests.dailyQuests.Add(quest);
            QuestObjectManager.Instance.SpawnItems(quest);
            manager.SetQuestActive(quest);
            // The quest's items must be spawned by now, as the first of them tells where the
            // player is put, five units off on both axes.
            PhotonManager.localPlayer!.Place.Position = quest.ObjectSpawns[0].Place.Position + new Vector3(-5, 0, -5);
            App.RunFor(2);
            if (Next(id)) yield return Player.Look();
            App.RunFor(3);
            if (Next($"{id} later")) yield return Player.Look();
        }
        PhotonManager.localPlayer!.Place.Position = Outskirts.Frostreach.ToWorld(Outskirts.Frostreach.Nuclei[0]) + new Vector3(-5, 0, -5);
        App.RunFor(2);
        if (Next("nucleus")) yield return Player.Look();
        PhotonManager.localPlayer!.Place.Position = App.Scenes.FindAll<ArtifactQuestArea>()[0].Place.Position;
        App.RunFor(1.2f);
        if (Next("rune")) yield return Player.Look();
        var runes = App.Scenes.FindAll<ArtifactQuestArea>();
        // The wave is read from the rune's spawner, so the 1.2 seconds spent standing there must
        // come first. ToArray takes a copy, so that a kill which changes the wave's list cannot
        // upset the loop.
        foreach (var enemy in runes[0]._artifactEnemySpawner.spawnedWave.Units.ToArray()) enemy.KillUnit();
        App.RunFor(0.35f);
        if (Next("charge")) yield return Player.Look();
    }
}
