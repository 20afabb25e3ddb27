/// <summary>The base of what stands in the world for a quest: its name, and what is made there.</summary>
public abstract class QuestObjectData : Definition
{
    [Wording] public string itemName = "";
    public Template template = null!;

    public string GetItemName() => CVLocalization.GetTranslation(itemName);

    protected T Spawn<T>(Place place) where T : Component => template.Create(place.Object).Get<T>()!;
}
