/// <summary>A backdrop behind a wide list. It scrolls along at a speed of its own, and takes on the colour of the region that one has come to.</summary>
public sealed class ParalaxBackground : Component
{
    const float ColorTime = 0.5f;

    /// <summary>The width of one image.</summary>
    public float xLength;

    public required Element content;
    public float speedMultiplier = 1;
    public Color area1Color, area2Color, area3Color;

    /// <summary>How far one has scrolled where each region ends.</summary>
    public float area1Length, area2Length, area3Length;

    public List<ImageBox> imageList = [];

    Color? shown;

    /// <summary>Sets the images side by side.</summary>
    public void UpdateImages()
    {
        for (var i = 0; i < Object.Children.Length; i++) Object.Children[i].Get<Element>()!.Position = new Vector2(xLength * i, 0);
    }

    public void SetImageList()
    {
        imageList.Clear();
        foreach (var child in Object.Children)
            if (child.Get<ImageBox>() is { } image) imageList.Add(image);
    }

    protected override void OnFrame()
    {
        var backdrop = Get<Element>()!;
        backdrop.Position = backdrop.Position with { X = content.Position.X * speedMultiplier };
        if (GetColor(-content.Position.X) is not { } color || color == shown) return;
        shown = color;
        foreach (var image in imageList) image.ColorTo(color, ColorTime);
    }

    /// <summary>Beyond the last region nothing changes.</summary>
    Color? GetColor(float scroll) =>
        scroll < area1Length ? area1Color :
        scroll < area2Length ? area2Color :
        scroll < area3Length ? area3Color : null;
}
