namespace Corvane;

/// <summary>
/// Builds the ground of its room when the room comes into the run, each time another one, and shows the room where it begins and where its enemies stand.
/// </summary>
sealed class RoomScenery(RoomPlan plan, Surroundings around) : Component
{
    const float SeaWidth = 520, SeaBeyondLand = 200, PatchRadius = 8;

    /// <summary>A wide room has no more than these, or a run would pay for its size.</summary>
    const int MostProps = 30;

    /// <summary>How much room a find in the middle of a fight needs.</summary>
    const float SurpriseRadius = 4.5f, CrateRadius = 2.5f;

    /// <summary>How far a piece of one island's edge may stand into another.</summary>
    const float Overlap = 2.4f;

    readonly List<(float X, float Z, float Radius)> islands = [];
    Random dice = null!;
    float mirror;

    protected override void OnCreated()
    {
        dice = new Random(RandomHelper.GetNext());
        mirror = dice.Next(2) == 0 ? 1 : -1;
        var bays = plan.Bays.Where(_ => dice.Next(2) == 0).Select(Mirrored).ToArray();
        islands.AddRange([.. plan.Islands.Select(Mirrored), .. bays]);
        var sea = MathF.Max(SeaWidth, 2 * (islands.Max(island => new Vector2(island.X, island.Z).Length() + island.Radius) + SeaBeyondLand));
        SceneObject[] pieces =
        [
            Land.Sea(sea, around.Depth),
            .. islands.Select(Lay),
            .. Edges(), .. LayFlats(), .. Fill(KeepWaysFree(bays)), .. bays.Select(bay => Find("resources").At(new(bay.X, 0, bay.Z), 180)),
            new SceneObject("Sound", new SoundSource { Cue = around.Nature.Sound, IsLooping = true, PlaysAtOnce = true, SpatialBlend = 0, Volume = 0.2f }),
            new SceneObject("Air", around.Nature.Air(), new Weather { Centre = Place.Position, Reach = sea / 2 }),
        ];
        Object.With(pieces);
        Furnish(Get<Room>()!);
    }

    SceneObject Lay((float X, float Z, float Radius) island)
    {
        var land = Land.Island(island.Radius, around.Nature.Soil, SidesOf(island.Radius)).At(new(island.X, 0, island.Z));
        land.Add(EnvironmentTypeHelper.ForLand());
        return land;
    }

    static SceneObject Find(string finds) => new("Find", new RiftObjectSpawnPosition { data = App.Definitions.Find<RiftObjectSpawnData>(finds)! });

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
            kit.Arrival.Build().At(new(plan.Start.X * mirror, 0, plan.Start.Z)), .. Surprise(strewing),
            .. strewing.PlaceAsBuilt(Some(2), kit.Engine), .. strewing.PlaceAsBuilt(Some(3), kit.Beacon), .. strewing.PlaceAsBuilt(Some(5), kit.Barricade),
            .. strewing.Place(Some(9), nature.Rocks), .. strewing.Place(Some(7), nature.Plants),
            .. strewing.PlaceAsBuilt(Math.Min(Some(9), MostProps), around.Props), .. strewing.Place(Some(26), nature.Grass),
        ];
    }

    /// <summary>
    /// Where one only fights, there may be something else besides. Before the pillar stands help for those who come to it with little health.
    /// </summary>
    IEnumerable<SceneObject> Surprise(Strewing strewing)
    {
        if (Get<Room>() is { roomType: RoomType.MINI_BOSS } && strewing.TryTake(CrateRadius, out var aid))
            yield return PropTemplates.ItemCrate.Build().At(aid, 24);
        if (Get<Room>() is { roomType: RoomType.REGULAR } && strewing.TryTake(SurpriseRadius, out var place)) yield return Find("surprises").At(place, 180);
    }

    void Furnish(Room room)
    {
        var start = new SceneObject("Start").At(new(plan.Start.X * mirror, 0, plan.Start.Z));
        Object.With(start);
        (room.startPosition, room.effectData) = (start.Place, App.Definitions.Find<EffectsData>(around.Light));
        var run = RiftManager.Instance;
        var gentle = run.current_floor?.floorData.gentleRooms.ElementAtOrDefault(run.currentOperationStatistics.RoomsCompleted);
        var enemies = gentle ?? around.GetEnemies(run.currentRiftLevel);
        foreach (var (x, z) in gentle is null ? plan.Lairs : plan.FarApart)
        {
            var spawner = new RiftUnitSpawnPosition { data = enemies, spawnRadius = 7 };
            Object.With(new SceneObject("Lair", spawner).At(new(x * mirror, 0, z)));
            room.spawners.Add(spawner);
        }
    }

    IEnumerable<SceneObject> Edges() =>
        islands.SelectMany(island => around.Kit.Fence(new(island.X, 0, island.Z), island.Radius, Flatness(island.Radius), HighPiece, LeadsOn));

    /// <summary>Where islands overlap there is no border, and no piece of one reaches far into the next.</summary>
    bool LeadsOn(Vector3 at, Vector3 along) => IsOnLand(at, -0.4f) || IsOnLand(at + along, Overlap) || IsOnLand(at - along, Overlap);

    Template HighPiece() => dice.Next(8) switch { 0 or 1 => around.Kit.Bulwark, 2 => around.Kit.Vent, _ => around.Kit.Wall };

    /// <summary>Whether a point lies in an island, farther than so much from its border.</summary>
    bool IsOnLand(Vector3 point, float depth)
    {
        foreach (var (x, z, radius) in islands)
            if (Vector2.Distance(new(x, z), new(point.X, point.Z)) < radius * Flatness(radius) - depth) return true;
        return false;
    }

    /// <summary>The islands without a border of a width.</summary>
    (float X, float Z, float Radius)[] Inner(float border) =>
        [.. islands.Select(island => island with { Radius = island.Radius * Flatness(island.Radius) - border })];

    /// <summary>Large islands have more sides, so that none of their corners reaches far beyond their border.</summary>
    static int SidesOf(float radius) => radius < 150 ? 14 : 34;

    /// <summary>At this part of the radius the sides are nearest to the middle.</summary>
    static float Flatness(float radius) => MathF.Cos(MathF.PI / SidesOf(radius));

    int Some(int usual) => (int)MathF.Round(usual * plan.Density * (0.7f + 0.6f * dice.NextSingle()));

    (float X, float Z, float Radius) Mirrored((float X, float Z, float Radius) island) => island with { X = island.X * mirror };
}
