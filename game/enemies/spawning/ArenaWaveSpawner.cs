/// <summary>Brings one wave, and another whenever it is told to.</summary>
public sealed class ArenaWaveSpawner : NumberedWaveSpawner
{
    public static event Action? OnWaveSpawned;

    protected override void OnSpawned() => OnWaveSpawned.Raise();
}
