/*
 * Runs a place in the world where three runes each send one charge to a nucleus in their middle.
 * Build puts together the nucleus, its hidden triumph look and the runes, and gives E_Checked its
 * handler. OnContactEnter counts the charges that arrive; with the last one it raises E_Checked,
 * which leads to GiveBack and the loot, and then starts AnimateNucleus. The runes know only the
 * place of the nucleus, so the charges that fly are the link between the two classes.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;

/// <summary>Something old that sleeps among three runes. Once it has the charges of all, it gives back what it has kept.</summary>
public sealed class ArtifactQuestNucleus : Component
{
    /// <summary>How far the runes lie around it, and how much room all of it takes.</summary>
    const float Distance = 12;

    internal const float Width = 18;

    static readonly Surface stone = Paint.Lined("#3A2A5E"), gem = Paint.Light("#B46BFF");

    /// <summary>
    /// The three ribs stand at 60, 180 and 300 degrees, halfway between the runes, which Build lays
    /// at 0, 120 and 240.
    /// </summary>
    static readonly Model foot = new Model("Foot")
    {
        Cylinder(3, 0.6f, 0.9f, sides: 6).At(0, 0.3f, 0).In(stone), Cylinder(1.6f, 1.4f, 0.7f, sides: 6).At(0, 1.2f, 0).In(Paint.PaleStone),
        Enumerable.Range(0, 3).Select(i => Box(0.6f, 3.4f, 0.8f, 0.2f, 0.5f)
            .At(Turn.Direction(i * 120 + 60).X * 2.4f, 1.8f, Turn.Direction(i * 120 + 60).Z * 2.4f).Turned(0, i * 120 + 60, 0).In(stone)),
    }.Merge();

    static readonly Model kernel = new Model("Kernel") { Cone(1, 1.5f, 6).At(0, 0.75f, 0).In(gem), Cone(1, 1.5f, 6).At(0, -0.75f, 0).Turned(180, 0, 0).In(gem),
        Ring(1.9f, 0.24f, 0.86f, 12).In(Paint.PaleStone) }.Merge();

    public static readonly Template Template = new("Artifact Nucleus", Build);

    /// <summary>
    /// Build lays out as many runes as are required, and each sends a single charge, so none can be
    /// left out.
    /// </summary>
    public int requiredConnections = 3, connections;
    public Place _nucleusModel = null!;

    WorldSign sign = null!;

    /// <summary>It has all its charges; raised with how many these are.</summary>
    public Action<float>? E_Checked;

    protected override void OnStart() => sign.Text = CVLocalization.GetTranslation("NucleusAsleep");

    protected override void OnContactEnter(Collider other)
    {
        // Charges are told by their layer alone; whatever else touches the trigger is ignored.
        if (other.Object.Layer != WorldLayers.QuestObjects) return;
        connections++;
        other.Object.Destroy();
        // The sign reads 1/3 after the first charge and 2/3 after the second; the third clears it.
        sign.Text = connections < requiredConnections ? $"{connections}/{requiredConnections}" : "";
        if (connections < requiredConnections) return;
        E_Checked.Raise(connections);
        AnimateNucleus();
    }

    /// <summary>
    /// Shrinks the kernel to half, swells it to one and a half and punches it, each step waiting
    /// for the one before. The last step is a full turn that repeats without end.
    /// </summary>
    void AnimateNucleus()
    {
        var model = _nucleusModel;
        model.StopTweens();
        model.ScaleTo(0.5f, 0.4f).Ease(Ease.Linear)
            .Then(() => model.ScaleTo(1.5f, 1).Ease(Ease.Linear)
            .Then(() => model.PunchScale(new(1.02f), 0.2f, vibrato: 2, elasticity: 0.1f).Ease(Ease.Linear).Then(() =>
            model.TurnBy(new(0, 360, 0), 2).Ease(Ease.Linear).Repeat())));
    }

    /// <summary>What it kept lies before it, so that nobody has to search.</summary>
    void GiveBack(SceneObject triumph, Place before)
    {
        triumph.IsActive = true;
        App.Definitions.Find<SoundData>("area_won")?.PlaySound();
        LootManager.Instance.OrNone()?.RollForDrop(before.Position, EnemyRarity.Pack, ignoreDropPercentage: true);
    }

    static SceneObject Build()
    {
        // The loot place lies 5 from the middle, clear of the solid foot with its radius of 2.6.
        var (model, before, triumph) = (new SceneObject("Model", new Figure(kernel)).At(new(0, 4, 0)), new SceneObject("Before").At(new(0, 0, -5)),
            AreaLooks.Hidden("Triumph", AreaLooks.Triumph(6, AreaLooks.Done)));
        var nucleus = new ArtifactQuestNucleus { _nucleusModel = model.Place };
        // The handler holds on to this nucleus's own parts; the count it is handed is not used.
        nucleus.E_Checked = _ => nucleus.GiveBack(triumph, before.Place);
        var built = new SceneObject("Artifact Nucleus", new SphereCollider { Radius = 2.4f, Centre = new(0, 3, 0), IsTrigger = true }, nucleus)
            { Layer = WorldLayers.Zones }
            .With(new SceneObject("Foot", new Figure(foot), new CapsuleCollider { Radius = 2.6f, Height = 8, Centre = new(0, 3, 0) }, Obstacle.Round(2.6f)),
                model, before, triumph);
        nucleus.sign = WorldSign.Over(built, 9, Icons.Artifact, Style.Epic);
        var waves = App.Definitions.Find<WaveSpawnData>("nucleus_waves")!;
        // Each rune gets the nucleus object itself, as it needs its place to aim at.
        for (var i = 0; i < nucleus.requiredConnections; i++) built.With(ArtifactQuestArea.Build(built, waves).At(Turn.Direction(i * 120) * Distance));
        return built;
    }
}
