using Corvane.UI;

/// <summary>The artifacts that were picked in this run, in the order of their first pick.</summary>
public sealed class BuffHUD : UIPanel
{
    /// <summary>As many as a loadout has slots.</summary>
    const int Modules = 8;

    static readonly ViewPart Part = new(() => new BuffHUD().Build(), viewName.riftView, viewName.arenaView);

    public readonly List<BuffModule> modules = [.. Enumerable.Range(0, Modules).Select(_ => new BuffModule())];

    /// <summary>An artifact was picked, and has this rank now.</summary>
    public static Action<ArtifactData, int>? onArtifactAdded;

    public static BuffHUD Instance { get; private set; } = null!;

    public void SetModule(ArtifactData data, int Rank) => modules.Find(module => module.ArtifactData is null || module.ArtifactData == data)?.Setup(data, Rank);

    public void CleanBuffTotals()
    {
        foreach (var module in modules) module.SetDefault();
    }

    protected override void OnCreated()
    {
        Instance = this;
        onArtifactAdded += SetModule;
    }

    protected override void OnDestroyed() => onArtifactAdded -= SetModule;

    SceneObject Build() => Screens.Display(this, Spot.TopLeft, new(36, 316), new(600, 60), new Row { Gap = 12 }, [.. modules.Select(module => module.Build())]);
}
