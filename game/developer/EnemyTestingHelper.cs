namespace Corvane;

/// <summary>
/// For development: brings any enemy to the training ground. I chooses the next kind, U lets one come. The hero begins there as its class does,
/// whatever the player has made of it, and nothing of that is saved.
/// </summary>
public sealed class EnemyTestingHelper : Component
{
    const float SecondsToBegin = 1;

    public static readonly SceneTemplate Scene = new("EnemyTesting", 93, () => [.. TrainingGround.Build(), new EnemyTestingHelper().Build()]);

    static readonly Enemies[] kinds = Enum.GetValues<Enemies>();

    readonly Label kind = new();

    public void ChooseNext()
    {
        var manager = UnitManager.Instance;
        manager.debugSpawnUnit = kinds[(Array.IndexOf(kinds, manager.debugSpawnUnit) + 1) % kinds.Length];
        ShowKind();
    }

    public static void Spawn() => UnitManager.Instance.DebugTrySpawnUnit(EnemyUnit.AggroType.Default);

    protected override void OnStart()
    {
        ShowKind();
        this.PerformActionAfterDelay(BeginAnew, SecondsToBegin);
        ViewManager.instance.ChangeViewWhenFree(viewName.mainView);
    }

    /// <summary>The fresh record is none of the player's, so that no save ever writes it.</summary>
    static void BeginAnew()
    {
        if (PhotonManager.localPlayerManager.OrNone() is not { heroUnit: var hero, classInfo: var played }) return;
        played.LoadData(new ClassInfo.ServerData(hero.data.ID));
        hero.heroStats!.SetBaseStats(hero.data.GetScaledShipStats(played.PlayerXpData.normalLevel));
    }

    void ShowKind() => kind.Text = $"{UnitManager.Instance.debugSpawnUnit}";

    SceneObject Build() => new SceneObject("Enemy Testing",
        new Element { Spot = Spot.TopLeft, Position = new(15), Size = new(0, 30), FitsWidth = true, Flow = new Row { Gap = 8 } }, this).With(
        DeveloperButton.Build(kind, ChooseNext, Key.I), DeveloperButton.Build(new Label { Text = "Spawn" }, Spawn, Key.U));
}
