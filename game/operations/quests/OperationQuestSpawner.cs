/// <summary>Decides, when its room comes into the run, whether somebody there needs help, and with what.</summary>
public sealed class OperationQuestSpawner : Component
{
    const float DistanceFromEdge = 9, SearchRadius = 36, DistanceFromStart = 22;
    const int MostTries = 60;

    /// <summary>Nearer, the pad there would take the key from the robot's, and one of their signs would cover the other with its price.</summary>
    const float DistanceFromFinds = 16;

    /// <summary>In percent.</summary>
    public int questSpawnChance = 30;

    public List<Template> questPrefabs = [OperationQuestChargeMachine.Template, OperationQuestFindItems.Template];
    public OperationQuest? activeQuest;

    public static SceneObject Build() => new("Quest", new OperationQuestSpawner());

    public void Setup()
    {
        if (RiftManager.Instance.OrNone() is { current_floor.floorData: { } floor } run
            && run.currentOperationStatistics.RoomsCompleted < floor.roomsWithoutMachines)
            questPrefabs.Remove(OperationQuestChargeMachine.Template);
        if (WillSpawnQuest() && questPrefabs.Count > 0) SpawnQuest(SelectRandomQuest());
    }

    public bool WillSpawnQuest() => RandomHelper.GetInRange(0f, 100f) <= questSpawnChance;
    public Template SelectRandomQuest() => questPrefabs[RandomHelper.GetInRange(0, questPrefabs.Count)];

    public void SpawnQuest(Template template) => activeQuest = template.Create(FindPlace(), Object).Get<OperationQuest>();

    protected override void OnCreated() => Setup();

    /// <summary>Somewhere with room around it, neither at the hero's feet nor beside something else that is offered.</summary>
    Vector3 FindPlace()
    {
        var start = GetAbove<Room>()?.startPosition.Position;
        var finds = App.Scenes.FindAll<RiftObjectSpawnPosition>();
        for (var tries = 1; ; tries++)
        {
            var near = NavMeshHelper.GetPositionOnNavMesh(Place.Position, SearchRadius, returnInitialPositionOnFail: true, insideUnitSphere: true);
            var place = Controls.GetBestPositionFromEdge(near, DistanceFromEdge);
            var isFar = start is not { } arrival || Vector3.Distance(place, arrival) > DistanceFromStart;
            var isAlone = finds.All(find => Vector3.Distance(place, find.Place.Position) > DistanceFromFinds);
            if (tries == MostTries || (isFar && isAlone && App.Ground.RoomAround(place) > DistanceFromEdge)) return place;
        }
    }
}
