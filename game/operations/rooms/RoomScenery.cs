namespace Corvane;

/// <summary>Builds the ground of its room when the room comes into the run, each time another one, and shows the room where it begins and where its enemies stand.</summary>
sealed class RoomScenery(RoomPlan plan, Surroundings around) : Component
{
    const float SeaWidth = 520, PatchRadius = 8;

    /// <summary>The sides of an island; where they are nearest to its middle they lie at this part of its radius.</summary>
    const int Sides = 14;

    /// <summary>How far a piece of one island's edge may stand into another.</summary>
    const float Overlap = 2.4f;

    static readonly float sideDistance = MathF.Cos(MathF.PI / Sides);

    readonly List<(float X, float Z, float Radius)> islands = [];
    Random dice = null!;
    float mirror;

    protected override void OnCreated()
    {
        dice = new Random(RandomHelper.GetNext());
        mirror = dice.Next(2) == 0 ? 1 : -1;
        var bays = plan.Bays.Where(_ => dice.Next(2) == 0).Select(Mirrored).ToArray();
        islands.AddRange([.. plan.Islands.Select(Mirrored), .. bays]);
        SceneObject[] pieces =
        [
            Land.Sea(SeaWidth, around.Depth), .. islands.Select(island => Land.Island(island.Radius, around.Nature.Soil, Sides).At(new(island.X, 0, island.Z))),
            .. Edges(), .. LayFlats(), .. Fill(KeepWaysFree(bays)), .. bays.Select(bay => Find().At(new(bay.X, 0, bay.Z), 180)),
            new SceneObject("Sound", new SoundSource { Cue = around.Nature.Sound, IsLooping = true, PlaysAtOnce = true, SpatialBlend = 0, Volume = 0.2f }),
            new SceneObject("Air", around.Nature.Air(), new Weather { Centre = Place.Position, Reach = SeaWidth / 2 }),
        ];
        Object.With(pieces);
        Furnish(Get<Room>()!);
    }

    static SceneObject Find() => new("Find", new RiftObjectSpawnPosition { data = App.Definitions.Find<RiftObjectSpawnData>("resources")! });

    Strewing KeepWaysFree((float X, float Z, float Radius)[] bays)
    {
        var strewing = new Strewing(dice.Next(), islands);
        strewing.KeepFree(plan.Start.X * mirror, plan.Start.Z, 8);
        foreach (var (x, z) in plan.Lairs) strewing.KeepFree(x * mirror, z, 4);
        foreach (var (x, z, radius) in plan.Clearings) strewing.KeepFree(x * mirror, z, radius);
        foreach (var (x, z, _) in bays) strewing.KeepFree(x, z, 5);
        return strewing;
    }

    /// <summary>Other ground, which lies in nobody's way but must not hang over the edge.</summary>
    IEnumerable<SceneObject> LayFlats()
    {
        var (decks, patches) = (new Strewing(dice.Next(), Inner(RoomKit.DeckRadius)), new Strewing(dice.Next(), Inner(PatchRadius)));
        foreach (var deck in decks.PlaceAsBuilt(Some(3), around.Kit.Deck))
        {
            decks.KeepFree(deck.Place.LocalPosition.X, deck.Place.LocalPosition.Z, 2 * RoomKit.DeckRadius);
            yield return deck;
        }
        foreach (var patch in patches.Place(Some(7), around.Nature.Patches)) yield return patch;
    }

    /// <summary>Large pieces find their place first.</summary>
    IEnumerable<SceneObject> Fill(Strewing strewing)
    {
        var (kit, nature) = (around.Kit, around.Nature);
        return
        [
            kit.Arrival.Build().At(new(plan.Start.X * mirror, 0, plan.Start.Z)),
            .. strewing.PlaceAsBuilt(Some(2), kit.Engine), .. strewing.PlaceAsBuilt(Some(3), kit.Beacon), .. strewing.PlaceAsBuilt(Some(5), kit.Barricade),
            .. strewing.Place(Some(9), nature.Rocks), .. strewing.Place(Some(7), nature.Plants), .. strewing.PlaceAsBuilt(Some(9), around.Props), .. strewing.Place(Some(26), nature.Grass),
        ];
    }

    void Furnish(Room room)
    {
        var start = new SceneObject("Start").At(new(plan.Start.X * mirror, 0, plan.Start.Z));
        Object.With(start);
        (room.startPosition, room.effectData) = (start.Place, App.Definitions.Find<EffectsData>(around.Light));
        var enemies = around.GetEnemies(RiftManager.Instance.currentRiftLevel);
        foreach (var (x, z) in plan.Lairs)
        {
            var spawner = new RiftUnitSpawnPosition { data = enemies, spawnRadius = 7 };
            Object.With(new SceneObject("Lair", spawner).At(new(x * mirror, 0, z)));
            room.spawners.Add(spawner);
        }
    }

    IEnumerable<SceneObject> Edges() => islands.SelectMany(island => around.Kit.Fence(new(island.X, 0, island.Z), island.Radius, sideDistance, HighPiece, LeadsOn));

    /// <summary>Where islands overlap there is no border, and no piece of one reaches far into the next.</summary>
    bool LeadsOn(Vector3 at, Vector3 along) => IsOnLand(at, -0.4f) || IsOnLand(at + along, Overlap) || IsOnLand(at - along, Overlap);

    Template HighPiece() => dice.Next(8) switch { 0 or 1 => around.Kit.Bulwark, 2 => around.Kit.Vent, _ => around.Kit.Wall };

    /// <summary>Whether a point lies in an island, farther than so much from its border.</summary>
    bool IsOnLand(Vector3 point, float depth)
    {
        foreach (var (x, z, radius) in islands)
            if (Vector2.Distance(new(x, z), new(point.X, point.Z)) < radius * sideDistance - depth) return true;
        return false;
    }

    /// <summary>The islands without a border of a width.</summary>
    (float X, float Z, float Radius)[] Inner(float border) => [.. islands.Select(island => island with { Radius = island.Radius * sideDistance - border })];

    int Some(int usual) => (int)MathF.Round(usual * plan.Density * (0.7f + 0.6f * dice.NextSingle()));

    (float X, float Z, float Radius) Mirrored((float X, float Z, float Radius) island) => island with { X = island.X * mirror };
}
