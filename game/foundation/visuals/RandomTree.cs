/// <summary>Shows one of several trees, so that no two places look the same.</summary>
public sealed class RandomTree : Component
{
    public required SceneObject[] treeArray;

    protected override void OnCreated()
    {
        treeArray[0].IsActive = false;
        App.Chance.Pick(treeArray).IsActive = true;
    }
}
