/// <summary>The definition of an ability. Its title and description are texts named after its id.</summary>
public sealed partial class AbilityData : Definition
{
    public string id => Id;

    /// <summary>The hero class that owns it.</summary>
    public string ship_id = "";

    public AbilityControlType type;
    public AbilityType abiltyType;

    /// <summary>What is built on the hero to carry it out.</summary>
    public Template? ability;

    public Image? icon;

    /// <summary>The class level it needs.</summary>
    public int unlockLevel;

    public float cooldownTime;

    /// <summary>A factor on the hero's rolled damage.</summary>
    public float damageMultiplier;

    /// <summary>Of its objects, shots or targets.</summary>
    public int quantity;

    public UnitStatus StatusEffect;
    public float statusDuration;
    public float statusDamageMultiplier;

    /// <summary>From 0 to 1.</summary>
    public float statusChance;

    /// <summary>The hero's pet carries it out.</summary>
    public bool PetAbility;

    public PetData? PetData;

    /// <summary>What the ability gains by itself at a rank.</summary>
    public Dictionary<int, AbilityItemAttribute> attributeRankDictionary = [];

    /// <summary>Of its button, and of its marks on the ground.</summary>
    public Color Color => abiltyType switch
    {
        AbilityType.FIRE => Color.Hex("#FF9A2E"),
        AbilityType.ICE => Color.Hex("#3FC8FF"),
        AbilityType.ELECTRIC => Color.Hex("#4F8BFF"),
        AbilityType.MAGIC => Color.Hex("#B46BFF"),
        _ => Color.Hex("#13C9B8"),
    };

    /// <summary>The player's class is far enough for it.</summary>
    public bool IsUnlocked() => HeroManager.Instance.GetClassLevel() >= unlockLevel;

    /// <summary>All that it has gained up to a rank, each in full.</summary>
    public List<AbilityItemAttributeModifierPair> GetAttributesFromRank(int? rank) =>
        [.. attributeRankDictionary.Where(gain => gain.Key <= rank).Select(gain => new AbilityItemAttributeModifierPair(gain.Value, 100))];

    /// <summary>Builds the ability below a hero.</summary>
    public Ability Initialise(SceneObject parent, HeroUnit owner)
    {
        var made = ability!.Build();
        var built = made.Get<Ability>()!;
        (built.data, built.owner) = (this, owner);
        made.SetParent(parent, keepWorldPlace: false);
        return built;
    }

    /// <summary>Something that an item or an artifact changes about the ability, and how well it was rolled, in percent.</summary>
    public readonly record struct AbilityItemAttributeModifierPair(AbilityItemAttribute AbilityItemAttribute, float modifier);
}
