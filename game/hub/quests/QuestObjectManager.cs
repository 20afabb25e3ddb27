using _SCRIPTS.Quest;

namespace _SCRIPTS.Controllers;

/// <summary>Puts into the open world what the daily quests need there, takes it away with them, and then lets all quests count.</summary>
public sealed class QuestObjectManager : Singleton<QuestObjectManager>
{
    public List<TimedQuestVisuals> defendQuestSpawnPoints = [], destroyStructuresQuestSpawnPoints = [];

    /// <summary>One thing to be found lies at each of them at most.</summary>
    public List<Place> collectSpawnPoints = [];

    /// <summary>Where the arrow of a quest leads, by the quest's own id.</summary>
    readonly Dictionary<string, Place> questLocations = [];

    /// <summary>Those for which everything stands in the world.</summary>
    readonly HashSet<TimedQuest> activatedQuests = [];

    /// <summary>What lies about for the quest for which things were put out last.</summary>
    List<QuestObjectSpawn> collectQuestSpawns = [];

    TargetPointerBase? collectableQuestPointer;

    /// <summary>It knows places of its scene, and goes with it.</summary>
    public QuestObjectManager() => DontDestroyOnLoadEnabled = false;

    static QuestManager? Quests => QuestManager.Instance.OrNone();

    internal static SceneObject Build()
    {
        var manager = new QuestObjectManager();
        var built = new SceneObject("Quest Objects", manager);
        foreach (var outskirt in Outskirts.All)
        {
            manager.defendQuestSpawnPoints.Add(Spot(outskirt.Defence));
            manager.destroyStructuresQuestSpawnPoints.Add(Spot(outskirt.Structures));
            foreach (var lair in outskirt.Lairs) AddHiding(outskirt.ToWorld(lair));

            TimedQuestVisuals Spot((float X, float Z) place)
            {
                var spot = TimedQuestVisuals.Build().At(outskirt.ToWorld(place), outskirt.Yaw);
                built.With(spot);
                return spot.Get<TimedQuestVisuals>()!;
            }
        }
        foreach (var (x, z) in Hub.Corners) AddHiding(Hub.ToWorld(x, z));
        return built;

        void AddHiding(Vector3 place)
        {
            var hiding = new SceneObject("Hiding Place").At(place);
            built.With(hiding);
            manager.collectSpawnPoints.Add(hiding.Place);
        }
    }

    /// <summary>Things first: a quest can only listen to what is there.</summary>
    public void LoadObjectsAndActivateQuests()
    {
        if (Quests is not { } manager) return;
        foreach (var quest in manager.activeQuests.dailyQuests) SpawnItems(quest);
        foreach (var quest in manager.activeQuests.All) manager.SetQuestActive(quest);
        manager.SetTrackedQuest();
    }

    /// <summary>Places whatever a quest needs, once.</summary>
    public void SpawnItems(TimedQuest quest)
    {
        if (quest.completed || !activatedQuests.Add(quest)) return;
        // It may still listen to things of a world that is gone.
        quest.Deactivate();
        quest.ObjectSpawns.Clear();
        switch (quest)
        {
            case TimedQuestDefendArea { areaData: { } data } defence when defendQuestSpawnPoints.Count > 0:
                var post = App.Chance.Pick(defendQuestSpawnPoints);
                defence.captureAreaVisuals = post;
                defence.area = data.SpawnQuestItem(post.questObjectsSpawnPoint);
                defence.area.Setup(defence, post.enemySpawns);
                Keep(quest, defence.area, post);
                break;
            case TimedQuestDestroyStructures { structuresData: { } data } destruction when destroyStructuresQuestSpawnPoints.Count > 0:
                var site = App.Chance.Pick(destroyStructuresQuestSpawnPoints);
                quest.currentProgress = 0;
                destruction.structures = data.SpawnQuestItem(site.questObjectsSpawnPoint);
                destruction.structures.Setup(destruction, site.enemySpawns);
                Keep(quest, destruction.structures, site);
                break;
            case TimedQuestCollect { questItem: { } item }:
                // Twice as many as are needed, so that nobody has to search for the last one.
                var count = (int)MathF.Round(2 * quest.completedValue);
                foreach (var place in collectSpawnPoints.OrderBy(_ => RandomHelper.GetNext()).Take(count))
                {
                    var thing = item.SpawnQuestItem(place);
                    thing.E_QuestItemSpawnDestroyed += LeadOn;
                    quest.ObjectSpawns.Add(thing.Get<QuestObjectSpawn>()!);
                }
                collectQuestSpawns = quest.ObjectSpawns;
                break;
        }
    }

    public void DestroyQuestObjects(TimedQuest quest)
    {
        foreach (var thing in quest.ObjectSpawns)
            if (thing.Exists()) thing.Vanish();
        quest.ObjectSpawns.Clear();
        activatedQuests.Remove(quest);
        questLocations.Remove(quest.serverData.serverId);
    }

    /// <summary>Most quests have no place of their own.</summary>
    public Place? GetQuestLocation(QuestBase quest) => quest is TimedQuest timed ? questLocations.GetValueOrDefault(timed.serverData.serverId) : null;

    /// <summary>Leads the player to the nearest thing that still lies about, and from there to the next.</summary>
    public void CreateCollectableTracker()
    {
        HideCollectableTracker();
        if (HeroManager.localHero.OrNone() is not { } hero) return;
        var items = collectQuestSpawns.Select(thing => thing.Get<QuestItemSpawn>()).OfType<QuestItemSpawn>().Where(item => !item._collected);
        if (items.MinBy(item => Vector3.DistanceSquared(item.Place.Position, hero.Place.Position)) is not { } nearest) return;
        collectableQuestPointer = BattleManager.Instance.OrNone()?.ShowTargetPointer(BattleManager.TargetPointerType.Normal, nearest.Place.Position);
    }

    public void HideCollectableTracker()
    {
        BattleManager.Instance.OrNone()?.HideTargetPointer(collectableQuestPointer);
        collectableQuestPointer = null;
    }

    protected override void OnStart()
    {
        if (PlayfabManager.Instance.OrNone() is not { HasCompletedTutorial: false }) LoadObjectsAndActivateQuests();
    }

    /// <summary>Whoever has picked up any of the things is led on from there.</summary>
    void LeadOn(QuestItemSpawn thing)
    {
        if (collectableQuestPointer is not null) CreateCollectableTracker();
    }

    void Keep(TimedQuest quest, Component thing, TimedQuestVisuals spot)
    {
        quest.ObjectSpawns.Add(thing.Get<QuestObjectSpawn>()!);
        questLocations[quest.serverData.serverId] = spot.questObjectsSpawnPoint;
    }
}
