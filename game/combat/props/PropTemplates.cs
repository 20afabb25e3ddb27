/// <summary>Everything that stands about to be shot: boxes, barrels, plants, and the trap that waits for feet.</summary>
static class PropTemplates
{
    /// <summary>How far a wave over the ground lies below the middle of what burst.</summary>
    const float Ground = -0.84f;

    /// <summary>
    /// Static fields initialise from top to bottom. The broken templates below are handed to Prop
    /// as values, so each must stand above the prop that uses it; moved underneath, it would still
    /// be null when Prop captures it.
    /// </summary>
    static readonly Color orange = Color.Hex("#FF8A2B"), red = Color.Hex("#FF5A3C"), ice = Color.Hex("#9FEBFF"), dust = Color.Hex("#E4E9F6");

    /// <summary>
    /// The pieces are passed as a value, but the effect is a function that runs when the template
    /// is built, so a build gets particles of its own.
    /// </summary>
    static readonly Template crateBroken = Broken("Crate Broken", PropLooks.CratePieces, () => Splinters(Color.Hex("#19C9C0"), 1));
    static readonly Template itemCrateBroken = Broken("Item Crate Broken", PropLooks.ItemCratePieces, () => Splinters(Color.Hex("#7CFF6B"), 1));
    /// <summary>
    /// The second argument of Splinters scales the flash and the dust, not the number of particles:
    /// at 1.4 the flash is 8 * 1.4 = 11.2 wide, while still 9 puffs and 14 sparks fly.
    /// </summary>
    static readonly Template bonusCrateBroken = Broken("Bonus Crate Broken", PropLooks.BonusCratePieces, () => Splinters(Color.Hex("#FFC64A"), 1.4f));
    static readonly Template experienceCrateBroken =
        Broken("Experience Crate Broken", PropLooks.ExperienceCratePieces, () => Splinters(Color.Hex("#5CF2B8"), 1.3f));
    static readonly Template dailyCrateBroken = Broken("Daily Crate Broken", PropLooks.DailyCratePieces, () => Splinters(Color.Hex("#FFC64A"), 1.4f));
    /// <summary>
    /// Made without Broken, since the chest itself stays in place and must not throw debris.
    /// MakeLootBox uses it as the loot box's destroyedFX.
    /// </summary>
    static readonly Template chestOpened = new("Chest Opened", () => new SceneObject("Chest Opened", Splinters(Color.Hex("#FFC64A"), 1.2f).AndEnd()));

    /// <summary>As wide as the blast reaches.</summary>
    static readonly Template barrelBlast = Broken("Barrel Blast", PropLooks.BarrelPieces, () => Blast(11, 20, orange), fling: 2);

    /// <summary>
    /// A reach of 10 draws a ring 20 across. The fling of 1.6 gives the debris speeds of 8 to 20.8
    /// and a lift of 16 to 32.
    /// </summary>
    static readonly Template plantBlast = Broken("Plant Blast", PropLooks.ExplodePlantPieces, () => Blast(7, 10, red), fling: 1.6f);
    /// <summary>
    /// Wave instead of Blast: the ring comes with a light and flying pieces, but without the fire
    /// of Effects.Explosion. Smoke or stars tell fire from frost.
    /// </summary>
    static readonly Template firePlantBlast = Broken("Fire Plant Blast", PropLooks.FirePlantPieces, () => Wave(20, orange, SpriteShape.Smoke), fling: 1.4f);
    static readonly Template freezePlantBlast = Broken("Freeze Plant Blast", PropLooks.FreezePlantPieces, () => Wave(20, ice, SpriteShape.Star), fling: 1.4f);

    public static readonly Template Crate = Prop("Crate", PropLooks.Crate, 2.6f, () => new Crate { coins = 20, healthMultiplier = 0.5f }, "crate", crateBroken);

    /// <summary>
    /// The item is looked up inside the lambda, so App.Definitions is needed when a crate is built,
    /// not when this class initialises.
    /// </summary>
    public static readonly Template ItemCrate = Prop("Item Crate", PropLooks.ItemCrate, 2.6f,
        () => new ItemCrate { itemData = Consumable("med_cell"), coins = 10, healthMultiplier = 0.5f }, "crate", itemCrateBroken);

    public static readonly Template BonusCrate = Prop("Bonus Crate", PropLooks.BonusCrate, 3.4f, () => new BonusCrate
    {
        itemData = Pickups.bonusCrate, coins = 100, healthMultiplier = 1, rotationMultiplierVector = new(1, 0, 1), punchRotationMultiplier = 14,
        punchRotationTime = 0.4f, punchRotationVibrato = 6,
    }, "crate", bonusCrateBroken);

    public static readonly Template ExperienceCrate =
        Prop("Experience Crate", PropLooks.ExperienceCrate, 3.1f, () => new ExperienceCrate { healthMultiplier = 1 }, "crate", experienceCrateBroken);

    public static readonly Template DailyRewardCrate =
        Prop("Daily Reward Crate", PropLooks.DailyCrate, 3.2f, () => new DailyRewardCrate { healthMultiplier = 0.8f }, "crate", dailyCrateBroken);

    /// <summary>
    /// The lid overshoots to -124 degrees at 0.22 seconds, swings back to -98 and settles at -108.
    /// No transition leads back to "Closed", so it stays open. Chest and the loot box share this
    /// graph, and WorldLootBox fires the trigger by the same name, "Open"; rename both together.
    /// </summary>
    static readonly ClipGraph lid = new(new ClipLayer("Body").State("Closed")
        .State("Open", new Clip(0.6f).Turn("Lid", (0, 0, 0, 0), (0.22f, -124, 0, 0), (0.36f, -98, 0, 0), (0.6f, -108, 0, 0)))
        .Go("Closed", "Open", on: "Open", blend: 0));

    /// <summary>A chest that opens by the trigger "Open", for whoever decides when.</summary>
    public static readonly Template Chest = new("Chest", () => new SceneObject("Chest", new Figure(PropLooks.Chest), new Animator(lid)));

    /// <summary>
    /// Does not go through Prop, because Prop sets destroyOnZeroHealth and this box has to remain
    /// after it is emptied.
    /// </summary>
    public static readonly Template LootBox = new("Loot Box", MakeLootBox);

    /// <summary>
    /// OneHit also decides the look: Build sees useCustomDamagePerHit and leaves out the health
    /// bar.
    /// </summary>
    public static readonly Template Barrel = Prop("Barrel", PropLooks.Barrel, 2.2f, () => new ExplosiveBarrel { coins = 5 }.OneHit(), "barrel", barrelBlast);
    public static readonly Template ExplodePlant = Prop("Bursting Plant", PropLooks.ExplodePlant, 2, () => new ExplosiveExplodePlant().OneHit(), "plant",
        plantBlast);
    public static readonly Template FirePlant = Prop("Fire Plant", PropLooks.FirePlant, 2, () => new ExplosiveFirePlant().OneHit(), "fire_plant",
        firePlantBlast);
    public static readonly Template FreezePlant = Prop("Freeze Plant", PropLooks.FreezePlant, 2, () => new ExplosiveFreezePlant().OneHit(), "freeze_plant",
        freezePlantBlast);

    /// <summary>
    /// The trigger sphere has a radius of 2, while TriggerTrap burns within 5, so one who steps on
    /// the plate can set alight others who stand beside it.
    /// </summary>
    public static readonly Template Trap = new("Trigger Trap", () =>
    {
        // Inactive until TriggerTrap switches it on at a contact; Recharge switches it off again
        // after the cooldown. Fire, smoke and sound sit on one object so that they come and go
        // together.
        var flames = new SceneObject("Flames", Flames(), new SoundSource { Cue = ZoneCues.Fire, SpatialBlend = 1, Volume = 0.7f, PlaysAtOnce = true })
            { IsActive = false };
        // The same flames object is both the trap's ps and a child of the trap: the field lets the
        // trap switch it, the child puts it in the scene.
        return new SceneObject("Trigger Trap", new SphereCollider { Radius = 2, Centre = new(0, 0.6f, 0), IsTrigger = true }, new TriggerTrap { ps = flames })
            { Layer = WorldLayers.Zones }.With(new SceneObject("Model", new Figure(PropLooks.Trap)), flames);
    });

    /// <summary>
    /// Looked up anew at each read. The definition "standard" has to exist, as callers read its
    /// members without a check.
    /// </summary>
    static PickupSpawnData Pickups => App.Definitions.Find<PickupSpawnData>("standard")!;

    static ConsumableItemData Consumable(string id) => App.Definitions.Find<ConsumableItemData>(id)!;

    /// <summary>
    /// Unlike the two lookups above, this one may come back empty, and Build then assigns null as
    /// the sound.
    /// </summary>
    static SoundData? Sound(string id) => App.Definitions.Find<SoundData>(id);

    /// <summary>Whatever goes off does so at the first touch, also that of a blast without a hit of its own.</summary>
    static T OneHit<T>(this T prop) where T : DamageableObject
    {
        (prop.scaleHealthForPlayerLevel, prop.useCustomDamagePerHit) = (false, true);
        // Hands back the same object in its own type, so the call can be chained onto a
        // constructor. It must run before Build, which reads the flag.
        return prop;
    }

    /// <summary>A thing of a width, with the sounds "name_hit" and "name_broken".</summary>
    public static Template Prop(string name, Model look, float width, Func<DamageableObject> make, string sound, Template broken) => new(name, () =>
    {
        // Each build calls make again, so no two props share a component or its health.
        var prop = make();
        prop.destroyedFX = broken;
        prop.destroyOnZeroHealth = true;
        return Build(name, prop, new Figure(look), width, sound);
    });

    /// <summary>
    /// Shared by Prop and MakeLootBox. The caller sets what is special to the prop, and Build fills
    /// in the model, the middle, the hit effect and the sounds, overwriting whatever these held
    /// before.
    /// </summary>
    static SceneObject Build(string name, DamageableObject prop, Figure figure, float width, string sound)
    {
        var model = new SceneObject("Model", figure);
        // Half the width serves as half the height: a crate 2.6 wide has its middle at 1.3, the
        // same height at which Chips bursts.
        var middle = new SceneObject("Middle").At(new(0, width / 2, 0));
        (prop.modelObjectRef, prop.centralBodyTransform, prop.damageTakenFX) = (model, middle.Place, Chips(width));
        (prop.damageTakenSFX, prop.destroyedSFX) = (Sound($"{sound}_hit"), Sound($"{sound}_broken"));
        // The collider is 4 high whatever the width, and its centre at 2 puts its foot on the
        // ground. The obstacle covers the same square, so keep both on one width.
        var built = new SceneObject(name, new BoxCollider { Size = new(width, 4, width), Centre = new(0, 2, 0) }, Obstacle.Rectangle(width, width), prop,
            prop.damageTakenFX).With(model, middle);
        // Props that go off at one hit have no health worth showing. For the others the bar is 1.6
        // wider than the prop: 4.2 for a crate of 2.6.
        return prop.useCustomDamagePerHit ? built : built.With(DamageableUI.Build(width + 1.6f));
    }

    /// <summary>It stays where it is, open.</summary>
    static SceneObject MakeLootBox()
    {
        // Both are held in locals because each is needed twice: in a field of the box, and in the
        // scene below.
        var (animator, glow) = (new Animator(lid), new SceneObject("Glow", Effects.LootGlow(Color.Hex("#FFC64A"))));
        // The chest is 3 wide, so its side lies 1.5 from the middle and the loot appears 1.9
        // beyond that.
        var before = new SceneObject("Before").At(new(0, 0, 3.4f));
        // Sets disableColliderOnZeroHealth and leaves destroyOnZeroHealth alone, in contrast to
        // Prop.
        var box = new WorldLootBox
        {
            anim = animator, ps = glow, itemData = Pickups.lootBox,
            currencyData = [.. ((string[])["SD", "EN"]).Select(code => App.Definitions.Find<VirtualCurrencyData>(code)!)],
            coins = 100, healthMultiplier = 1, destroyedFX = chestOpened, disableColliderOnZeroHealth = true, itemSpawnTransform = before.Place,
        };
        var built = Build("Loot Box", box, new Figure(PropLooks.Chest), 3, "chest");
        // Only possible after Build, which sets modelObjectRef. The animator has to join the
        // figure's object, whose lid it turns.
        box.modelObjectRef!.Add(animator);
        return built.With(glow, before);
    }

    /// <summary>Something that guns aim at as they do at enemies. What stands in the hero's way is a body of its own, which no shot meets.</summary>
    public static SceneObject BuildTarget(Template thing, float width)
    {
        var target = thing.Build();
        target.Layer = WorldLayers.Enemy;
        // Reaches from the ground up to 8, twice as high as the collider that Build makes.
        return target.With(new SceneObject("Body", new BoxCollider { Size = new(width, 8, width), Centre = new(0, 4, 0) })
            { Layer = WorldLayers.QuestObjects });
    }

    /// <summary>
    /// The fling scales only the speed and lift of the debris. At 1 these are 5 to 13 and 10 to 20;
    /// the effect has its own measures.
    /// </summary>
    public static Template Broken(string name, Model pieces, Func<Particles> effect, float fling = 1) => new(name, () =>
        new SceneObject(name, new Debris(pieces) { Speed = (5 * fling, 13 * fling), Lift = (10 * fling, 20 * fling) })
            .With(new SceneObject("Effect", effect())));

    /// <summary>What a shot knocks off.</summary>
    static Particles Chips(float width) => new(
        new Emitter { Burst = 1, Life = 0.1f, Middle = new(0, width / 2, 0), Size = width * 1.7f, Sizes = [0.6f, 1, 0.5f], Shape = SpriteShape.Star,
            Turned = (0, 90), Colors = [Color.White.Times(1.3f)], IsLocal = true },
        new Emitter { Burst = 6, Life = (0.3f, 0.5f), Middle = new(0, width / 2, 0), From = EmitFrom.Ball, Radius = width / 2, IsOutward = true,
            Speed = (8, 16), Gravity = 45, Size = (0.25f, 0.5f), Sizes = [1, 0.9f, 0], Shape = SpriteShape.Square, Turned = (0, 90), Spin = (-500, 500),
            Colors = [Color.White, dust] })
    { PlaysAtOnce = false };

    /// <summary>A flash, dust that rolls out over the ground, and sparks in the colour of what was inside.</summary>
    static Particles Splinters(Color color, float size) => new(
        new Emitter { Burst = 1, Life = 0.14f, Size = 8 * size, Sizes = [0.5f, 1, 0.3f], Shape = SpriteShape.Star, Turned = (0, 90),
            Colors = [Color.White.Times(1.4f), color.Times(1.2f)] },
        new Emitter { Burst = 9, Life = (0.5f, 0.9f), From = EmitFrom.Disc, Radius = size, Middle = new(0, -size, 0), IsOutward = true,
            Speed = (5 * size, 12 * size), Drag = 5, Gravity = -3, Size = (1.6f * size, 2.8f * size), Sizes = [0.3f, 0.9f, 1, 0], Shape = SpriteShape.Smoke,
            Turned = (0, 360), Spin = (-70, 70), Colors = [dust.WithAlpha(0.9f), dust.WithAlpha(0.6f)] },
        new Emitter { Burst = 14, Life = (0.3f, 0.6f), Angle = 100, Speed = (14 * size, 34 * size), Drag = 3, Gravity = 40, Size = (0.3f, 0.55f),
            Sizes = [1, 0], Streak = 0.07f, Colors = [Color.White.Times(1.4f), color.Times(1.4f)] });

    /// <summary>Fire in the middle, and a ring that runs out as far as it hurts.</summary>
    static Particles Blast(float fire, float reach, Color color) => new([.. Effects.Explosion(fire, color).Emitters, .. Ring(reach, color)]);

    /// <summary>
    /// Everything but the pieces' size and lifetime grows with the reach: at 20 the light is 18
    /// wide and the pieces start within 4 of the middle at speeds of 20 to 52.
    /// </summary>
    static Particles Wave(float reach, Color color, SpriteShape piece) => new([
        .. Ring(reach, color),
        new Emitter { Burst = 1, Life = 0.35f, Size = reach * 0.9f, Sizes = [0.3f, 0.9f, 1], Colors = [color.WithAlpha(0.6f), color.WithAlpha(0)],
            IsLight = true },
        new Emitter { Burst = 34, Life = (0.6f, 1.1f), From = EmitFrom.Disc, Radius = reach * 0.2f, Middle = new(0, -0.6f, 0), IsOutward = true,
            Speed = (reach, reach * 2.6f), Drag = 3, Gravity = -5, Size = (1.8f, 4), Sizes = [0.4f, 1, 0.7f, 0], Shape = piece, Turned = (0, 90),
            Spin = (-120, 120), Colors = [Color.White.Times(1.3f), color.Times(1.25f), color.Times(0.8f)] },
    ]);

    /// <summary>
    /// Size is a diameter, hence twice the reach: for 20 the ring grows from 6 to 40 across. The
    /// disc lies 0.02 lower so that the two flat sheets do not share a plane.
    /// </summary>
    static Emitter[] Ring(float reach, Color color) =>
    [
        new Emitter { Burst = 1, Life = 0.45f, Middle = new(0, Ground, 0), Size = reach * 2, Sizes = [0.15f, 0.7f, 0.92f, 1], Shape = SpriteShape.Ring,
            IsFlat = true, Colors = [Color.White.Times(1.3f), color.Times(1.2f), color.WithAlpha(0)] },
        new Emitter { Burst = 1, Life = 0.4f, Middle = new(0, Ground - 0.02f, 0), Size = reach * 2, Sizes = [0.15f, 0.7f, 0.92f, 1], Shape = SpriteShape.Disc,
            IsFlat = true, Colors = [color.WithAlpha(0.4f), color.WithAlpha(0)] },
    ];

    /// <summary>They shoot up at once, and smoke is left until the trap is ready again.</summary>
    static Particles Flames() => new(
        new Emitter { Burst = 14, Rate = 60, Length = 0.5f, Life = (0.3f, 0.6f), From = EmitFrom.Disc, Radius = 1.7f, Speed = (12, 24), Drag = 2,
            Size = (1.4f, 2.8f), Sizes = [0.5f, 1, 0.7f, 0], Shape = SpriteShape.Disc,
            Colors = [Color.Hex("#FFF3C4").Times(1.2f), orange.Times(1.2f), Color.Hex("#E0401F")] },
        new Emitter { Burst = 1, Life = 0.4f, Middle = new(0, 0.4f, 0), Size = 10, Sizes = [0.2f, 0.8f, 1], Shape = SpriteShape.Ring, IsFlat = true,
            Colors = [Color.White.Times(1.3f), orange.Times(1.2f), orange.WithAlpha(0)] },
        new Emitter { Rate = 4, Delay = 0.5f, Life = (1, 1.6f), From = EmitFrom.Disc, Radius = 1.4f, Speed = (2, 4), Size = (0.8f, 1.8f),
            Sizes = [0.3f, 1, 1.2f], Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-30, 30),
            Colors = [Color.Hex("#5A6078").WithAlpha(0), Color.Hex("#5A6078").WithAlpha(0.55f), Color.Hex("#5A6078").WithAlpha(0)] });
}
