/*
 * Loads the world once and pictures it from a list of places around the home base and three
 * further centres. Look moves the player to the place, lets the world run for a second, then draws
 * it and prints how much there was to draw. Where Next says no, Look is not called, so the player
 * stays where the last picture left them.
 */
using System.Diagnostics;
using System.Reflection;
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>The open world from where a player stands, and from higher up.</summary>
sealed class WorldViews : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        WorldLayers.Define();
        App.Load(Assembly.Load("Corvane"));
        App.Scenes.Load("World");
        App.RunFor(1);

        var home = HeroManager.HOME_TELEPORT_LOCATION;
        if (Next("base from above")) yield return Look(home, 0, 0, 130, 40);
        if (Next("base")) yield return Look(home, 0, 0);
        foreach (var (x, z) in new[] { (0f, 28f), (-27f, 8f), (27f, 8f), (-78f, -12f), (82f, -12f), (0f, -33f), (45f, 45f) })
            if (Next("base")) yield return Look(home, x, z);
        if (Next("base")) yield return Look(home, -31, 12, 34, 40);
        if (Next("base")) yield return Look(home, 0, 37, 44, 36);
        if (Next("base")) yield return Look(home, 82, -8, 46, 40);
        if (Next("base")) yield return Look(home, -52, 52);
        if (Next("base")) yield return Look(home, 52, -52);
        foreach (var (name, centre) in new (string, Vector3)[] { ("north", new(120, 0, 108)), ("east", new(256, 0, -28)), ("south", new(120, 0, -164)) })
        {
            if (Next(name)) yield return Look(centre, 0, 0, 150, 45);
            if (Next(name)) yield return Look(centre, 0, 0);
            if (Next(name)) yield return Look(centre, 20, 24);
            if (Next(name)) yield return Look(centre, -16, -8, 44, 38);
        }
    }

    static Picture Look(Vector3 middle, float x, float z, float distance = 62, float pitch = 48)
    {
        // The offset is turned by 45, the same angle that the view gets below, so x and z follow
        // the view and not the axes of the world. An offset of z = 28 moves the point about 19.8
        // along each world axis.
        var at = middle + Vector3.Transform(new Vector3(x, 0, z), Turn.Yaw(45));
        App.Ground.TryNearest(at, out var free);
        PhotonManager.localPlayer!.Place.Position = free;
        var watch = Stopwatch.StartNew();
        // The first 0.2 s after the move are timed apart, as the loading time that is printed.
        // With the 0.8 s below the world gets one second in all.
        App.RunFor(0.2f);
        var load = watch.ElapsedMilliseconds;
        App.RunFor(0.8f);
        var view = new View { ScreenSize = new Vector2(1280, 720), Far = 600 }.Towards(at, distance, 45, pitch);
        var list = new DrawList();
        App.Visuals.Gather(list, view);
        var air = App.Atmosphere;
        // Fog is set for the usual distance of 62 and moves with the camera: at 130 it starts 68
        // later and ends 136 later, at 62 it stays as it is. The old values are put back after
        // drawing, or the shifts would add up from picture to picture.
        var (start, end) = (air.FogStart, air.FogEnd);
        (air.FogStart, air.FogEnd) = (start + distance - 62, end + 2 * (distance - 62));
        var picture = new Picture(1280, 720);
        watch.Restart();
        picture.Draw(list, view, air);
        (air.FogStart, air.FogEnd) = (start, end);
        // A mesh counts once for each time it is placed, and three corners make a triangle. The
        // division by 1000 drops the rest, so 1999 triangles print as 1k.
        Console.WriteLine($"{x,5} {z,5}: {list.Meshes.Sum(m => m.Value.Count)} parts, {list.Meshes.Count(m => m.Value.Count > 0)} meshes, {list.Meshes.Sum(m => m.Value.Count * m.Key.Corners.Length / 3) / 1000}k triangles, loaded in {load} ms");
        return picture;
    }
}
