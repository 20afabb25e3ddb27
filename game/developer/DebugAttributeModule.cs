/// <summary>An attribute in the developers' list: where it comes from, and what it does.</summary>
public sealed class DebugAttributeModule : Component
{
    public readonly Label description = DebugDisplay.Lines();
    public ActiveAttribute? activeAttribute;

    public void Setup(ActiveAttribute attribute)
    {
        activeAttribute = attribute;
        UpdateDisplay();
    }

    public void UpdateDisplay()
    {
        if (activeAttribute is { } active)
            description.Text = $"<color=orange>[{active.attributeType}]</color>  || {active.attribute.GetDescription(active.modifier)}";
    }

    public SceneObject Build() => new("attribute", description, this);
}
