/*
 * Puts timed quests into a running world and checks the areas, items, structures, enemies and
 * arrows that come with them. Put builds a quest with a chosen target and has the object manager
 * load its things, Go moves the hero there, and the tests then read the quest's progress and what
 * is left in the scene. Tests with arrows add a BattleManager first, because it holds the
 * pointers. Quest and object managers are reached through their static instances.
 */
using _SCRIPTS.Controllers;
using _SCRIPTS.Quest;
using Corvane.Engine.Tests;
using Corvane.Units;

namespace Corvane.Tests;

/// <summary>What quests put into the open world, and what comes of it.</summary>
public sealed class QuestWorldTests : HeadlessTest
{
    /// <summary>
    /// Added to a place, this takes the hero clearly out of an area.
    /// </summary>
    static readonly Vector3 away = new(0, 0, 60);

    public QuestWorldTests()
    {
        WorldLayers.Define();
        App.Load(typeof(HeroUnit).Assembly);
        App.Scenes.Load("World");
        App.RunFor(0.2f);
        // Quests bring enemies, and a hero who dies would upset the counts. The span is far longer
        // than any test here runs.
        HeroManager.localHero!.SetInvunerable(1000);
    }

    static QuestManager Quests => QuestManager.Instance;
    static QuestObjectManager Things => QuestObjectManager.Instance;

    static T Put<T>(string id, float target, float progress = 0) where T : TimedQuest
    {
        var definition = Quests.GetTimedQuestData(id)!;
        var quest = (T)TimedQuest.GenerateSelectedQuest(definition.timedQuestType, definition)!;
        (quest.completedValue, quest.currentProgress) = (target, progress);
        Quests.activeQuests.dailyQuests.Add(quest);
        Things.LoadObjectsAndActivateQuests();
        // The second call is on purpose: loading again must neither double the things nor count an
        // event twice. The checks for a single area or exactly six items rely on it.
        Things.LoadObjectsAndActivateQuests();
        return quest;
    }

    static void Go(Vector3 place)
    {
        PhotonManager.localPlayer!.Place.Position = place;
        // Two frames, 0.04 seconds together, let the world notice the new place before the caller
        // looks.
        App.RunFrame(0.02f);
        App.RunFrame(0.02f);
    }

    [Fact]
    public void An_area_remembers_how_long_it_was_held()
    {
        var quest = Put<TimedQuestDefendArea>("daily_DefendArea", 60, 45);
        var area = Assert.Single(App.Scenes.FindAll<DefendQuestArea>());
        var place = area.Place.Position;
        Go(place);
        App.RunFor(4, 0.05f);
        // While the hero is inside, the area keeps the time to itself: after four seconds the
        // quest still says 45.
        Assert.Equal((45, true), (quest.currentProgress, area.continuousSpawner.Active));
        Go(place + away);
        // Leaving hands over the time: 45 and 4 make 49, with some room for the frames in Go. Two
        // seconds outside add nothing.
        Assert.InRange(quest.currentProgress, 48.9f, 49.3f);
        App.RunFor(2, 0.05f);
        Assert.InRange(quest.currentProgress, 48.9f, 49.3f);

        // However often the hero runs out, nothing is lost.
        for (var i = 0; i < 3; i++)
        {
            Go(place);
            App.RunFor(1, 0.05f);
            Go(place + away);
        }
        Go(place);
        // Three stays of a second bring 49 to about 52, so nine more are enough for 60. Had the
        // short stays been lost, 58 would be the end and the quest would stay open.
        App.RunFor(9, 0.05f);
        Assert.Equal((true, "Secured"), (quest.completed, area._state.Text));
        Assert.InRange(quest.currentProgress, 59.99f, 60.2f);
    }

    [Fact]
    public void Each_kind_counts_what_it_is_about()
    {
        var enemy = Put<TimedQuestKill>("daily_KillEnemies", 9);
        // Picks a kind that surely differs from the wanted one, whichever that is. The target of 9
        // keeps one count from completing a quest.
        var other = enemy.enemy!.id == Enemies.BAT ? Enemies.CRAB : Enemies.BAT;
        Check(enemy, () => Spawn(enemy.enemy.id).KillUnit(), () => Spawn(other).KillUnit());
        var status = Put<TimedQuestStatus>("daily_Status", 9);
        Check(status, () => Befall(status.status), () => Befall(UnitStatus.CURSED));
        Check(Put<TimedQuestDestroyDestructableItems>("daily_DestroyDestructableItems", 9), () => PropTemplates.Crate.Create().Get<Crate>()!.Simulate());
        // The pack is reported as beaten directly, without fighting one. The same is done with the
        // rooms below.
        Check(Put<TimedQuestKillPacks>("daily_KillPacks", 9), () => UnitManager.Instance.HandlePackWiped(new EnemyPack(), Spawn(other)));
        Check(Put<TimedQuestCompleteRiftRooms>("daily_CompleteRiftRooms", 9), () => RiftManager.E_RoomComplete.Raise(new DestroyTargetsRoom()));
        // The room kinds are told apart here: a room of targets, which counted for the quest
        // above, must not count for this one.
        Check(Put<TimedQuestCompleteSpecialRooms>("daily_CompleteSpecialOperationRooms", 9), () => RiftManager.E_RoomComplete.Raise(new DefendAreaRoom()),
            () => RiftManager.E_RoomComplete.Raise(new DestroyTargetsRoom()));
        // The offering is null because only the act of choosing counts, not what was chosen.
        Check(Put<TimedQuestBuyOperationBuffs>("daily_BuyOperationShopOffering", 9), () => OperationShop.Select(null!));

        // First the deed that must not count, then the one that must, then the same again after
        // Deactivate. The last step shows that a quest which has ended no longer listens.
        static void Check(TimedQuest quest, Action counts, Action? doesNot = null)
        {
            doesNot?.Invoke();
            Assert.Equal(0, quest.currentProgress);
            counts();
            Assert.True(quest.currentProgress == 1, $"{quest.data.Id} counts {quest.currentProgress}");
            quest.Deactivate();
            counts();
            Assert.Equal(1, quest.currentProgress);
        }

        static EnemyUnit Spawn(Enemies id) =>
            UnitManager.Instance.TrySpawnUnit(1, id, EnemyRarity.Basic, EnemyRank.Minion, HeroManager.HOME_TELEPORT_LOCATION, SpawnCaller.debug, 0)!;
        static void Befall(UnitStatus status) => Spawn(Enemies.CRAB).SetStatus(new StatusDamage(status, 1, 0, DamageTarget.ENEMY));
    }

    [Fact]
    public void Each_structure_counts_once_and_the_core_goes_with_the_last()
    {
        var quest = Put<TimedQuestDestroyStructures>("daily_DestroyStructures", 4, 2);
        // The saved progress of 2 is dropped: all four structures stand again, so the count has to
        // begin at zero with them.
        Assert.Equal(0, quest.currentProgress);
        var group = Assert.Single(App.Scenes.FindAll<DestroyStructures>());
        var structures = group.DestroyableStructures.ToArray();
        Assert.Equal(4, structures.Length);
        for (var i = 0; i < structures.Length; i++)
        {
            structures[i].TakeDamage(new Damage(structures[i].InitialHp, DamageTarget.ENVIRONMENT));
            // One more hit on a structure that has already fallen must not count a second time.
            structures[i].TakeDamage(new Damage(1, DamageTarget.ENVIRONMENT));
            Assert.Equal(i + 1, quest.currentProgress);
        }
        App.RunFor(2);
        Assert.True(quest.completed && group.centerObject.IsGone);
    }

    [Fact]
    public void A_structure_is_shot_at_across_the_core()
    {
        var core = HeroManager.HOME_TELEPORT_LOCATION;
        var group = QuestThings.Pylons.Create(core).Get<DestroyStructures>()!;
        // Spawner and other structures go first, so nothing else draws or stops the shots.
        group.continuousSpawner.Destroy();
        foreach (var other in group.DestroyableStructures.Skip(1)) other.Object.Destroy();
        var last = group.DestroyableStructures[0];
        // Mirrors the structure's place through the core: if it stands 5 to the right, the hero
        // comes 5 to the left, with the core exactly in the line of fire.
        Go(core + (core - last.Place.Position));
        HeroManager.localHero!.heroShooting.ShootingHeld = true;
        App.RunFor(2);
        Assert.True(last.CurrentHp < last.InitialHp);
    }

    [Fact]
    public void Twice_as_many_things_lie_about_as_are_needed()
    {
        var quest = Put<TimedQuestCollect>("daily_Collect", 3);
        var items = App.Scenes.FindAll<QuestItemSpawn>().ToArray();
        // Two for each of the three needed, and no two in the same place.
        Assert.Equal(6, items.Select(item => item.Place.Position).Distinct().Count());
        // The first item is taken by walking onto it, the others by calling PickUp. The repeated
        // call on the second must count once.
        Go(items[0].Place.Position);
        App.RunFor(0.1f);
        Assert.Equal(1, quest.currentProgress);
        items[1].PickUp();
        items[1].PickUp();
        Assert.Equal((2, false), (quest.currentProgress, quest.completed));
        items[2].PickUp();
        App.RunFor(1);
        Assert.True(quest.completed);
        // Once the quest is complete, the three items nobody needed vanish as well.
        Assert.Empty(App.Scenes.FindAll<QuestItemSpawn>());
    }

    [Fact]
    public void There_is_room_for_every_quest_that_can_come()
    {
        // Doubled because a collecting quest lays out twice its target. The largest target in the
        // definitions thus decides how many places are needed.
        var items = App.Definitions.All<CollectQuestData>().SelectMany(quest => quest.possibleCompletedValues).Max() * 2;
        Assert.True(Things.collectSpawnPoints.Count >= items);
        Assert.True(Things.defendQuestSpawnPoints.Count >= 3 && Things.destroyStructuresQuestSpawnPoints.Count >= 3);
        foreach (var quest in App.Definitions.All<DestroyStructuresQuestData>())
            foreach (var group in quest.destroyStructuresQuestPrefabs)
                Assert.All(quest.possibleCompletedValues, target => Assert.Equal(target, group.template.Get<DestroyStructures>()!.DestroyableStructures.Count));
    }

    [Fact]
    public void An_arrow_leads_to_the_tracked_quest_also_after_an_operation()
    {
        App.Scenes.Add(new SceneObject("battle", new BattleManager()));
        var arrows = BattleManager.Instance.activeTargetPointers;
        var quest = Put<TimedQuestDefendArea>("daily_DefendArea", 30);
        Quests.TrackQuest(quest);
        Assert.Equal(quest.area!.Place.Position, Assert.Single(arrows).LookAtPoint);
        Go(HeroManager.HOME_TELEPORT_LOCATION);
        App.RunFor(1);
        Assert.Equal(1, arrows[0].sprite.Opacity);
        // Clears the pointers as if an operation had wiped them. The event that the rift ended
        // must bring back exactly one.
        BattleManager.Instance.ClearAllTargetPointers();
        RiftManager.E_RiftEnded.Raise();
        Assert.Single(arrows);
        quest.UpdateProgress(30);
        Assert.Empty(arrows);
        // A completed quest loses its arrow but stays the tracked one.
        Assert.Same(quest, Quests.trackedQuest);
    }

    [Fact]
    public void An_arrow_leads_from_one_lost_thing_to_the_next()
    {
        App.Scenes.Add(new SceneObject("battle", new BattleManager()));
        var arrows = BattleManager.Instance.activeTargetPointers;
        Quests.TrackQuest(Put<TimedQuestCollect>("daily_Collect", 3));
        for (var found = 0; found < 3; found++)
        {
            // Items being collected may still be in the scene, so they are left out. The query
            // runs anew in each round.
            var items = App.Scenes.FindAll<QuestItemSpawn>().Where(item => !item._collected);
            var nearest = items.MinBy(item => Vector3.Distance(item.Place.Position, HeroManager.localHero!.Place.Position))!;
            Assert.Equal(nearest.Place.Position, Assert.Single(arrows).LookAtPoint);
            nearest.PickUp();
            // Time for the arrow to turn to the next item. The hero does not move here, so the
            // nearest is always measured from the same place.
            App.RunFor(0.6f);
        }
        Assert.Empty(arrows);
    }

    [Fact]
    public void Whoever_finds_another_thing_first_is_led_on_from_there()
    {
        App.Scenes.Add(new SceneObject("battle", new BattleManager()));
        var arrows = BattleManager.Instance.activeTargetPointers;
        Quests.TrackQuest(Put<TimedQuestCollect>("daily_Collect", 3));
        // The farthest item is surely not the one the arrow points at, so the quest has to notice
        // a find it did not lead to. The next target is then measured from the new place.
        Go(Left().MaxBy(Away)!.Place.Position);
        App.RunFor(0.6f);
        Assert.Equal(Left().MinBy(Away)!.Place.Position, Assert.Single(arrows).LookAtPoint);

        static IEnumerable<QuestItemSpawn> Left() => App.Scenes.FindAll<QuestItemSpawn>().Where(item => !item._collected);
        static float Away(QuestItemSpawn item) => Vector3.Distance(item.Place.Position, HeroManager.localHero!.Place.Position);
    }

    [Fact]
    public void The_nucleus_wakes_when_all_who_came_for_its_runes_are_beaten()
    {
        var nucleus = ArtifactQuestNucleus.Template.Create(HeroManager.HOME_TELEPORT_LOCATION).Get<ArtifactQuestNucleus>()!;
        var runes = App.Scenes.FindAll<ArtifactQuestArea>().ToArray();
        for (var i = 0; i < runes.Length; i++)
        {
            Assert.Equal(i, nucleus.connections);
            Go(runes[i].Place.Position);
            // Stepping off a rune and back on must not call a second wave or lose the first, hence
            // wave 1 with units still alive.
            Go(HeroManager.HOME_TELEPORT_LOCATION + away);
            Go(runes[i].Place.Position);
            var wave = runes[i]._artifactEnemySpawner;
            Assert.Equal((1, true), (wave.WaveNumber, wave.waveUnits > 0));
            // Works on a copy, as a kill may change the list of units during the loop.
            foreach (var enemy in wave.spawnedWave.Units.ToArray()) enemy.KillUnit();
            App.RunFor(1.5f, 0.02f);
        }
        // Checked after the loop as well, since the loop would pass without doing anything if
        // there were no runes.
        Assert.Equal((3, 3), (runes.Length, nucleus.connections));
        App.RunFor(3);
        // Three seconds after the last rune, the model has grown to about one and a half times its
        // size.
        Assert.InRange(nucleus._nucleusModel.LocalScale.X, 1.4f, 1.6f);
    }

    [Fact]
    public void With_the_list_its_things_go()
    {
        Put<TimedQuestCollect>("daily_Collect", 3);
        var defence = Put<TimedQuestDefendArea>("daily_DefendArea", 30);
        Quests.TrackQuest(defence);
        Quests.BeginAlone();
        App.RunFor(1);
        Assert.True(defence.area!.IsGone);
        Assert.DoesNotContain(Quests.activeQuests.dailyQuests, quest => quest == defence);
        // Compares both sides: as many things in the world as the new quests have laid out, so
        // none of the old are left over and none of the new are missing.
        Assert.Equal(Quests.activeQuests.dailyQuests.Sum(quest => quest.ObjectSpawns.Count),
            App.Scenes.FindAll<QuestObjectSpawn>().Count(thing => !thing.IsGone));
    }
}
