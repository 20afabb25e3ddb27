/// <summary>An ability that runs for as long as its button is held, and is ready again at once.</summary>
public class HoldAbility : Ability
{
    public override void Release()
    {
        if (!isActive) return;
        Cancel();
        releaseSFX?.PlaySound(Place.Position);
    }

    protected override void OnDisabled() => Release();
}
