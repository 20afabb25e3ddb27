using Corvane.UI;

/// <summary>The base of definitions that can be shown: with a model, an icon and a rarity.</summary>
public abstract class VisualizableObject : Definition
{
    public VisualType displayType = VisualType.MODEL;

    /// <summary>Where the model stands against a pickup, and how large it is there.</summary>
    public Vector3 worldOffset, worldScale = Vector3.One;

    /// <summary>What it looks like, by the name of the field that holds the model: "LootBots.Tinkle".</summary>
    public Model? model;

    /// <summary>What is made where it is shown: the model alone, unless something more lively is given.</summary>
    public Template? modelPrefab { get => field ??= MakeTemplate(); set; }

    /// <summary>How the model stands in the interface.</summary>
    public Vector3 uiScale = Vector3.One, uiRotation, uiPosition;

    /// <summary>Moves the model of a piece of equipment, which is made to sit on a body, to its own middle.</summary>
    public Vector3 pivotOffset;

    public float purchaseHelperScaleMultiplier = 1, rewardModuleScaleMultiplier = 1;
    public bool showAsSoloModel, rotateSoloModel;

    /// <summary>How far it turns to show its best side on a screen, in degrees.</summary>
    public virtual float BestSide => 12;

    /// <summary>A picture of the model, unless another image is given.</summary>
    public Image? icon { get => field ??= MakeIcon(); set; }

    public Vector3 iconScale = Vector3.One;
    public bool disableOutline;
    public Rarity rarityData = null!;

    /// <summary>The text that stands in the place of the rarity's name.</summary>
    [Wording] public string customRarityLabelKey = "";

    /// <summary>Shows the definition on an image box of the interface: as its icon there, or as a model below it, which is returned.</summary>
    public SceneObject? SpawnVisuals(SceneObject parent)
    {
        var box = parent.Get<ImageBox>();
        if (displayType == VisualType.MODEL)
        {
            if (box is not null) box.IsEnabled = KeepsImage;
            return SpawnUIModel(parent);
        }
        if (box is null) return null;
        (box.Image, box.IsEnabled) = (icon, true);
        parent.Place.LocalScale = iconScale;
        return null;
    }

    /// <summary>
    /// Puts the model into the interface: into the <see cref="ModelBox"/> that the parent belongs to, or into one of its own that shows it whole and in which
    /// it turns about its middle.
    /// </summary>
    public virtual SceneObject SpawnUIModel(SceneObject parent)
    {
        var shown = BuildForScreen();
        shown.Place.LocalScale = uiScale;
        shown.Place.Angles = uiRotation;
        shown.Place.LocalPosition = uiPosition;
        if (parent.GetAbove<ModelBox>() is null) return ModelStage.Show(parent, shown);
        parent.With(shown);
        shown.SetLayerBelow(WorldLayers.UI);
        return shown;
    }

    /// <summary>The model as something to look at, which does nothing.</summary>
    protected virtual SceneObject BuildForScreen() => modelPrefab!.Build();

    /// <summary>Whether the image behind the model stays, such as the frame of a slot.</summary>
    protected virtual bool KeepsImage => false;

    protected virtual Template? MakeTemplate() => model is null ? null : new Template(Id, () => new SceneObject(Id, new Figure(model)));

    protected virtual Image? MakeIcon() => modelPrefab is null ? null : ModelImage.Of(modelPrefab);
}
