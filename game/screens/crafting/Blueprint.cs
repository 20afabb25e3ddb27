/*
 * Turns a thing into a blueprint picture, and supplies the squared sheet on which such pictures
 * lie. Of and PictureOf both go through ModelImage.Of when the thing has a model, one with the
 * drawn surface and one with its own materials, so CraftingEffectScreen can lay one over the
 * other. A thing without a model gives its icon in both cases, and so must have one.
 */
namespace Corvane;

/// <summary>Things as they are drawn before anybody has made them: light lines on blue.</summary>
static class Blueprint
{
    public static readonly Color Paper = Color.Hex("#14408C"), LowerPaper = Color.Hex("#0E2C66"), Line = Color.Hex("#BFEFFF");

    static readonly Surface drawn = new(Color.Hex("#1B4FA3")) { Outline = Line, OutlineWidth = 0.045f, Rim = Line.WithAlpha(0.9f) };

    /// <summary>Lies exactly where the thing itself would in a picture of the same size.</summary>
    public static Image Of(VisualizableObject thing) =>
        thing.modelPrefab is not { } solid ? thing.icon! : ModelImage.Of(new Template($"Blueprint of {thing.Id}", () =>
    {
        // Only the materials of the built model are swapped, so its shape stays that of the thing.
        var model = solid.Build();
        ItemData.ChangeRendererMaterials(model, drawn);
        return model;
    }));

    public static Image PictureOf(VisualizableObject thing) => thing.modelPrefab is { } solid ? ModelImage.Of(solid) : thing.icon!;

    /// <summary>A sheet with its squares.</summary>
    public static SceneObject Sheet(Element room, params ReadOnlySpan<SceneObject> content) => new SceneObject("sheet", room).With(
        new SceneObject("paper",
            new Panel { Spot = Spot.All, Color = Paper, LowerColor = LowerPaper, Corner = 12, Border = Line.WithAlpha(0.5f), BorderWidth = 3,
            Shadow = Color.Black.WithAlpha(0.5f), ShadowSize = 34, ShadowDrop = 12, TakesTouch = false }),
        new SceneObject("squares", new Squares { Spot = Spot.All, Size = new(-40) })).With(content);

    sealed class Squares : Element
    {
        const float Side = 44;
        const int Thick = 4;

        /// <summary>
        /// Lines run from 0 for as long as they start within the area: a width of 440 gives eleven,
        /// at 0, 44 and so on up to 440.
        /// </summary>
        protected override void Paint(Painter painter, Rect area)
        {
            for (var x = 0; x * Side <= area.Width; x++) painter.Box(new Rect(x * Side, 0, Width(x), area.Height), 0, Shade(x));
            for (var y = 0; y * Side <= area.Height; y++) painter.Box(new Rect(0, y * Side, area.Width, Width(y)), 0, Shade(y));
        }

        /// <summary>
        /// Every fourth line, beginning with number 0, is wider, and Shade makes the same ones
        /// stronger.
        /// </summary>
        static float Width(int number) => number % Thick == 0 ? 2 : 1.5f;
        static Color Shade(int number) => Line.WithAlpha(number % Thick == 0 ? 0.22f : 0.09f);
    }
}
