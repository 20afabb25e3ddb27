/// <summary>A loot bot: it is opened for three items.</summary>
public sealed class LootBotData : ItemData
{
    public LootBotType lootBotType;

    public override Template itemPrefab => BotSpawn.Template;

    public override SceneObject SpawnItem(Vector3 position)
    {
        var pickup = SpawnItemObject(position);
        pickup.Get<BotSpawn>()!.Setup(this);
        return pickup;
    }

    protected override bool KeepsImage => true;
}
