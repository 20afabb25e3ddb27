/// <summary>Tears all enemies around into a tornado when it begins, and ends it after its time.</summary>
public sealed class FireTornadoObject : Component
{
    const float JumpHeight = 3, JumpTime = 0.4f;

    public float timeToLive = 8, pullRadius = 15;
    public SoundData? finishSFX;

    protected override void OnStart()
    {
        this.PerformActionAfterDelay(End, timeToLive);
        var found = new Collider?[64];
        foreach (var collider in found.AsSpan(0, App.Physics.Overlap(Place.Position, pullRadius, found, UnitManager.EnemyMask)))
            collider!.Get<EnemyUnit>()?.JumpToLocation(Place.Position, JumpHeight, 1, JumpTime);
    }

    void End()
    {
        finishSFX?.PlaySound(Place.Position);
        Object.Destroy();
    }
}
