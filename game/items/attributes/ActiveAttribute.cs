/// <summary>An attribute that is at work on a hero.</summary>
public sealed class ActiveAttribute(ItemAttribute attribute, AttributeType attributeType, float modifier, string id, string artifactID = "")
{
    public readonly ItemAttribute attribute = attribute;
    public readonly AttributeType attributeType = attributeType;

    /// <summary>How well it was rolled, in percent of the way from its least to its best value.</summary>
    public readonly float modifier = modifier;

    /// <summary>Another one with the same id takes its place. Those without an id stand side by side.</summary>
    public readonly string id = id;

    /// <summary>The artifact that brought it, if one did.</summary>
    public readonly string artifactID = artifactID;

    /// <summary>The hero that it was applied to, and the ability of that hero. They alone are set back.</summary>
    internal HeroUnit? Hero { get; set; }

    internal Ability? Ability { get; set; }
}
