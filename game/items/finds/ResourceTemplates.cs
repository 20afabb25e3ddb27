/*
 * Builds the templates of four mineable veins, which differ only in name, material, crystal model
 * and colour. For each, Vein makes one template of the standing rock with its collider, obstacle
 * and CraftingResource, and another of debris and sparks that serves as its destroyedFX. The rock
 * and splinter models are shared by all four. ResourceSpawnArea uses these as its defaults and
 * draws among them by weight.
 */
using static Corvane.Engine.Shapes;

/// <summary>Veins of the four materials that grow in the world.</summary>
static class ResourceTemplates
{
    const float Size = 2.1f;

    static readonly Model rock = new("Rock")
    {
        Rock(1, 1.7f, 1, 1.6f).At(0, 0.4f, 0).In(Paint.Stone), Rock(2, 0.9f, 0.7f, 1).At(1.3f, 0.26f, 0.5f).In(Paint.PaleStone),
        Rock(3, 0.8f, 0.6f, 0.7f).At(-1.2f, 0.22f, 0.7f).In(Paint.PaleStone),
    };

    /// <summary>
    /// Nine stones on a unit circle, 2.4 radians apart, which is close to the golden angle and so
    /// spreads them without overlapping turns. The heights repeat as -0.4, 0 and 0.4.
    /// </summary>
    static readonly Model splinters = new("Splinters")
    {
        Enumerable.Range(0, 9).Select(i => Rock(i + 1, 0.5f, 0.4f, 0.5f).At(MathF.Sin(i * 2.4f), i % 3 * 0.4f - 0.4f, MathF.Cos(i * 2.4f))
            .In(i % 2 == 0 ? Paint.Stone : Paint.PaleStone)),
    };

    public static readonly Template Metal = Vein("Metal Vein", "metal", Treasures.Metal, Color.Hex("#E8F0FF"));
    public static readonly Template Sapphite = Vein("Sapphite Vein", "sapphite", Treasures.Sapphite, Color.Hex("#3FA9FF"));
    public static readonly Template Amythite = Vein("Amythite Vein", "amythite", Treasures.Amythite, Color.Hex("#B46BFF"));
    public static readonly Template Volcanite = Vein("Volcanite Vein", "volcanite", Treasures.Volcanite, Color.Hex("#FF7A26"));

    static Template Vein(string name, string material, Model crystal, Color color)
    {
        // Made once per material, outside the function below, so that all veins of a material
        // share it.
        var broken = new Template($"{name} Broken", () =>
        {
            var pieces = new SceneObject("Crystals", new Debris(crystal));
            pieces.Place.LocalScale = new Vector3(Size * 0.6f);
            return new SceneObject(name, new Debris(splinters)).With(pieces, new SceneObject("Effect", Effects.ImpactSparks(color, 1.6f)));
        });
        return new Template(name, () =>
        {
            var crystals = new SceneObject("Crystals", new Figure(crystal)).At(new(0, 1.9f, 0));
            crystals.Place.LocalScale = new Vector3(Size);
            var (model, middle) = (new SceneObject("Model", new Figure(rock)).With(crystals), new SceneObject("Middle").At(new(0, 1.6f, 0)));
            // Held back until OnHitEffects plays it, so a vein throws no chips when it appears.
            var chips = new Particles(new Emitter
            {
                Burst = 9, Life = (0.3f, 0.55f), Middle = new(0, 2, 0), From = EmitFrom.Ball, Radius = 0.8f, IsOutward = true, Speed = (9, 20), Gravity = 45,
                Size = (0.3f, 0.6f), Sizes = [1, 0.9f, 0],
                Shape = SpriteShape.Star, Turned = (0, 90), Spin = (-400, 400), Colors = [Color.White.Times(1.3f), color.Times(1.2f)],
            }) { PlaysAtOnce = false };
            // Each hit counts as 1, so 5 health stands for five hits as long as it is not scaled
            // by level. The yield is drawn between 1 and 4 and its fraction cut off: 2.8 gives 2,
            // and no vein comes out empty.
            var vein = new CraftingResource
            {
                resourceData = App.Definitions.Find<CraftingObject>(material)!, baseAmountRange = new(1, 4), scaleHealthForPlayerLevel = false,
                unscaledRawHealthValue = 5,
                modelObjectRef = model, centralBodyTransform = middle.Place, damageTakenFX = chips, destroyedFX = broken,
                damageTakenSFX = App.Definitions.Find<SoundData>("stone_hit"), destroyedSFX = App.Definitions.Find<SoundData>("stone_broken"),
            };
            return new SceneObject(name, new CapsuleCollider { Radius = 1.7f, Height = 4.4f, Centre = new(0, 2.2f, 0) }, Obstacle.Round(1.7f), vein, chips)
                .With(model, middle);
        });
    }
}
