using static Corvane.Engine.Shapes;

/// <summary>
/// Puts together what every species is made of: the unit with its feet and its will, a body to be hit, and below them the model, the bars, the mark of its
/// blows and the sign of its pack.
/// </summary>
static class EnemyBody
{
    /// <summary>A unit of size 1 is so high.</summary>
    const float NormalHeight = 5;

    /// <summary>Among others a body wants the room that one sees it fill, with legs and wings.</summary>
    const float Elbows = 1.35f;

    static readonly Surface gold = Paint.Lined("#FFFFFF") with { Glow = Color.White.Times(0.25f) };

    /// <summary>The light on the edges of whoever is nothing special.</summary>
    public static readonly Color Rim = Color.Hex("#FFE9DC").WithAlpha(0.85f);

    /// <summary>Towards the player, whichever way its bearer looks.</summary>
    static readonly Vector3 crownTilt = new(30, 45, 0);

    /// <summary>A crown over the head.</summary>
    static readonly Model crown = new("Pack Sign")
    {
        Ring(0.7f, 0.34f, 0.8f, 10).In(gold),
        Enumerable.Range(0, 5).Select(i => Cone(0.24f, 0.6f, 4).At(Turn.Direction(i * 72).X * 0.58f, 0.4f, Turn.Direction(i * 72).Z * 0.58f).In(gold)),
    };

    /// <summary>The template of a species, as high and as far around as its model. Bosses have attacks that stand beside them.</summary>
    public static Template Make(string name, Template look, float height, float girth, Func<EnemyUnit> make, Func<BaseAttack[]>? attacks = null) =>
        new(name, () =>
    {
        var unit = make();
        var model = look.Build();
        model.Add(new LocomotionSimpleAgent());
        var display = UnitUI.Build(height + 1.4f, girth * 1.5f);
        model.Add(new ToggleCanvas { canvas = display.GetBelow<UnitUI>()!.Object });
        var middle = new SceneObject("Middle").At(new(0, height / 2, 0));
        var sign = new SceneObject("Pack Sign", new Figure(crown) { CastsShadow = false }, new SetRotation { desiredRotation = crownTilt }) { IsActive = false }
            .At(new(0, height + 0.9f, 0));
        unit.centralBodyTransform = middle.Place;
        unit.unitRenderer = model.Get<Figure>();
        unit.packIcon = sign.Get<Figure>();
        unit.size = height / NormalHeight;
        unit.deathFXPrefab ??= EnemyEffects.Break;
        unit.groundDeathFXPrefab ??= EnemyEffects.Ground;
        var body = new SceneObject(name,
            new CapsuleCollider { Radius = girth, Height = MathF.Max(height, girth * 2), Centre = new(0, MathF.Max(height / 2, girth), 0) },
            new Walker { Radius = girth * Elbows }, new BehaviourGraph(), unit, new EnemyGlow(unit, girth))
            { Layer = WorldLayers.Enemy }.With(middle, model, sign, new SceneObject("Mark", new Marker()) { IsActive = false }, display);
        foreach (var attack in attacks?.Invoke() ?? []) body.Add(attack);
        return body;
    });
}
