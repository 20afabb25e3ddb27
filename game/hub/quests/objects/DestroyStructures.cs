/// <summary>Structures around a core. While the hero is among them, those come who look after them. With the last one the core goes, too.</summary>
public sealed class DestroyStructures : HeroZone
{
    const float Radius = 16, Distance = 8.5f;

    public TimedQuestDestroyStructures quest = null!;
    /// <summary>
    /// Filled by MakeTemplate while it builds, so that Setup can reach each structure.
    /// </summary>
    public List<DestroyableStructure> DestroyableStructures = [];
    public SceneObject centerObject = null!;
    public SoundData? completedSFX = App.Definitions.Find<SoundData>("area_won");
    public ContinuousSpawner continuousSpawner = new() { spawnCaller = SpawnCaller.worldWaveSpawner, spawnRadius = 5, maximumSimlutaniousEnemies = 3,
        spawnInterval = 6, EnemySpawnLimitActive = false };

    /// <summary>One more is destroyed.</summary>
    public Action? E_DestroyableStructureProgress;

    internal static Template MakeTemplate(string name, int count, Template structure, Template middle) => new(name, () =>
    {
        // The group keeps the core from the start, because Finish has to shrink and destroy it
        // later.
        var group = new DestroyStructures { centerObject = middle.Build() };
        var built = new SceneObject(name, new SphereCollider { Radius = Radius, IsTrigger = true }, group.continuousSpawner, group, new QuestObjectSpawn())
            { Layer = WorldLayers.Zones }.With(group.centerObject);
        for (var i = 0; i < count; i++)
        {
            // Four structures stand at 45, 135, 225 and 315 degrees, 8.5 from the core, each
            // turned to its own angle. The 360f keeps fractions when count does not divide evenly.
            var made = DestroyableStructure.Build(structure).At(Turn.Direction(i * 360f / count + 45) * Distance, i * 360f / count + 45);
            group.DestroyableStructures.Add(made.Get<DestroyableStructure>()!);
            built.With(made);
        }
        return built;
    });

    /// <summary>
    /// The group listens to its structures only from here on, so one that falls earlier is not
    /// counted. A second call would subscribe again and count each one twice.
    /// </summary>
    public void Setup(TimedQuestDestroyStructures quest, List<Place> spawnOverrides)
    {
        this.quest = quest;
        continuousSpawner.SetSpawnPositions(spawnOverrides);
        foreach (var structure in DestroyableStructures) structure.E_DestroyableStructureDestroyed += UpdateScore;
    }

    /// <summary>What is left once the quest is done is worth nothing.</summary>
    public void UpdateScore()
    {
        if (quest.completed) return;
        // Raising this runs the quest's EvaluateQuestCondition, if it is subscribed, and that may
        // complete the quest. So completed is read again right after: the first check drops what
        // falls too late, the second catches the structure that finished it.
        E_DestroyableStructureProgress.Raise();
        if (quest.completed) Finish();
    }

    protected override void OnHeroCame() => continuousSpawner.StartSpawning();
    protected override void OnHeroLeft() => continuousSpawner.StopSpawning();

    void Finish()
    {
        IsEnabled = false;
        continuousSpawner.Destroy();
        completedSFX?.PlaySound();
        var core = centerObject.Place;
        // The core is destroyed only after the punch and the shrinking have run, so that it is
        // seen to go.
        core.PunchScale(new Vector3(1.3f), 0.5f, vibrato: 2).Then(() => core.ScaleTo(0, 1).Then(centerObject.Destroy));
    }
}
