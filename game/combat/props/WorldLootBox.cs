/// <summary>A chest that stands about in the world. It opens when it is shot, and nobody knows what is in it.</summary>
public sealed class WorldLootBox : DamageableRewardObject
{
    /// <summary>
    /// Both ends count, so energy comes as 3, 4 or 5.
    /// </summary>
    const int LeastEnergy = 3, MostEnergy = 5;

    public Animator? anim;

    /// <summary>What it shows as long as it is closed.</summary>
    public SceneObject? ps;

    public List<ConsumableItemData> itemData = [];
    public List<ItemData> currencyData = [];
    /// <summary>
    /// While nothing is set, each read falls back to the body's middle, so it also works when
    /// centralBodyTransform is assigned later.
    /// </summary>
    public Place itemSpawnTransform { get => field ?? centralBodyTransform; set; } = null!;

    protected override void OnZeroHealth()
    {
        DestroyDamageableObject();
        GiveReward();
        anim?.Fire("Open");
        ps?.IsActive = false;
        // Raised last, so listeners find the reward given, the lid triggered and the glow off.
        RaiseDestroyed();
    }

    void GiveReward()
    {
        var at = itemSpawnTransform.Position;
        switch (RandomHelper.GetInRange(0, 4))
        {
            case 0:
                DropCoins();
                break;
            case 1:
                // Without a LootManager this roll gives nothing.
                LootManager.Instance.OrNone()?.RollForDrop(at,
                    (EnemyRarity)RandomHelper.GetInRangeMaxInclusive((int)EnemyRarity.Basic, (int)EnemyRarity.Special), ignoreDropPercentage: true);
                break;
            case 2:
                GiveCurrency(App.Chance.Pick(currencyData), at);
                break;
            // Takes every number that the cases above leave, so no roll falls through.
            default:
                App.Chance.Pick(itemData).SpawnItem(at);
                break;
        }
    }

    static void GiveCurrency(ItemData item, Vector3 at)
    {
        // Only energy gets a rolled amount; other currencies spawn without one being passed.
        if (item is VirtualCurrencyData { Id: CurrencyManager.ENERGY_ID } energy)
            energy.SpawnItem(at, RandomHelper.GetInRangeMaxInclusive(LeastEnergy, MostEnergy));
        else item.SpawnItem(at);
    }
}
