/// <summary>What a won area leaves for sure: one find, as if a common enemy had dropped it.</summary>
static class AreaReward
{
    const float Delay = 0.5f, Throw = 10, ThrowTime = 0.9f;

    /// <summary>Gives the find at once, or nothing when the tables hold none.</summary>
    public static SceneObject? Drop(Place point) => LootManager.Instance.OrNone()?.RollForDrop(point.Position, EnemyRarity.Basic, ignoreDropPercentage: true);

    /// <summary>Throws it out after a moment.</summary>
    public static void DropLater(Component host, Place point) => host.PerformActionAfterDelay(() =>
    {
        var push = Vector3Helper.GetRandomForce(Throw);
        var landing = NavMeshHelper.GetPositionOnNavMesh(point.Position + push.WithY(0), 0, returnInitialPositionOnFail: true, insideUnitSphere: false);
        Drop(point)?.Place.JumpTo(landing, push.Y, 1, ThrowTime);
    }, Delay);
}
