/*
 * Builds the object tree of the loot portal and supplies the motion of its opening. Build wires a
 * director of three tracks to a LootPortalManager, which binds those tracks to the camera and the
 * selected bot and starts them. The track methods work out a whole pose from the time alone, so
 * the director can be rewound or moved ahead without leftovers. Two marks on the director hand
 * control back to the manager, at the burst and at the end. Swell also reads the manager's static
 * rolledItemDatas, which therefore has to be filled before the show starts.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;
using static Rarity;

/// <summary>The stage on which loot bots are opened, a hall of its own high above the world, and the cut-scene of the opening.</summary>
static class PortalScene
{
    /// <summary>
    /// LootPortalManager.SetSelectedBot binds by these names. Both bot tracks get the same object,
    /// which works because one sets only position and rotation and the other only scale.
    /// </summary>
    public const string CameraTrack = "CameraBrain", MoveTrack = "BotTrack", LookTrack = "BotTrack2";

    /// <summary>When the bot bursts, and when the first item can come out of the pool.</summary>
    public const float Burst = 2.1f, End = 3.3f;

    /// <summary>Towards which the game's camera looks everywhere.</summary>
    const float Yaw = 45;

    const float BotSize = 2.3f;
    const float HallRadius = 40;

    /// <summary>
    /// The first is a place in the world; the pedestal, like the item spots below, is relative to
    /// the portal's root.
    /// </summary>
    static readonly Vector3 at = new(120, 600, -28), pedestal = new(0, 1.5f, 9);
    /// <summary>
    /// One splash and one loot place are made for each spot, and the manager uses a single index
    /// for both.
    /// </summary>
    static readonly Vector3[] items = [new(-7, 0, -1), new(0, 0, -3), new(7, 0, -1)];

    static readonly Surface floor = new(Color.Hex("#2B3566")) { Pattern = SurfacePattern.Tiles, Accent = Color.Hex("#3C4C92"), PatternSize = 5 };
    static readonly Surface wall = new(Color.Hex("#232B5C")) { Rim = Color.Hex("#7A6BFF").WithAlpha(0.25f) };
    static readonly Surface water = new(Color.Hex("#0A2B5C")) { Glow = Color.Hex("#0B4C8C").Times(0.3f), Pattern = SurfacePattern.Water,
        Accent = Color.Hex("#2C8FD0") };

    /// <summary>
    /// Static fields are set in the order they are written, so the surfaces and the pedestal have
    /// to stay above this model. The bays run from -5 to 5, which is -85 to 85 degrees, and leave
    /// the rest of the circle open.
    /// </summary>
    static readonly Model hall = new("Hall")
    {
        Cylinder(HallRadius + 6, 1, sides: 40).At(0, -0.55f, 0).In(floor),
        Ring(12.4f, 1.1f, 0.9f, 48).At(0, 0.1f, -1).In(Paint.Frame),
        Ring(11.4f, 0.3f, 0.97f, 48).At(0, 0.62f, -1).In(Paint.CyanLight),
        Cylinder(11.3f, 0.5f, sides: 48).At(0, 0.05f, -1).In(water),
        Cylinder(4.6f, pedestal.Y, 0.86f, 0.1f, 28).At(0, pedestal.Y / 2, pedestal.Z).In(Paint.Shell),
        Ring(4.2f, 0.16f, 0.9f, 32).At(0, pedestal.Y, pedestal.Z).In(Paint.CyanLight),
        Enumerable.Range(-5, 11).SelectMany(Bay),
    };

    public static readonly Dictionary<RarityKey, Template> Orbs = new()
    {
        [RarityKey.common] = Orb(Style.Common), [RarityKey.rare] = Orb(Style.Rare), [RarityKey.epic] = Orb(Style.Epic),
        [RarityKey.legendary] = Orb(Style.Legendary), [RarityKey.mythic] = Orb(Style.Mythic),
    };

    public static SceneObject Build()
    {
        var rig = new CameraRig { Yaw = Yaw, Priority = 5, FieldOfView = 35, IgnoresTimeScale = true, Lag = 0 };
        var camera = new PortalCamera { rig = rig, focus = new SceneObject("Focus") };
        var director = new Sequence(End, new Track(CameraTrack).Follow(Tremble), new Track(MoveTrack).Follow(Struggle), new Track(LookTrack).Follow(Swell));
        // The key is the id that SetSelectedBot looks up. Two bots with the same serverID would
        // make ToDictionary throw.
        var bots = DataStore.LootBotLookup.itemDataList.ToDictionary(bot => bot.serverID, BuildBot);
        Particles[] splashes = [.. items.Select(_ => Splash())];
        SceneObject[] places = [.. items.Select(place => new SceneObject("Loot").At(place))];
        var manager = new LootPortalManager
        {
            director = director, portalCamera = camera, lootBotDictionary = bots, smallSplashPSArray = splashes, _lootSpawnPositions = places,
            DontDestroyOnLoadEnabled = false,
            skipArea = new SceneObject("Skip", new Element { Spot = Spot.All, Order = 5, TakesTouch = true }, new Button(), new KeyTouch { Key = Key.Space })
                { IsActive = false }.With(
                new SceneObject("hint",
                    new Label { Spot = Spot.Bottom, Position = new(0, -48), Size = new(600, 40), TypeSize = Style.Small, Color = Style.Text.WithAlpha(0.6f) },
                    new Wording("TapToSkip", "PressToSkip"))),
        };
        manager.skipArea.Get<Button>()!.Clicked.Bind(manager.Skip);
        // The marks come after the manager because they call it, while it needs the director to be
        // created. Skip moves the time to 1.95, short of the burst at 2.1, so the burst is still
        // played through. With three items the last splash starts about 1.1 seconds after the
        // burst, just ahead of the end at 3.3.
        director.At(0.35f, () => Play("bot_rattles")).At(Burst, () =>
        {
            Play("bot_bursts");
            manager.OnLootBotExplode();
        }).At(End, manager.OnLootBotEnd);
        // Orbs aim far below the pool and so meet the water before they are above their item's
        // spot. Hence each splash lies 85% of the way there: for the first item at X -5.95 and Z
        // 0.5. Its height of 0.4 is just over the water, whose top is at 0.05 + 0.25 = 0.3.
        return new SceneObject("Loot Portal", manager, director).At(at, Yaw).With(
            new SceneObject("Hall", new Figure(hall) { CastsShadow = false }), camera.focus, new SceneObject("Camera", rig, camera) { IsActive = false },
            manager.skipArea)
            .With([.. bots.Values.Select(bot => bot.Object), .. places,
                .. splashes.Select((splash, i) => new SceneObject("Splash", splash) { IsActive = false }
                .At(Vector3.Lerp(pedestal, items[i], 0.85f) with { Y = 0.4f }))]);
    }

    /// <summary>
    /// A sound without a definition is passed over in silence, as is a missing SoundManager.
    /// </summary>
    public static void Play(string sound)
    {
        if (App.Definitions.Find<SoundData>(sound) is { } data) SoundManager.Instance.OrNone()?.PlaySound(data);
    }

    /// <summary>A piece of the wall, with a light beside it.</summary>
    static IEnumerable<Part> Bay(int index)
    {
        var yaw = index * 17f;
        // At radius 40 a step of 17 degrees spans about 11.8, so walls 11.6 wide nearly meet, and
        // the light half a step on stands at the seam. A larger radius needs wider walls.
        var (way, beside) = (Turn.Direction(yaw) * HallRadius, Turn.Direction(yaw + 8.5f) * (HallRadius - 0.6f));
        yield return Box(11.6f, 44, 2, 0.5f).At(way.X, 21, way.Z).Turned(0, yaw, 0).In(wall);
        yield return Box(0.5f, 30, 0.5f, 0.1f).At(beside.X, 16, beside.Z).Turned(0, yaw + 8.5f, 0).In(index % 2 == 0 ? Paint.CyanLight : Paint.VioletLight);
    }

    /// <summary>
    /// Three nested objects keep the scales apart: the director's tracks move the outer one, "Size"
    /// holds the fixed BotSize, and HopIn squashes the body.
    /// </summary>
    static LootBotOpener BuildBot(LootBotData bot)
    {
        var figure = new Figure(bot.model!);
        // The sound at 0.42 and the length of 1.1 match the phases in HopIn and have to change
        // with them.
        var fall = new Sequence(1.1f, new Track("Body").Follow(HopIn)).At(0.42f, () => Play("bot_lands"));
        var opener = new LootBotOpener { director = fall, r = figure, rarityData = bot.rarityData };
        var body = new SceneObject("Body", figure);
        _ = new SceneObject(bot.displayName, opener, fall) { IsActive = false }.At(pedestal, 180).With(new SceneObject("Size").With(body));
        // The body has a parent only once the line above has put it into the tree.
        body.Parent!.Place.LocalScale = new(BotSize);
        return opener;
    }

    /// <summary>From above, with one more hop, flat where it lands.</summary>
    static void HopIn(SceneObject bot, float time)
    {
        // The four phases are a fall, a squash, a hop and a smaller squash. The fall speeds up
        // with the square of time: halfway, at 0.21, the bot is still at 6.75 of 9. Each squash is
        // half a sine wave that ends at 0, so the bot comes to rest in its natural shape at 1.1.
        var (height, flat) = time switch
        {
            < 0.42f => (9 * (1 - time * time / (0.42f * 0.42f)), -0.1f),
            < 0.52f => (0, 0.3f * MathF.Sin((time - 0.42f) * 10 * MathF.PI)),
            < 0.82f => (1.1f * MathF.Sin((time - 0.52f) / 0.3f * MathF.PI), -0.08f),
            _ => (0, 0.14f * MathF.Sin((time - 0.82f) / 0.28f * MathF.PI)),
        };
        bot.Place.LocalPosition = new(0, height, 0);
        // Height lost goes partly into width: a flatness of 0.3 gives 0.7 high and 1.18 wide, and
        // a negative one stretches the bot.
        bot.Place.LocalScale = new(1 + flat * 0.6f, 1 - flat, 1 + flat * 0.6f);
    }

    /// <summary>How hard it holds on, from 0 to 1 at the burst.</summary>
    static float Strain(float time) => time < Burst ? Math.Clamp((time - 0.3f) / (Burst - 0.3f), 0, 1) : 0;

    /// <summary>It hops and rocks ever faster.</summary>
    static void Struggle(SceneObject bot, float time)
    {
        // The beat grows with the square of time, so its pace rises steadily. The strain is 0
        // until 0.3, 0.5 at 1.2, and 0 again from the burst on, which sets the bot straight back
        // on its pedestal.
        var (strain, beat) = (Strain(time), time * time * 6.5f);
        bot.Place.LocalPosition = pedestal + new Vector3(0, MathF.Abs(MathF.Sin(beat)) * strain * 1.3f, 0);
        bot.Place.LocalRotation = Turn.Euler(0, 180 + 10 * strain * MathF.Sin(beat * 1.5f), 13 * strain * MathF.Sin(beat));
    }

    /// <summary>It swells and glows in the colour of the best that it holds, and its lid flies open.</summary>
    static void Swell(SceneObject bot, float time)
    {
        var strain = Strain(time);
        var since = time - Burst;
        // It grows towards 1.22, draws in by 0.3 during the last 0.12 seconds to about 0.92, then
        // springs to 1.4 at the burst and swings back to 1.
        var size = since < 0 ? 1 + 0.22f * strain * strain - 0.3f * Math.Clamp((since + 0.12f) / 0.12f, 0, 1) : 1 + 0.4f * MathF.Exp(-since * 7)
            * MathF.Cos(since * 22);
        bot.Place.LocalScale = new(size);
        var figure = bot.Get<LootBotOpener>()!.r;
        // MaxBy gives null for an empty list, and the glow is then white.
        var best = LootPortalManager.rolledItemDatas.MaxBy(item => item.rarityData.rarity)?.rarityData.color ?? Color.White;
        figure.Flash = best.WithAlpha(0.65f * strain * strain);
        // Before the burst the lid rattles by up to 14 degrees; afterwards it opens to 112 within
        // a quarter of a second, overshooting a little. At time 0 it is shut, so a rewind closes
        // it.
        figure.Pose.Turn("Lid", since < 0 ? -14 * strain * MathF.Abs(MathF.Sin(time * 21)) : -112 * Ease.OutBack.At(Math.Clamp(since / 0.25f, 0, 1)), 0, 0);
        figure.Settle();
    }

    static void Tremble(SceneObject camera, float time)
    {
        // The shake builds up to 0.12, jumps to 0.8 at the burst and is gone 0.4 seconds later, so
        // none is left when the loot appears.
        var rig = camera.Get<CameraRig>()!;
        (rig.ShakeAmplitude, rig.ShakeFrequency) = (time < Burst ? 0.12f * Strain(time) : 0.8f * MathF.Max(0, 1 - (time - Burst) * 2.5f), 5);
    }

    /// <summary>What flies out of a bot besides the loot.</summary>
    public static readonly Template Confetti = new("Confetti", () => new SceneObject("Confetti", new Particles(
    [
        new Emitter { Burst = 1, Life = 0.45f, Size = 22, Sizes = [0.3f, 1], Colors = [Color.White.WithAlpha(0.8f), Color.White.WithAlpha(0)], IsLight = true },
        new Emitter { Burst = 1, Life = 0.5f, Size = 20, Sizes = [0.1f, 0.8f, 1], Shape = SpriteShape.Ring,
            Colors = [Color.White.Times(1.3f), Color.White.WithAlpha(0)] },
        .. new[] { Style.Accent, Style.Epic, Style.Legendary, Style.Mythic }.Select(color => new Emitter
        {
            Burst = 16, Life = (1, 1.9f), Angle = 65, Speed = (12, 30), Drag = 1.4f, Gravity = 20, Size = (0.4f, 0.9f), Sizes = [1, 1, 0.8f, 0],
            Shape = SpriteShape.Square, Turned = (0, 90), Spin = (-400, 400), Colors = [color.Times(1.2f)],
        }),
    ]).AndEnd()));

    /// <summary>
    /// The emitters keep going at their rates; the manager destroys the orb when its jump is over.
    /// New glows come every 0.083 seconds and last 0.16, so they overlap into a steady light.
    /// </summary>
    static Template Orb(Color color) => new("Orb", () => new SceneObject("Orb",
        new Particles(
            new Emitter { Burst = 1, Rate = 12, Life = 0.16f, Size = 4.2f, Colors = [color.WithAlpha(0.7f), color.WithAlpha(0)], IsLocal = true,
                IsLight = true },
            new Emitter { Rate = 60, Life = (0.3f, 0.6f), From = EmitFrom.Ball, Radius = 0.5f, Size = (0.5f, 1.3f), Sizes = [1, 0], Shape = SpriteShape.Star,
                Turned = (0, 90), Colors = [Color.White.Times(1.3f), color.Times(1.4f)] }),
        new Trail { Seconds = 0.4f, Width = 1.5f, Color = color.Times(1.3f) },
        new Figure(new Model("Orb") { Sphere(0.75f, 14).In(new Surface(color) { Glow = color.Times(1.2f), Outline = Color.Clear }) })));

    /// <summary>
    /// The colours are white because the manager tints each splash with its item's rarity colour.
    /// The longest particle lives 0.9 seconds, well within the 2 seconds the manager waits before
    /// it switches the splashes off.
    /// </summary>
    static Particles Splash() => new(
        new Emitter { Burst = 2, Life = 0.7f, Size = 8, Sizes = [0.2f, 0.7f, 1], Shape = SpriteShape.Ring, IsFlat = true,
            Colors = [Color.White, Color.White.WithAlpha(0)] },
        new Emitter { Burst = 26, Life = (0.5f, 0.9f), From = EmitFrom.Disc, Radius = 0.8f, Angle = 28, Speed = (10, 21), Gravity = 42, Size = (0.5f, 1.2f),
            Sizes = [1, 0.7f, 0], Shape = SpriteShape.Disc, Colors = [Color.White.Times(1.3f), Color.White] },
        new Emitter { Burst = 1, Life = 0.6f, Size = 3, Sizes = [0.3f, 1, 0], Height = 12, Colors = [Color.White.WithAlpha(0.7f), Color.White.WithAlpha(0)],
            IsLocal = true, IsLight = true });
}
