/// <summary>An ability that picks enemies: those under its marker light up one after the other, each a little higher in tone, as many as it may take.</summary>
public abstract class TargetSelectAbility : TargetAbility
{
    const float RoomForOne = 1.2f;

    public int ray_layer_mask = UnitManager.EnemyMask;
    public SoundData? targetSFX = App.Definitions.Find<SoundData>("ability_target");

    /// <summary>Who lies under the marker. They stay here after the release, for the cast.</summary>
    protected readonly Collider?[] inRangeEnemies = new Collider?[12];

    readonly Collider?[] previousInRangeEnemies = new Collider?[12];
    float ownRadius;

    protected override void OnCreated() => ownRadius = targetRadius;

    protected override void OnPressed()
    {
        // Whoever may take more also finds more under its marker.
        targetRadius = ownRadius + (Quantity - data.quantity) * RoomForOne;
        base.OnPressed();
    }

    protected override void OnHeld()
    {
        base.OnHeld();
        App.Physics.Overlap(MarkerPosition, targetRadius, inRangeEnemies, ray_layer_mask);
        foreach (var former in previousInRangeEnemies)
            if (Array.IndexOf(inRangeEnemies, former) < 0) Mark(EnemyOf(former), false);
        inRangeEnemies.CopyTo(previousInRangeEnemies, 0);
        for (var i = 0; i < Math.Min(Quantity, inRangeEnemies.Length); i++)
        {
            if (EnemyOf(inRangeEnemies[i]) is not { isTargetted: false } enemy) continue;
            Mark(enemy, true);
            targetSFX?.PlaySound(targetSFX.Pitch + i * 0.1f);
        }
    }

    protected override void OnLetGo()
    {
        base.OnLetGo();
        Array.Clear(previousInRangeEnemies);
        foreach (var enemy in inRangeEnemies) Mark(EnemyOf(enemy), false);
    }

    /// <summary>The enemy that a collider belongs to, as long as it is in play. In a duel it is the opponent.</summary>
    protected static Unit? EnemyOf(Collider? collider) => collider is { IsOn: true } ? collider.Get<Unit>() : null;
}
