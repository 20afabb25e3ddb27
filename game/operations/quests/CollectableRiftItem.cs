/*
 * Makes the cog that the search quest scatters, with its glow and spin. Use marks it as collected
 * and tells its listeners before it destroys the object, so the quest can count it.
 */
using static Corvane.Engine.Shapes;

/// <summary>A lost part that somebody misses. It is worth nothing to anybody else.</summary>
public sealed class CollectableRiftItem : CollectableSpawn
{
    /// <summary>
    /// The ring is tipped to stand in the XY plane, where the teeth are placed. Their angle is in
    /// radians for the position but in degrees for the turn: i = 2 sits at (0, 1.25), turned by 90.
    /// </summary>
    static readonly Model cog = new Model("Cog")
        { Ring(1.1f, 0.5f, 0.6f, 12).Turned(90, 0, 0).In(Paint.Yellow),
        Enumerable.Range(0, 8).Select(i => Box(0.44f, 0.5f, 0.5f, 0.1f).At(1.25f * MathF.Cos(i * MathF.PI / 4), 1.25f * MathF.Sin(i * MathF.PI / 4), 0)
        .Turned(0, 0, i * 45).In(Paint.Yellow)), Sphere(0.5f, 10).In(Paint.OrangeLight) }.Merge();

    public static readonly Template Template = MakeTemplate("Lost Part", () => new CollectableRiftItem());

    public override void Use()
    {
        Collected = true;
        E_ItemPickedUp.Raise();
        PlaySound(SoundManager.INVENTORY_SOUND_NAME.PICKUP);
        Object.Destroy();
    }

    protected override void OnCreated()
    {
        var model = new SceneObject("Model", new Figure(cog)).At(new(0, 2, 0));
        Object.With(model, new SceneObject("Glow", Effects.LootGlow(AreaLooks.Done)));
        model.Place.SpinAsLoot();
    }
}
