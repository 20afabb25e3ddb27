/// <summary>
/// An item as it was rolled: a definition, a level, and how much of each stat it got. Only the rolls are kept;
/// the values follow from the balance and are worked out whenever the item is built.
/// </summary>
public sealed partial class EquippableItem
{
    /// <summary>The order in which the stats of a restored item are listed.</summary>
    static readonly ModifierStatType[] listed =
    [
        ModifierStatType.Attack_Speed, ModifierStatType.Armor, ModifierStatType.Crit_Chance, ModifierStatType.Damage, ModifierStatType.Shield,
        ModifierStatType.Shield_Regen,
        ModifierStatType.Health, ModifierStatType.Fire_Rate, ModifierStatType.Range, ModifierStatType.Reload_Time, ModifierStatType.Clip_Size,
    ];

    /// <summary>An item that is yet to be restored from its record.</summary>
    public EquippableItem() { }

    /// <summary>An item that is yet to be rolled.</summary>
    public EquippableItem(EquippableItemData itemData) => ItemData = itemData;

    public EquippableItem(EquippableItemData itemData, int level) : this(itemData)
    {
        LevelData = new ItemLevel(level);
        RollAllValues();
    }

    public EquippableItemData ItemData { get; private set; } = null!;
    public EquippableSlotType Type => ItemData.type;
    public ItemLevel LevelData { get; private set; }
    public List<ItemStatModifier> StatModifiers { get; private set; } = [];

    /// <summary>Items without an attribute have none.</summary>
    public ItemAttributeModifier? ItemAttributeModifier { get; private set; }

    public CustomData CustomItemData { get; private set; } = new();

    bool HasAttributes => ItemData.itemAttributes.Count > 0;

    /// <summary>Rolls the item at the level of the hero's class.</summary>
    public void Roll()
    {
        LevelData = new ItemLevel(RollItemLevel());
        RollAllValues();
    }

    public static int RollItemLevel() => HeroManager.Instance.GetClassLevel();

    public void RollAllValues()
    {
        if (HasAttributes) ItemAttributeModifier = FreshAttributeRoll();
        StatModifiers = GenerateItemModifiers(this);
        InitializeServerData();
    }

    /// <summary>The best or the worst that this item can be.</summary>
    public void PredeterminedRoll(bool spawnAtMaxStats)
    {
        Roll();
        DoPredeterminedStatModifiers(spawnAtMaxStats);
    }

    /// <summary>The best or the worst that a loot bot can give.</summary>
    public void PredeterminedRollAtLevelForGacha(bool spawnAtMaxStats)
    {
        const int LevelsAhead = 5;
        LevelData = new ItemLevel(Math.Min(RollItemLevel() + LevelsAhead, XPLevel.normalLevelCap));
        RollAllValues();
        DoPredeterminedStatModifiers(spawnAtMaxStats);
    }

    /// <summary>Gives all stats the best rolls, or the worst.</summary>
    public void DoPredeterminedStatModifiers(bool spawnAtMaxStats)
    {
        StatModifiers = StatModifiers.ConvertAll(stat => Rolled(stat.modifierStatType, spawnAtMaxStats ? 100 : 0));
        SetStats();
    }

    /// <summary>A fresh roll of every stat that such an item has.</summary>
    public static List<ItemStatModifier> GenerateItemModifiers(EquippableItem item)
    {
        var balance = GameBalancer.Instance;
        return balance.GetPossibleItemStatModifiers(item).ConvertAll(type => new ItemStatModifier(item, type, balance.GenerateRollResult(item, type)));
    }

    /// <summary>
    /// Builds the item that a saved record describes; false when there is no such definition. A record that lacks a stat of the item's table
    /// is rolled anew at its level and saved again; its attribute keeps its roll.
    /// </summary>
    public bool ConstructServerItem(CustomData data)
    {
        if (!DataStore.EquippableLookup.Get(data.CustomId, out var definition)) return false;
        ItemData = definition;
        CustomItemData = data;
        data.SetSyncedWithServer(true);
        ReConstructServerItem();
        return true;
    }

    /// <summary>Works out the values anew, after the record got another level.</summary>
    public void ReConstructServerItem()
    {
        var data = CustomItemData;
        LevelData = new ItemLevel(data.Level);
        if (StatMismatch(data)) ReRoll(data.Level);
        StatModifiers = [.. listed.Where(type => data[type] is not null).Select(type => Rolled(type, data[type]!.Value))];
        if (data.Attribute is null && HasAttributes)
        {
            data.Attribute = FreshAttributeRoll().AttributeMultiplier;
            data.SetDirtyExplicit(true);
        }
        ItemAttributeModifier = data.Attribute is { } roll ? new ItemAttributeModifier(roll) : null;
    }

    /// <summary>Rolls all stats anew. What else the record holds stays.</summary>
    public void ReRoll(int level)
    {
        LevelData = new ItemLevel(level);
        StatModifiers = GenerateItemModifiers(this);
        SetStats();
        CustomItemData.SetDirtyExplicit(true);
    }

    /// <summary>Whether the record lacks a stat that the item's table has now.</summary>
    public bool StatMismatch(CustomData data) =>
        GameBalancer.Instance.GetPossibleItemStatModifiers(this).Exists(type => CustomData.IsSaved(type) && data[type] is null);

    /// <summary>0 for a stat that the item does not have.</summary>
    public float GetStatModifier(ModifierStatType type) =>
        StatModifiers.Find(stat => stat.modifierStatType == type)?.modifierResults.TotalCalculatedModifierValue ?? 0;

    public void ApplyStatItemAttributes()
    {
        foreach (var attribute in ItemData.itemAttributes)
            AttributeManager.AddAttribute(new ActiveAttribute(attribute, AttributeType.WEAPON, ItemAttributeModifier!.AttributeMultiplier, attribute.ID));
    }

    public void RemoveStatItemAttributes()
    {
        foreach (var attribute in ItemData.itemAttributes) AttributeManager.RemoveAttribute(attribute.ID);
    }

    /// <summary>What the item changes about an ability.</summary>
    public List<AbilityItemAttribute> GetAllAbilityAttributesById(string id) =>
        [.. ItemData.itemAttributes.OfType<AbilityItemAttribute>().Where(attribute => attribute.ability?.id == id)];

    public List<AbilityData.AbilityItemAttributeModifierPair> GetAllAbilityAttributesAndModifiersById(string id) =>
        GetAllAbilityAttributesById(id)
            .ConvertAll(attribute => new AbilityData.AbilityItemAttributeModifierPair(attribute, ItemAttributeModifier!.AttributeMultiplier));

    ItemAttributeModifier FreshAttributeRoll() => new(RandomHelper.GetRandomPercentTruncated());

    ItemStatModifier Rolled(ModifierStatType type, float percentage) =>
        new(this, type, new ItemModifierCalculator(GameBalancer.Instance.GetMinMax(this, type), percentage));

    void InitializeServerData()
    {
        CustomItemData = new CustomData(ItemData, LevelData.level) { Attribute = ItemAttributeModifier?.AttributeMultiplier };
        SetStats();
    }

    void SetStats()
    {
        CustomItemData.ClearStats();
        foreach (var stat in StatModifiers) CustomItemData[stat.modifierStatType] = stat.modifierResults.RngRollPercentage;
    }
}
