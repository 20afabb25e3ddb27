/// <summary>Anything that the game can show as a model or an icon.</summary>
public abstract class VisualizableObject : Definition
{
    public Rarity? rarityData;
}
