namespace Corvane;

/// <summary>
/// The open world as it always stands: the sea, the ground of the base, the bridges, and the volumes that bring the areas along when the hero comes near.
/// </summary>
static class OpenWorld
{
    const float SeaWidth = 1400;

    /// <summary>How far an area is seen from.</summary>
    public const float Sight = 54;

    const float BridgeWidth = 9, RestWidth = 9;

    /// <summary>For development: the world alone, with a hero and without a login.</summary>
    public static readonly SceneTemplate Scene = new("World", 91,
        () => [.. TrainingGround.Managers(), .. Build(), new SceneObject("Start", new TrainingStart()).At(HeroManager.HOME_TELEPORT_LOCATION)]);

    public static IEnumerable<SceneObject> Build()
    {
        var home = HeroManager.HOME_TELEPORT_LOCATION;
        var site = App.Definitions.Find<AreaData>("landing_site")!;
        var lights = Outskirts.All.Select(outskirt => (outskirt.Centre, outskirt.Area.effectData));
        yield return new SceneObject("Areas", new AreaManager(), new WorldLight { Base = site.effectData, Outskirts = [.. lights] }).At(home);
        yield return Land.Sea(SeaWidth).At(home);
        yield return Hub.BuildGround();
        yield return _SCRIPTS.Controllers.QuestObjectManager.Build();
        yield return new SceneObject("Home", new BoxCollider { Size = new(228, 40, 120), IsTrigger = true }, new BaseEnterExit())
            { Layer = WorldLayers.Thresholds }.At(home, Hub.Yaw);
        yield return Threshold(site, home, Hub.Radius + 1.5f * Sight);
        foreach (var outskirt in Outskirts.All)
        {
            yield return Threshold(outskirt.Area, outskirt.Centre, Outskirt.Reach + Sight);
            foreach (var piece in Crossing(home, outskirt)) yield return piece;
        }
    }

    static SceneObject Threshold(AreaData area, Vector3 centre, float radius) =>
        new SceneObject(area.displayName, new SphereCollider { Radius = radius, IsTrigger = true }, new LoadingTrigger { areaData = area })
            { Layer = WorldLayers.Thresholds }.At(centre);

    /// <summary>Over the water to an outskirt, with a small island half-way on which its ground begins.</summary>
    static IEnumerable<SceneObject> Crossing(Vector3 home, Outskirt outskirt)
    {
        var way = Vector3.Normalize(outskirt.Centre - home);
        var yaw = Turn.YawOf(way);
        var (start, shore) = (home + way * (Hub.Radius - 3), outskirt.Centre - way * (Outskirt.Reach - 8));
        var rest = (start + shore) / 2;
        var seam = rest - way * (RestWidth * 0.95f - 0.2f);
        yield return Land.Bridge(start, seam, BridgeWidth, Soil.Deck);
        yield return Street.Sill.Build().At(seam, yaw);
        yield return Land.Bridge(rest, shore, BridgeWidth, outskirt.Soil);
        yield return Land.Island(RestWidth, outskirt.Soil, 10).At(rest, yaw);
        foreach (var aside in (float[])[-1, 1])
        {
            var side = Turn.Direction(yaw + 90) * aside;
            yield return Street.Lamp.Build().At(rest + side * 6.6f, yaw + 90);
            for (var along = 8f; along < Vector3.Distance(start, shore); along += 7)
                if (MathF.Abs(along - Vector3.Distance(start, rest)) > 6)
                    yield return Street.Bollard.Build().At(start + way * along + side * (BridgeWidth / 2 - 0.6f), yaw);
        }
    }
}
