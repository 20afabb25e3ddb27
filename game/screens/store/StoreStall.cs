using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>The merchant's stall from inside: what stands behind the offers.</summary>
static class StoreStall
{
    const int Planks = 24, Stripes = 22;

    static readonly Surface plank = new(Color.Hex("#3B2A63")), otherPlank = new(Color.Hex("#34265A")), board = Paint.Lined("#6B4A8F"), cloth = Paint.Lined("#F4EEFF"), stripe = Paint.Lined("#7A4DFF"), glow = Paint.Light("#FFC64A");

    static readonly Model inside = new("Stall")
    {
        Enumerable.Range(0, Planks).Select(i => Box(1.9f, 18, 0.3f, 0.05f).At((i - (Planks - 1) / 2f) * 1.94f, 8, 0).In(i % 2 == 0 ? plank : otherPlank)),
        Both(Box(9, 0.34f, 1.6f).At(17, 4.2f, 1).In(board), Box(9, 0.34f, 1.6f).At(17, 8.6f, 1).In(board)),
        Box(46, 1.4f, 3).At(0, -0.6f, 2).In(board), Box(46, 0.3f, 3.4f).At(0, 0.2f, 2).In(Paint.Lined("#8B66B4")),
        Enumerable.Range(0, Stripes).Select(i => Box(2.1f, 2.2f, 0.5f, 0.4f).At((i - (Stripes - 1) / 2f) * 2.1f, 14.6f, 4).In(i % 2 == 0 ? stripe : cloth)),
        Enumerable.Range(-2, 5).SelectMany(i => (Part[])[Cylinder(0.05f, 2.4f, sides: 6).At(i * 8.6f, 12.6f, 3).In(Paint.Frame), Sphere(0.5f, 10).At(i * 8.6f, 11.2f, 3).In(glow)]),
    };

    static readonly (Model Model, float X, float Y, float Size)[] goods =
    [
        (Treasures.CoinPouch, -20, 5.2f, 1), (Treasures.GemCasket, -16.6f, 5.2f, 0.8f), (Treasures.Energy, -13.8f, 5.2f, 0.9f), (LootBots.Bluebell, -19.6f, 8.8f, 0.9f), (Treasures.SilverKey, -16, 10, 0.8f),
        (Treasures.CoinChest, 14.4f, 5.2f, 0.8f), (LootBots.Magpie, 18, 4.4f, 0.9f), (Treasures.GoldChest, 14.6f, 9.5f, 1), (Treasures.StarCore, 18.4f, 9.7f, 0.9f),
    ];

    /// <summary>Dim, since the offers lie on it.</summary>
    public static SceneObject Build()
    {
        var picture = ModelImage.Of(new Template("Stall", Furnish), new View { FieldOfView = 30 }.Towards(new(0, 6.9f, 0), 29, 180, 2));
        return new SceneObject("stall", new ImageBox { Spot = Spot.All, IsFree = true, Image = picture, Color = new Color(0.8f, 0.8f, 0.86f) });
    }

    static SceneObject Furnish() => new SceneObject("Stall", new Figure(inside)).With(
        [.. goods.Select(good => { var thing = new SceneObject("Good", new Figure(good.Model)).At(new(good.X, good.Y, 1), good.X * 3); thing.Place.LocalScale = new(good.Size); return thing; })]);
}
