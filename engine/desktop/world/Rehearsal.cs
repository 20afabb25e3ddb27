namespace Corvane.Engine.Desktop;

/// <summary>
/// One of everything that can be drawn. Drivers make a shader ready when it is first drawn with, which takes long enough to be felt in a fight; so all of them
/// are drawn once, under the first picture.
/// </summary>
static class Rehearsal
{
    const float Distance = 30, Size = 0.1f;

    public static DrawList Fill(View view, ReadOnlySpan<SurfacePattern> patterns)
    {
        var list = new DrawList { ShownThrough = Color.White };
        var place = view.Position + view.Forward * Distance;
        var world = Matrix4x4.CreateScale(Size) * Matrix4x4.CreateTranslation(place);
        foreach (var pattern in patterns)
            list.Add(Meshes.Box(default), world, new Surface(Color.White) { Pattern = pattern });
        list.Add(Meshes.Box(default), world, new Surface(Color.White.WithAlpha(0.5f)));
        list.Add(Meshes.Box(default), world, new Surface(Color.White) { OutlineWidth = Size }, isShownThrough: true);
        ReadOnlySpan<RibbonPoint> line = [new(place, Size, Color.White), new(place + view.Right, Size, Color.White)];
        list.AddArea(line, 0);
        foreach (var isLight in (ReadOnlySpan<bool>)[false, true])
        {
            list.AddRibbon(line, isLight);
            list.Add(new Sprite(place, new Vector2(Size), Color.White, SpriteShape.Soft) { IsLight = isLight });
        }
        return list;
    }
}
