/// <summary>Enemies come for as long as the hero stands on their ground.</summary>
sealed class TrainingFight : Component
{
    ContinuousSpawner spawner = null!;

    protected override void OnCreated()
    {
        spawner = Get<ContinuousSpawner>()!;
        spawner.SetSpawnPositions([Place]);
    }

    protected override void OnContactEnter(Collider other)
    {
        if (other.Object.Layer == WorldLayers.LocalPlayer) spawner.StartSpawning();
    }

    protected override void OnContactExit(Collider other)
    {
        if (other.Object.Layer == WorldLayers.LocalPlayer) spawner.StopAndDespawn();
    }
}
