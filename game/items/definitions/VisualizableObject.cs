/// <summary>The base of definitions that can be shown: with a name, an icon, a model and a rarity.</summary>
public abstract class VisualizableObject : Definition
{
    /// <summary>Terms of the texts.</summary>
    public string displayName = "", description = "";

    public Rarity rarityData = null!;
    public Image? icon;
}
