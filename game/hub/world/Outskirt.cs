namespace Corvane;

/// <summary>
/// An island of the open world, with its plants, rocks and enemies. All its measures are seen from the base: z leads away from it, x to the right.
/// </summary>
sealed class Outskirt
{
    /// <summary>How far from its middle its light and its ground begin.</summary>
    public const float Reach = 46;

    /// <summary>How near to an enemies' place the hero wakes them: just out of the picture.</summary>
    const float WakeDistance = 44;

    /// <summary>Who guards a loot box comes only for those who want it.</summary>
    const float GuardDistance = 24;

    /// <summary>How far around its middle a quest needs room.</summary>
    const float QuestWidth = 10;

    /// <summary>The way in, which stays free.</summary>
    const float WayWidth = 7;

    public required string Id { get; init; }
    public required Vector3 Centre { get; init; }
    public required int Seed { get; init; }
    public required Soil Soil { get; init; }
    public required (float X, float Z, float Radius)[] Islands { get; init; }

    /// <summary>Where enemies come when the hero does.</summary>
    public required (float X, float Z)[] Lairs { get; init; }

    /// <summary>Large pieces, each put in its place.</summary>
    public required (Template Piece, float X, float Z, float Yaw)[] Sights { get; init; }

    public required Template[] Rocks { get; init; }
    public required Template[] Plants { get; init; }
    public required Template[] Grass { get; init; }

    /// <summary>Other ground that lies here and there.</summary>
    public required Template[] Patches { get; init; }

    /// <summary>What the trails from lair to lair are made of.</summary>
    public required Template Step { get; init; }

    /// <summary>What stands in the water around it.</summary>
    public required Template[] Shore { get; init; }

    /// <summary>What can be shot at, and what it may leave behind.</summary>
    public required Template[] Props { get; init; }

    /// <summary>Materials to mine, one of each.</summary>
    public required Template[] Veins { get; init; }

    /// <summary>Where quests have something to be held, and something to be destroyed.</summary>
    public required (float X, float Z) Defence { get; init; }
    public required (float X, float Z) Structures { get; init; }

    /// <summary>Where the loot box stands.</summary>
    public required (float X, float Z, float Yaw) Treasure { get; init; }

    /// <summary>The id of those who guard it; nobody when there is none.</summary>
    public string? Guard { get; init; }

    /// <summary>Where something old sleeps among its runes.</summary>
    public (float X, float Z)[] Nuclei { get; init; } = [];

    public required Func<Particles> Air { get; init; }
    public required Cue Sound { get; init; }

    public AreaData Area => App.Definitions.Find<AreaData>(Id)!;

    /// <summary>The way that it lies in, seen from the base.</summary>
    public float Yaw => Turn.YawOf(Centre - HeroManager.HOME_TELEPORT_LOCATION);

    public Vector3 ToWorld((float X, float Z) place) => Centre + Vector3.Transform(new Vector3(place.X, 0, place.Z), Turn.Yaw(Yaw));

    public IEnumerable<SceneObject> Build()
    {
        var strewing = new Strewing(Seed, Islands);
        for (var z = -Reach; z <= 0; z += WayWidth) strewing.KeepFree(0, z, WayWidth / 2);
        foreach (var (x, z) in Lairs) strewing.KeepFree(x, z, 5);
        foreach (var (piece, x, z, _) in Sights) strewing.KeepFree(x, z, 6);
        foreach (var (x, z) in ((float, float)[])[Defence, Structures]) strewing.KeepFree(x, z, QuestWidth);
        strewing.KeepFree(Treasure.X, Treasure.Z, 6);
        foreach (var (x, z) in Nuclei) strewing.KeepFree(x, z, ArtifactQuestNucleus.Width);
        var goods = new DailyGoods(Id);

        yield return new SceneObject(Id, new Area(this)).At(Centre, Yaw).With([
            .. Islands.Select(island => Land.Island(island.Radius, Soil, 14).At(new(island.X, 0, island.Z), island.X * 3)),
            .. Sights.Select(sight => sight.Piece.Build().At(new(sight.X, 0, sight.Z), sight.Yaw)),
            .. strewing.Place(18, Patches), .. Lairs.SelectMany(lair => strewing.Trail(Step, Lairs[0], lair)), .. strewing.Trail(Step, (0, -Reach), Lairs[0]),
            .. goods.Fill([.. Veins.SelectMany(vein => strewing.PlaceAsBuilt(1, vein)), .. strewing.PlaceAsBuilt(15, Props), BuildTreasure()]),
            .. strewing.Place(22, Rocks), .. strewing.Place(24, Plants), .. strewing.Place(50, Grass),
            .. strewing.Line(12, Shore),
            .. Lairs.Select(lair => Lair($"{Id}_enemies", WakeDistance).At(new(lair.X, 0, lair.Z))),
            .. Nuclei.Select(place => ArtifactQuestNucleus.Template.Build().At(new(place.X, 0, place.Z))),
            new SceneObject("Air", Air(), new Weather { Centre = Centre, Reach = Reach + 30 }),
            WorldSounds.Over(Reach, Sound),
        ]);
    }

    /// <summary>Once the box is empty, nobody guards it any more.</summary>
    SceneObject BuildTreasure()
    {
        var box = PropTemplates.LootBox.Build().At(new(Treasure.X, 0, Treasure.Z), Treasure.Yaw);
        return Guard is null ? box : box.With(Lair(Guard, GuardDistance).At(new(0, 0, 4)));
    }

    static SceneObject Lair(string enemies, float distance) => new("Lair", new SphereCollider { Radius = distance, IsTrigger = true },
        new WorldUnitSpawnPosition { data = App.Definitions.Find<SpawnData>(enemies)!, spawnRadius = 9 }) { Layer = WorldLayers.Thresholds };
}
