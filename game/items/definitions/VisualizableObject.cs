/// <summary>The base of definitions that can be shown: with a model, an icon and a rarity.</summary>
public abstract class VisualizableObject : Definition
{
    public VisualType displayType = VisualType.MODEL;

    /// <summary>Where the model stands against a pickup, and how large it is there.</summary>
    public Vector3 worldOffset, worldScale = Vector3.One;

    /// <summary>What it looks like, by the name of the field that holds the model: "LootBots.Tinkle".</summary>
    public Model? model;

    /// <summary>What is made where it is shown: the model alone, unless something more lively is given.</summary>
    public Template? modelPrefab { get => field ??= model is null ? null : new Template(Id, () => new SceneObject(Id, new Figure(model))); set; }

    /// <summary>How the model stands in the interface.</summary>
    public Vector3 uiScale = Vector3.One, uiRotation, uiPosition;

    /// <summary>Where the model's middle belongs, for parts that are made to sit on a body.</summary>
    public Vector3 pivotOffset;

    public float purchaseHelperScaleMultiplier = 1, rewardModuleScaleMultiplier = 1;
    public bool showAsSoloModel, rotateSoloModel;

    /// <summary>A picture of the model, unless another image is given.</summary>
    public Image? icon { get => field ??= modelPrefab is { } shown ? ModelImage.Of(shown) : null; set; }

    public Vector3 iconScale = Vector3.One;
    public bool disableOutline;
    public Rarity rarityData = null!;

    /// <summary>The text that stands in the place of the rarity's name.</summary>
    [Wording] public string customRarityLabelKey = "";
}
