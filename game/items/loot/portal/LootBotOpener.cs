/// <summary>One kind of loot bot on the stage of the <see cref="LootPortalManager"/>. Its own cut-scene lets it hop in.</summary>
public sealed class LootBotOpener : Component
{
    public required Sequence director;
    public required Figure r;
    public required Rarity rarityData;

    public void BotFallIn()
    {
        Object.IsActive = true;
        director.Time = 0;
        director.Play();
    }

    public void Explode()
    {
        PortalScene.Confetti.Create(Place.Position + 3 * Vector3.UnitY);
        rarityData.portalCollectPS.Create(Place.Position);
    }
}
