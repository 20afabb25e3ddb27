using Corvane;

/// <summary>Decides, when its room comes into the run, whether somebody there needs help, and with what.</summary>
public sealed class OperationQuestSpawner : Component
{
    const float DistanceFromEdge = 9, SearchRadius = 30;

    /// <summary>In percent.</summary>
    public int questSpawnChance = 30;

    public List<Template> questPrefabs = [OperationQuestChargeMachine.Template, OperationQuestFindItems.Template];
    public OperationQuest? activeQuest;

    public static SceneObject Build() => new("Quest", new OperationQuestSpawner());

    public void Setup()
    {
        if (WillSpawnQuest() && questPrefabs.Count > 0) SpawnQuest(SelectRandomQuest());
    }

    public bool WillSpawnQuest() => RandomHelper.GetInRange(0f, 100f) <= questSpawnChance;
    public Template SelectRandomQuest() => questPrefabs[RandomHelper.GetInRange(0, questPrefabs.Count)];

    /// <summary>Somewhere with room around it.</summary>
    public void SpawnQuest(Template template)
    {
        var near = NavMeshHelper.GetPositionOnNavMesh(Place.Position, SearchRadius, returnInitialPositionOnFail: true, insideUnitSphere: true);
        activeQuest = template.Create(Controls.GetBestPositionFromEdge(near, DistanceFromEdge), Object).Get<OperationQuest>();
    }

    protected override void OnCreated() => Setup();
}
