/// <summary>An area in the open world that a quest wants to be held. It remembers how long it was held, also over the end of the game.</summary>
public sealed class DefendQuestArea : DefendZone
{
    const float Radius = 9;

    public TimedQuestDefendArea quest = null!;

    /// <summary>What was left when the hero came, and has not been reported since.</summary>
    public float targetTime;

    /// <summary>Raised with seconds for which it was held.</summary>
    public Action<float>? E_Defended;

    protected override float WholeTime => quest.completedValue;

    /// <summary>An area around something that is worth it.</summary>
    internal static Template MakeTemplate(string name, Template middle) => new(name, () =>
    {
        var area = new DefendQuestArea();
        var built = area.Build(name, Radius,
            new ContinuousSpawner { spawnCaller = SpawnCaller.worldWaveSpawner, spawnRadius = 5, maximumSimlutaniousEnemies = 4, spawnInterval = 3.5f,
            EnemiesLimit = 20 }, middle.Build());
        built.Add(new QuestObjectSpawn());
        return built;
    });

    public void Setup(TimedQuestDefendArea quest, List<Place> spawnOverrides)
    {
        this.quest = quest;
        timeRemaining = targetTime = quest.completedValue - quest.currentProgress;
        continuousSpawner.SetSpawnPositions(spawnOverrides);
    }

    protected override void OnStart() => _state.Text = CVLocalization.GetTranslation("Defend the Area!");

    protected override void OnHeroLeft()
    {
        base.OnHeroLeft();
        Report(targetTime - timeRemaining);
    }

    protected override void OnHeld()
    {
        Report(targetTime);
        _state.Text = CVLocalization.GetTranslation("Secured");
        continuousSpawner.SetSpawnedEnemiesDefaultAgrro();
    }

    void Report(float seconds)
    {
        targetTime = timeRemaining;
        E_Defended.Raise(seconds);
    }
}
