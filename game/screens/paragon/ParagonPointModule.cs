/*
 * Ties one paragon slot to the allocation of the local hero. Setup looks up the artifact in the
 * slot, shows or hides the buttons and redraws; it runs when ParagonPanel shows its points and
 * when an artifact is equipped or unequipped. A click changes the allocation first, and Change
 * then redraws, plays the sound and raises PointsChanged. No points are stored here: UpdateUI
 * reads them again each time.
 */
using Corvane.UI;
using static ArtifactManager;

/// <summary>One of the six slots for the points of the season: the artifact in it, what its points do, and the way to give and take them.</summary>
public sealed class ParagonPointModule(ParagonPointData data) : Component
{
    const float FillTime = 0.2f;

    public readonly ArtifactSlot artifactSlot = new(data.slotIndex, ArtifactSlotType.SEASON_LOADOUT) { IconSize = 140 };
    public readonly Bar bar = new() { Size = new(0, 22), Color = Style.Accent, LowerColor = Style.Rare, Ground = Style.Line };
    public readonly CVButton addButton = new() { disableAfterClick = false }, removeButton = new() { disableAfterClick = false };

    /// <summary>Fly from the button that gives a point.</summary>
    public readonly Sparks addPS = new(Style.Accent);

    readonly Label points = Parts.Text("", Style.Heading, weight: TypeWeight.Bold), gain = Parts.Text("", Style.Body, Style.Good, TypeWeight.SemiBold);
    readonly SoundData? addCore = App.Definitions.Find<SoundData>("equip"), removeCore = App.Definitions.Find<SoundData>("unequip");
    /// <summary>
    /// Filled by Build and switched on and off by Setup, which therefore must not run before Build.
    /// </summary>
    SceneObject buttons = null!;

    public event Action? PointsChanged;

    static CurrentParagonPoints? Allocation => HeroManager.localHero.OrNone()?.currentParagonPoints;

    public SceneObject Build()
    {
        addButton.Clicked.Bind(OnAddPointClicked);
        removeButton.Clicked.Bind(OnRemovePointClicked);
        var slot = artifactSlot.Build();
        (artifactSlot.rarityGradient.Share, artifactSlot.rarityGradient.Size) = (0, new(260, 0));
        points.FitsWidth = true;
        buttons = new SceneObject("buttons", new Element { FitsWidth = true, Flow = new Row { Gap = 16 } })
            .With(Parts.Sign(Icons.Minus, removeButton), Parts.Sign(Icons.Plus, addButton));
        var ground = Parts.Panel();
        (ground.Share, ground.Flow) = (1, new Row { Gap = 30, Padding = new(18, 18, 32, 18), Across = Align.Stretch });
        return new SceneObject(data.Id, ground, this).With(slot,
            new SceneObject("words", new Element { Share = 1, Flow = new Column { Gap = 14, Along = Align.Middle } }).With(
                Parts.Row(Parts.Words(data.displayName, Style.Heading, weight: TypeWeight.Bold).Wide(), new SceneObject("points", points)),
                new SceneObject("bar", bar), new SceneObject("gain", gain)), buttons, addPS.Build());
    }

    /// <summary>Only a slot with an artifact takes points, or gives them back.</summary>
    public void Setup()
    {
        // An empty id stands for an empty slot. Points already spent stay visible then, since
        // UpdateUI runs either way.
        var id = GetArtifactIDInSlot(ArtifactSlotType.SEASON_LOADOUT, data.slotIndex);
        buttons.IsActive = id.Length > 0;
        artifactSlot.Setup(id);
        UpdateUI();
    }

    public void OnAddPointClicked()
    {
        // The argument is evaluated before Change is entered, so the allocation has already
        // answered when the display is redrawn. The sparks fly only if the point was accepted.
        if (Change(Allocation?.AssignPoint(data.slotIndex), addCore)) addPS.PlayAt(addButton.Get<Element>()!);
    }

    public void OnRemovePointClicked() => Change(Allocation?.RemovePoint(data.slotIndex), removeCore);

    protected override void OnCreated()
    {
        OnArtifactEquipped += OnArtifactChanged;
        OnArtifactUnequipped += OnArtifactChanged;
    }

    protected override void OnDestroyed()
    {
        OnArtifactEquipped -= OnArtifactChanged;
        OnArtifactUnequipped -= OnArtifactChanged;
    }

    bool Change(bool? hasChanged, SoundData? sound)
    {
        // Null means that there is no hero, false that the allocation did not change; both end
        // here without redraw, sound or event.
        if (hasChanged != true) return false;
        UpdateUI();
        sound?.PlaySound();
        PointsChanged.Raise();
        return true;
    }

    void UpdateUI()
    {
        var spent = Allocation?.paragonStats[data.slotIndex].points ?? 0;
        // Quick clicks can start a new fill while the last one still runs; stopping it first keeps
        // two tweens from pulling at the same bar.
        bar.StopTweens();
        bar.ValueTo((float)spent / CurrentParagonPoints.statCap, FillTime).RealTime();
        points.Text = $"{spent}<color=#9AA6CF> / {CurrentParagonPoints.statCap}</color>";
        // With 12 points at 0.5 percent each this reads +6%.
        gain.Text = $"{CVLocalization.GetTranslation(data.stat.displayName)} +{(spent * data.percentageGainPerPoint).ToString("0.#")}%";
    }

    /// <summary>
    /// The arguments are ignored: a change in another slot or of another type sets this one up
    /// again too.
    /// </summary>
    void OnArtifactChanged(ArtifactSlotType type, string id, int slot) => Setup();
}
