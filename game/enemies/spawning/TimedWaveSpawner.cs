/// <summary>Brings wave after wave, each when the one before is beaten.</summary>
public sealed class TimedWaveSpawner : NumberedWaveSpawner
{
    public Action? OnWaveKilled;

    /// <summary>A wave is beaten, or has come, somewhere.</summary>
    public static event Action? SE_OnWaveComplete, OnWaveSpawned;

    public override void StartWaveSpawning(int target)
    {
        // Once, however often it is started.
        OnWaveKilled -= SpawnWaveUnits;
        if (!IsCompleted) OnWaveKilled += SpawnWaveUnits;
        base.StartWaveSpawning(target);
    }

    public override void Reset()
    {
        OnWaveKilled -= SpawnWaveUnits;
        base.Reset();
    }

    protected override void OnSpawned() => OnWaveSpawned.Raise();

    protected override void OnBeaten()
    {
        OnWaveKilled.Raise();
        SE_OnWaveComplete.Raise();
    }
}
