/// <summary>A species of enemies: what it looks and sounds like, how strong it is, how it moves, and how it attacks.</summary>
public sealed class EnemyData : VisualizableObject
{
    public required Enemies id;

    /// <summary>Of an <see cref="EnemyUnit"/>; the pools copy it.</summary>
    public required Template prefab;

    public required EnemyBaseStats stats;
    [Wording] public string displayName = "", description = "";

    /// <summary>The name of a special leader.</summary>
    [Wording] public string specialDisplayName = "";

    /// <summary>From this class level on, quests and developers are offered the species. Spawn tables do not ask.</summary>
    public int spawnLevel = 1;

    public SoundData? deathSFX, hitSFX, teleportSFX;

    /// <summary>Of a boss, when it comes and when it grows angry.</summary>
    public SoundData? roarSFX;

    public Template? spawnPS, teleportPS;

    /// <summary>What its packs may be able to do. The first entry never comes by chance, so that NONE stands there.</summary>
    public List<EnemyPackAbility> packAbilities = [];

    /// <summary>Into how many parts its health is cut. Something happens between them.</summary>
    public int HealthBreakpointDivision = 1;

    /// <summary>One of these falls out whenever another part of its health is gone, by weight.</summary>
    public Dictionary<ConsumableItemData, int> breakpointPickups = [];

    /// <summary>Of an <see cref="AreaDamage"/>: what it makes of the ground where it dies, and what part of its hit that hurts.</summary>
    public Template? remains;

    public float remainsPower = 0.5f;

    /// <summary>In a second: while it wanders, and while it hunts.</summary>
    public float walkSpeed = 5, runSpeed = 14;

    /// <summary>How near it comes to the hero, and from how near it draws back again.</summary>
    public float keepsDistance = 3, retreatsFrom;

    /// <summary>By the names that the species knows them by.</summary>
    public Dictionary<string, AttackData> attacks = [];

    /// <summary>For those who appear before the player's eyes.</summary>
    public SceneObject? SpawnSpawnParticleSystem(Place transform) => spawnPS?.Create(transform.Position);

    public bool HasPackAbility(EnemyPackAbility ability) => packAbilities.Contains(ability);

    public EnemyPackAbility GetRandomPackAbility() => packAbilities.Count switch
    {
        0 => EnemyPackAbility.NONE,
        1 => packAbilities[0],
        var count => packAbilities[RandomHelper.GetInRange(1, count)],
    };

    protected override Template? MakeTemplate() => prefab.Prototype.GetBelow<Figure>()!.Object.Template;
}
