/// <summary>Decides, when its room comes into the run, whether somebody there needs help, and with what.</summary>
public sealed class OperationQuestSpawner : Component
{
    const float DistanceFromEdge = 9, SearchRadius = 36, DistanceFromStart = 22;
    const int MostTries = 20;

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

    /// <summary>Somewhere with room around it, and not at the hero's feet.</summary>
    Vector3 FindPlace()
    {
        var start = GetAbove<Room>()?.startPosition.Position;
        for (var tries = 1; ; tries++)
        {
            var near = NavMeshHelper.GetPositionOnNavMesh(Place.Position, SearchRadius, returnInitialPositionOnFail: true, insideUnitSphere: true);
            var place = Controls.GetBestPositionFromEdge(near, DistanceFromEdge);
            var isFar = start is not { } arrival || Vector3.Distance(place, arrival) > DistanceFromStart;
            if (tries == MostTries || (isFar && App.Ground.RoomAround(place) > DistanceFromEdge)) return place;
        }
    }
}
