/// <summary>What is seen where a shot ends, and heard everywhere, if it has a sound.</summary>
public sealed class CollisionEffect : PoolableObject
{
    public Cue? collisionSFX;

    public override void Activate()
    {
        base.Activate();
        SoundManager.Instance.OrNone()?.PlaySound(collisionSFX);
    }
}
