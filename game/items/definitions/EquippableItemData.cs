/// <summary>The base of definitions that the hero can wear: a part of its figure, or a model of its own that it carries.</summary>
public abstract class EquippableItemData : ItemData
{
    public abstract EquippableSlotType type { get; }
}
