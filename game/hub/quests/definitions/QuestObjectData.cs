/// <summary>The base of what stands in the world for a quest: its name, and what is made there.</summary>
public abstract class QuestObjectData : Definition
{
    [Wording] public string itemName = "";
    public Template template = null!;

    /// <summary>Who comes for it; nobody for what just lies there.</summary>
    public SpawnData? enemies;

    public string GetItemName() => CVLocalization.GetTranslation(itemName);

    protected T Spawn<T>(Place place) where T : Component
    {
        var thing = template.Create(place.Object);
        if (enemies is not null) thing.Get<ContinuousSpawner>()!.continuousSpawnData = enemies;
        return thing.Get<T>()!;
    }
}
