/// <summary>A place in a room where materials grow: one for certain, and more by chance. The backend says how often, and which.</summary>
public sealed class ResourceSpawnArea : RiftObject
{
    /// <summary>Templates of a <see cref="CraftingResource"/>, and how often each comes.</summary>
    public Dictionary<Template, int> possibleObjects = [];

    public List<Place> spawnTransforms = [];

    /// <summary>In percent, for each place after the first.</summary>
    public float chanceOfObject = 50;

    public Template metalResource = ResourceTemplates.Metal, sapphiteResource = ResourceTemplates.Sapphite;
    public Template amythiteResource = ResourceTemplates.Amythite, volcaniteResource = ResourceTemplates.Volcanite;

    public void TrySpawnItemTransform()
    {
        for (var i = 0; i < spawnTransforms.Count; i++)
        {
            if (i > 0 && RandomHelper.GetInRange(0, 100) > chanceOfObject) continue;
            var (point, template) = (spawnTransforms[i], WeightedRandomizer.From(possibleObjects).TakeOne());
            template.Create(point.Position, point.Rotation, point.Object);
        }
    }

    protected override void OnStart()
    {
        var odds = PlayfabManager.ResourcePercentages;
        chanceOfObject = odds.resourceDrop;
        possibleObjects[metalResource] = odds.metalDrop;
        possibleObjects[sapphiteResource] = odds.sapphiteDrop;
        possibleObjects[amythiteResource] = odds.amythiteDrop;
        possibleObjects[volcaniteResource] = odds.volcaniteDrop;
        TrySpawnItemTransform();
    }
}
