/// <summary>
/// The live progress of the class that a hero plays: its level, its season points, its abilities. It has a record of its own, which it alone writes;
/// the records of other classes lie untouched beside it.
/// </summary>
public sealed partial class ClassInfo : Component
{
    const string LevelKey = "l";

    public HeroUnit hero = null!;
    public XPLevel PlayerXpData = new();
    public Operations Operations = new();

    /// <summary>The record that it was loaded from and is saved into.</summary>
    public ServerData serverData = new();

    protected override void OnCreated() => XPLevel.E_EntityLeveledUp += ShipLeveledUp;
    protected override void OnDestroyed() => XPLevel.E_EntityLeveledUp -= ShipLeveledUp;

    public void AddXP(int amount) => PlayerXpData.AddXP(amount);

    public void LoadData(ServerData record)
    {
        serverData = record;
        PlayerXpData = new XPLevel(record.levelServerData);
        hero.currentParagonPoints.Load(record.currentParagonPointsServerData);
        Operations = record.Operations ?? new Operations();
        hero.heroAbilities.currentAblities = new CurrentAbilities();
        hero.heroAbilities.currentAblities.Load((record.currentAbilities ?? new CurrentAbilities(record.id)).slots);
        hero.heroAbilities.SetAbilityPrefs();
    }

    public bool HasDirtyData() => PlayerXpData.IsDirty || hero.currentParagonPoints.IsDirty || hero.heroAbilities.currentAblities.IsDirty || Operations.IsDirty;

    /// <summary>Takes everything down into the record.</summary>
    public void SaveData()
    {
        serverData.levelServerData = SaveLevelData();
        serverData.currentParagonPointsServerData = SaveParagonPoints();
        serverData.currentAbilities = hero.heroAbilities.currentAblities;
        serverData.Operations = Operations;
        PlayerXpData.IsDirty = hero.currentParagonPoints.IsDirty = hero.heroAbilities.currentAblities.IsDirty = Operations.IsDirty = false;
    }

    public XPLevelServerData SaveLevelData() => new() { normalLevel = PlayerXpData.normalLevel, ProgressPercent = PlayerXpData.GetLevelProgressAsPercent() };

    public CurrentParagonPointsServerData SaveParagonPoints() => new() { paragonStats = hero.currentParagonPoints.paragonStats };

    /// <summary>The local hero grows with its class, and the others in the room see its level.</summary>
    public void ShipLeveledUp(XPLevel lvl)
    {
        if (!hero.isLocalPlayer) return;
        hero.heroStats?.SetBaseStats(hero.data.GetScaledShipStats(PlayerXpData.normalLevel));
        PhotonManager.Client.SetPlayerProperty(LevelKey, PlayerXpData.normalLevel);
    }
}
