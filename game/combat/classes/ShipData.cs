/// <summary>A hero class: what its heroes can do, and how strong they are at each level.</summary>
public sealed class ShipData : Definition, ILookupable
{
    [Wording] public string displayName = "", description = "";
    public string price = "";

    /// <summary>The hero itself, with its <see cref="ClassInfo"/>.</summary>
    public Template shipPrefab = null!;

    /// <summary>Only its looks, for screens.</summary>
    public Template shipModel = null!;

    public Image? icon;

    /// <summary>The shot of heroes without a gun of their own.</summary>
    public ProjectileData? projectile;

    public ShipBaseStatScaler shipBaseStatScaler = new();
    public StatModifierMultiplierScaler statModifierMultiplierScaler = new();
    public ShipBaseStats shipBaseStats = new();

    /// <summary>How the model stands on screens.</summary>
    public Vector3 uiScale = Vector3.One, uiRotation, uiPosition;

    public string ID => Id;

    /// <summary>The abilities that name this class as theirs.</summary>
    public IReadOnlyList<AbilityData> abilityData => field ??= [.. App.Definitions.All<AbilityData>().Where(ability => ability.ship_id == ID)];

    public string LookupId => ID;

    /// <summary>What the class gives at a level, before gear.</summary>
    public ScaledHeroBaseStats GetScaledShipStats(int level) => shipBaseStatScaler.ScaleShipBaseStats(shipBaseStats, level);

    public SceneObject SpawnModel(SceneObject parent) => shipModel.Create(parent);

    public SceneObject SpawnUIModel(SceneObject parent)
    {
        var model = shipModel.Create(parent);
        model.Place.LocalPosition = uiPosition;
        model.Place.LocalRotation = Turn.Euler(uiRotation);
        model.Place.LocalScale = uiScale;
        model.SetLayerBelow(WorldLayers.UI);
        return model;
    }
}
