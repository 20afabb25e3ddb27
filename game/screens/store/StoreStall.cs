/*
 * Builds the backdrop of the store as a 3D scene that is rendered into a picture. The static
 * models are put together once; Build wraps them in a template, has ModelImage draw it through a
 * View, and gives the same View to StallCamera.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>The merchant's stall from inside: what stands behind the offers.</summary>
static class StoreStall
{
    /// <summary>
    /// Counts of the boxes that are laid in a row by index, in alternating surfaces.
    /// </summary>
    const int Planks = 24, Stripes = 22;

    /// <summary>Where the merchant stands.</summary>
    const float Left = 10.6f;

    static readonly Surface plank = new(Color.Hex("#3B2A63")), otherPlank = new(Color.Hex("#34265A")), board = Paint.Lined("#6B4A8F"),
        cloth = Paint.Lined("#F4EEFF"), stripe = Paint.Lined("#7A4DFF"), glow = Paint.Light("#FFC64A");

    /// <summary>
    /// Each row is centred on zero by taking half of the last index away: the 24 planks run from
    /// -22.31 to 22.31 in steps of 1.94, which leaves a gap of 0.04 between planks 1.9 wide.
    /// </summary>
    static readonly Model inside = new("Stall")
    {
        Enumerable.Range(0, Planks).Select(i => Box(1.9f, 20, 0.3f, 0.05f).At((i - (Planks - 1) / 2f) * 1.94f, 8, 0).In(i % 2 == 0 ? plank : otherPlank)),
        Box(9, 0.34f, 1.8f).At(Left, 4.6f, 1).In(board), Box(9, 0.34f, 1.8f).At(Left, 8.4f, 1).In(board),
        Box(46, 3, 3).At(0, -1.5f, 2).In(board), Box(46, 0.3f, 3.4f).At(0, 0.1f, 2).In(Paint.Lined("#8B66B4")),
        Enumerable.Range(0, Stripes).Select(i => Box(2.1f, 2, 0.5f, 0.4f).At((i - (Stripes - 1) / 2f) * 2.1f, 14.5f, 3).In(i % 2 == 0 ? stripe : cloth)),
        Cylinder(0.05f, 2.6f, sides: 6).At(Left - 2.9f, 12.4f, 3).In(Paint.Frame), Cone(0.62f, 0.5f, 8).At(Left - 2.9f, 11.3f, 3).In(Paint.Brass),
        Cylinder(0.34f, 0.7f, sides: 8).At(Left - 2.9f, 10.7f, 3).In(glow), Cylinder(0.46f, 0.16f, sides: 8).At(Left - 2.9f, 10.28f, 3).In(Paint.Brass),
    };

    /// <summary>On the shelves behind the merchant; the offers cover the rest of the wall.</summary>
    static readonly (Model Model, float X, float Y, float Size)[] goods =
    [
        (Treasures.CoinPouch, -3.4f, 5.7f, 0.8f), (Treasures.SilverKey, 3.2f, 6.3f, 0.8f), (LootBots.Bluebell, -3.2f, 8.5f, 0.8f),
        (Treasures.GemCasket, 3, 9.3f, 0.8f),
    ];

    /// <summary>Dim, since the offers lie on it.</summary>
    public static SceneObject Build()
    {
        // The picture and the camera have to share this one view, or the camera would move
        // something that is not shown.
        var view = new View();
        var picture = ModelImage.Of(new Template("Stall", Furnish), view);
        return new SceneObject("stall", new ImageBox { Spot = Spot.All, IsFree = true, Image = picture, Color = new Color(0.8f, 0.8f, 0.86f) },
            new StallCamera(view));
    }

    /// <summary>
    /// The goods' X counts from the merchant's place, so the pouch at -3.4 stands at 7.2.
    /// </summary>
    static SceneObject Furnish() => new SceneObject("Stall", new Figure(inside)).With(
        [.. goods.Select(good => { var thing = new SceneObject("Good", new Figure(good.Model)).At(new(Left + good.X, good.Y, 1));
            thing.Place.LocalScale = new(good.Size); return thing; })]);
}
