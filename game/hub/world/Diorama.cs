namespace Corvane;

/// <summary>Pieces of the outskirts as models, for pictures of places that one is not in.</summary>
static class Diorama
{
    const int LandscapeSeed = 5;

    /// <summary>Land goes deep; in a picture that room belongs to who stands on it.</summary>
    const float Flatness = 0.34f;

    /// <summary>Looks over the land towards the horizon, as somebody would who has just arrived.</summary>
    static readonly View outlook = new View { FieldOfView = 34, Far = 400 }.Towards(new(0, 7, 0), 58, 0, 13);

    /// <summary>Somebody on a bit of the ground that it comes from.</summary>
    public static ModelImage Of(Template who, Outskirt place, float yaw = 155) =>
        ModelImage.Of(new Template("Diorama", () => Build(who.Build(), place, yaw)), yaw, pitch: 12);

    /// <summary>The land by itself, wide enough for a whole screen.</summary>
    public static ModelImage Landscape(Outskirt place) => ModelImage.Of(new Template("Landscape", () =>
    {
        const float Width = 62;
        var strewing = new Strewing(LandscapeSeed, [(0, 0, Width)]);
        strewing.KeepFree(0, -34, 26);
        return new SceneObject("Landscape").With([
            Land.Island(Width, place.Soil, 14), .. strewing.Place(7, place.Patches), .. strewing.Place(22, place.Rocks), .. strewing.Place(26, place.Plants),
            .. strewing.Place(50, place.Grass),
        ]);
    }), outlook);

    /// <summary>Only the ground, as small as a room looks on a map.</summary>
    public static ModelImage Islet(Outskirt place) => ModelImage.Of(new Template("Islet", () => Land.Island(9, place.Soil, 8)), yaw: 180, pitch: 52);

    static SceneObject Build(SceneObject figure, Outskirt place, float yaw)
    {
        var (least, most) = ModelImage.Measure(figure);
        var radius = Math.Clamp((most.X - least.X + most.Z - least.Z) * 0.3f, 5, 9);
        // What stands there stands behind the figure, and no higher than it.
        var size = MathF.Min(1, (most.Y - least.Y) / 12);
        var ground = Land.Island(radius, place.Soil, 10);
        ground.Place.LocalScale = new(1, Flatness, 1);
        return new SceneObject("Diorama").With(figure, ground,
            Put(place.Plants[0], -40, 0.86f, size), Put(place.Rocks[0], 36, 0.8f, size * 0.8f), Put(place.Rocks[^1], -96, 0.84f, size * 0.5f),
            Put(place.Grass[0], 100, 0.8f, 1.4f), Put(place.Grass[0], 160, 0.84f, 1.4f));

        SceneObject Put(Template piece, float aside, float distance, float scale)
        {
            var put = piece.Build().At(Turn.Direction(yaw + aside) * radius * distance);
            put.Place.LocalScale = new(scale);
            return put;
        }
    }
}
