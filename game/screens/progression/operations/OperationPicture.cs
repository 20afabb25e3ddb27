/*
 * Draws an operation's icon before two discs of light, on a ground tinted with the operation's
 * colour and with a shade along the lower edge. Build sets up the layers once inside the frame
 * that the caller gives; Show only recolours them and swaps the icon, so it can be called again
 * for another operation.
 */
using Corvane.UI;

namespace Corvane;

/// <summary>Shows what awaits the player in an operation, in the light of its world.</summary>
sealed class OperationPicture : Component
{
    static readonly Icon disc = new Icon().Disc(12, 12, 12);

    readonly Panel ground = new() { Spot = Spot.All, Color = Style.Ground, Corner = Style.WideCorner, TakesTouch = false };
    readonly ImageBox light = new() { Size = new(520), Image = disc, Color = Color.Clear };
    readonly ImageBox halo = new() { Size = new(380), Image = disc, Color = Color.Clear };
    readonly ImageBox picture = new() { Spot = Spot.All, Size = new(-28, -170), Position = new(0, -40) };

    public SceneObject Build(Element frame)
    {
        // The light is 520 wide, more than the 460 of the frame that RiftDetailScreen passes, and
        // would spill over the edges without clipping.
        ground.ClipsChildren = true;
        return new SceneObject("picture", frame, this).With(new SceneObject("ground", ground).With(
            new SceneObject("light", light), new SceneObject("halo", halo), new SceneObject("who", picture),
            new SceneObject("shade",
                new Panel { Spot = Spot.BottomEdge, Size = new(0, 240), Color = Style.Ground.WithAlpha(0), LowerColor = Style.Ground.WithAlpha(0.92f),
                TakesTouch = false })));
    }

    /// <summary>Of an operation that is still closed one sees no more than a shape.</summary>
    public void Show(FloorData operation, bool isOpen = true)
    {
        (ground.Color, ground.LowerColor) = (Color.Lerp(Style.Ground, operation.color, 0.62f), Color.Lerp(Style.Ground, operation.color, 0.2f));
        // Both discs get the same faint colour, so the middle looks brighter only because the
        // smaller halo overlaps the light.
        light.Color = halo.Color = Color.Lerp(operation.color, Color.White, 0.35f).WithAlpha(0.16f);
        (picture.Image, picture.Color) = (operation.icon, isOpen ? Color.White : Style.Ground);
    }
}
