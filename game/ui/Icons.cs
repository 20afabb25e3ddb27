/*
 * Builds the signs of the interface once, when the type is initialised, and keeps them in static
 * fields, so that callers share the same objects. A sign is a chain of drawing calls on a new
 * Icon: some add solid forms, the Cut calls take away from what is there, and later calls may fill
 * a hole again, so their order is part of the picture. Two signs need loops and come from private
 * methods that use only constants and locals, so the order of the fields does not matter to them.
 * Colour is left out here: the builders in Parts set it on the ImageBox that shows the sign.
 */
namespace Corvane.UI;

/// <summary>The signs on buttons and tabs, drawn in code on a square of 24 by 24. Each stands for one thing: what has no sign yet gets its own.</summary>
public static class Icons
{
    /// <summary>
    /// Line takes its width first and then pairs of x and y, so its count of numbers is odd: here 2
    /// wide, from (12, 1.5) to (12, 6). The four strokes mirror each other about the centre at 12,
    /// as 1.5 and 22.5 or 6 and 18 add up to 24.
    /// </summary>
    public static readonly Icon Fire = new Icon().Ring(12, 12, 7, 2).Disc(12, 12, 2.2f).Line(2, 12, 1.5f, 12, 6).Line(2, 12, 18, 12, 22.5f)
        .Line(2, 1.5f, 12, 6, 12).Line(2, 18, 12, 22.5f, 12);
    /// <summary>
    /// The last two numbers of Bow are a start and a sweep in degrees, not a start and an end. With
    /// y growing downwards, -60 lies at the upper right, and the sweep of 285 goes clockwise to 225
    /// at the upper left. That leaves a gap of 75 degrees at the top, and the arrowhead sits on the
    /// starting end.
    /// </summary>
    public static readonly Icon Roll = new Icon().Bow(12, 12.5f, 8, 2.6f, -60, 285).Shape(11, 0.5f, 20, 4.5f, 12.5f, 10);
    public static readonly Icon Bolt = new Icon().Shape(14, 1, 4, 13.5f, 10.5f, 13.5f, 8.5f, 23, 20, 9.5f, 13, 9.5f);
    /// <summary>
    /// The cut has its straight side on x = 12 and stays right of it, so one half is hollow with a
    /// rim while the other remains solid.
    /// </summary>
    public static readonly Icon Shield = new Icon().Shape(12, 1.5f, 21, 5, 20.5f, 13, 17, 19, 12, 22.5f, 7, 19, 3.5f, 13, 3, 5)
        .Cut(12, 5, 17.8f, 7.2f, 17.4f, 12.5f, 15, 16.6f, 12, 18.8f);
    public static readonly Icon Burst = new Icon().Shape(12, 0.5f, 14.6f, 7.2f, 21, 4, 17.2f, 10, 23.5f, 13, 16.8f, 14.6f, 18, 21.5f, 12, 17.6f, 6, 21.5f,
        7.2f, 14.6f, 0.5f, 13, 6.8f, 10, 3, 4, 9.4f, 7.2f).CutDisc(12, 12.4f, 2.6f);
    public static readonly Icon Drop = new Icon().Disc(12, 15, 7.4f).Shape(12, 1, 18.2f, 11, 5.8f, 11).CutDisc(14.6f, 16, 2.2f);
    /// <summary>
    /// The window is cut down to y = 9, just where the body begins, so a deeper cut would bite into
    /// the body. The hubs come last because they must pierce the wheels.
    /// </summary>
    public static readonly Icon Vehicle = new Icon().Box(2, 9, 20, 8, 3).Shape(6, 10, 9, 4.5f, 16, 4.5f, 19, 10)
        .Cut(8.6f, 9, 10.2f, 6.4f, 14.8f, 6.4f, 16.4f, 9)
        .Disc(7, 18, 3.4f).Disc(17, 18, 3.4f).CutDisc(7, 18, 1.3f).CutDisc(17, 18, 1.3f);
    /// <summary>
    /// The fingers are 2.6 wide and set 3.2 apart, which leaves gaps of 0.6. They reach down to
    /// between y = 13 and 16, well into the palm that starts at 9, so no seam shows.
    /// </summary>
    public static readonly Icon Hand = new Icon().Box(6, 9, 12, 12.5f, 4).Box(6, 4, 2.6f, 11, 1.3f).Box(9.2f, 2, 2.6f, 11, 1.3f)
        .Box(12.4f, 2.6f, 2.6f, 11, 1.3f)
        .Box(15.6f, 5, 2.6f, 11, 1.3f).Line(2.8f, 7, 17, 3.2f, 12.4f);
    public static readonly Icon Pause = new Icon().Box(6, 4, 4.2f, 16, 1.4f).Box(13.8f, 4, 4.2f, 16, 1.4f);
    public static readonly Icon Close = new Icon().Line(3, 5.5f, 5.5f, 18.5f, 18.5f).Line(3, 18.5f, 5.5f, 5.5f, 18.5f);
    public static readonly Icon Back = new Icon().Line(3, 14.5f, 4.5f, 7, 12, 14.5f, 19.5f);
    /// <summary>
    /// The order makes the rings: the first cut leaves a rim from 9.2 to 10.8, the smaller disc
    /// then fills the hole again up to 7.8, and the square goes through that disc. Moving the first
    /// cut to the end would wipe out the inner disc.
    /// </summary>
    public static readonly Icon Coin = new Icon().Disc(12, 12, 10.8f).CutDisc(12, 12, 9.2f).Disc(12, 12, 7.8f).Cut(9, 9, 15, 9, 15, 15, 9, 15);
    public static readonly Icon Gem = new Icon().Shape(6, 3, 18, 3, 23, 9, 12, 22.5f, 1, 9).Cut(7.4f, 5.6f, 10.4f, 5.6f, 8.8f, 8.2f, 5.2f, 8.2f);
    /// <summary>
    /// A bow from 180 with a sweep of 180 is the upper half of a circle, which makes the handle.
    /// The last box is the buckle, and it must follow the cuts because it lies in the hole of the
    /// pocket.
    /// </summary>
    public static readonly Icon Bag = new Icon().Box(4, 5.5f, 16, 17, 5).Bow(12, 5, 3, 2, 180, 180).Box(1, 12.5f, 3.4f, 8, 1.5f)
        .Box(19.6f, 12.5f, 3.4f, 8, 1.5f)
        .Cut(6.5f, 10, 17.5f, 10, 17.5f, 11.7f, 6.5f, 11.7f).Cut(7.5f, 14, 16.5f, 14, 16.5f, 20, 7.5f, 20).Box(9.2f, 15.7f, 5.6f, 2.6f, 0.6f);
    public static readonly Icon Star = new Icon().Shape(12, 1.5f, 15.2f, 8.4f, 22.7f, 9.3f, 17.2f, 14.5f, 18.6f, 22, 12, 18.3f, 5.4f, 22, 6.8f, 14.5f, 1.3f,
        9.3f, 8.8f, 8.4f);
    public static readonly Icon Skull = new Icon().Disc(12, 10, 8.5f).Box(7.5f, 13, 9, 8.5f, 2).CutDisc(8.6f, 10.5f, 2.2f).CutDisc(15.4f, 10.5f, 2.2f)
        .Cut(11.4f, 17.5f, 12.6f, 17.5f, 12.6f, 21.5f, 11.4f, 21.5f);
    public static readonly Icon Gear = MakeGear();
    public static readonly Icon Arrow = new Icon().Shape(12, 2, 21, 15, 14.6f, 13.4f, 12, 13.1f, 9.4f, 13.4f, 3, 15);
    public static readonly Icon Check = new Icon().Line(3.2f, 4.5f, 12.5f, 10, 18, 19.5f, 6.5f);
    public static readonly Icon Warning = new Icon().Shape(12, 1.5f, 23, 21.5f, 1, 21.5f).Cut(10.6f, 8, 13.4f, 8, 12.9f, 15, 11.1f, 15)
        .CutDisc(12, 17.8f, 1.5f);
    public static readonly Icon Marker = new Icon().Shape(12, 1, 23, 12, 12, 23, 1, 12);
    /// <summary>
    /// The outline is the same as that of Marker, so that one can take the place of the other
    /// without a change of size. Alter both together.
    /// </summary>
    public static readonly Icon MarkerPassed = new Icon().Shape(12, 1, 23, 12, 12, 23, 1, 12).Cut(12, 6.5f, 17.5f, 12, 12, 17.5f, 6.5f, 12);
    public static readonly Icon Plus = new Icon().Line(3.4f, 12, 4.5f, 12, 19.5f).Line(3.4f, 4.5f, 12, 19.5f, 12);
    /// <summary>
    /// The stroke is the same as the level one in Plus, which keeps the two signs in line when they
    /// stand side by side.
    /// </summary>
    public static readonly Icon Minus = new Icon().Line(3.4f, 4.5f, 12, 19.5f, 12);
    public static readonly Icon Next = new Icon().Line(3, 9.5f, 4.5f, 17, 12, 9.5f, 19.5f);
    public static readonly Icon Paw = new Icon().Disc(12, 16, 5).Disc(4.6f, 11.4f, 2.4f).Disc(9, 6.6f, 2.6f).Disc(15, 6.6f, 2.6f).Disc(19.4f, 11.4f, 2.4f);
    public static readonly Icon Hammer = new Icon().Line(3.4f, 5, 20, 14, 10.4f).Shape(9.4f, 4.4f, 14, 2.4f, 21.4f, 9, 19, 14, 15.6f, 12.6f, 12.4f, 8.6f);
    public static readonly Icon Talk = new Icon().Box(1.5f, 3, 21, 14.5f, 4.5f).Shape(5, 14, 5, 22.5f, 13, 16).CutDisc(7.4f, 10.2f, 1.5f)
        .CutDisc(12, 10.2f, 1.5f).CutDisc(16.6f, 10.2f, 1.5f);
    /// <summary>
    /// The plate is cut out before the lock is drawn into the hole, with 1.2 left free on all four
    /// sides. The gap between the lid, ending at 11.5, and the body, starting at 12.7, is 1.2 as
    /// well.
    /// </summary>
    public static readonly Icon Chest = new Icon().Box(2, 3.5f, 20, 8, 3.6f).Box(2, 12.7f, 20, 8.5f, 1.6f).Cut(9.4f, 9, 14.6f, 9, 14.6f, 16, 9.4f, 16)
        .Box(10.6f, 10.2f, 2.8f, 4.6f, 1);
    public static readonly Icon Look = new Icon().Ring(10, 10, 6.8f, 2.6f).Line(3.4f, 15.4f, 15.4f, 21, 21);
    public static readonly Icon Lock = new Icon().Box(4.5f, 10.5f, 15, 11.5f, 2.5f).Bow(12, 10, 4.6f, 2.4f, 180, 180).CutDisc(12, 16, 1.9f);

    public static readonly Icon Menu = new Icon().Line(3.2f, 4, 6, 20, 6).Line(3.2f, 4, 12, 20, 12).Line(3.2f, 4, 18, 20, 18);
    public static readonly Icon Quests = new Icon().Box(3.5f, 2, 17, 20, 3).Cut(10.5f, 6, 17.5f, 6, 17.5f, 8.4f, 10.5f, 8.4f)
        .Cut(10.5f, 10.8f, 17.5f, 10.8f, 17.5f, 13.2f, 10.5f, 13.2f).Cut(10.5f, 15.6f, 17.5f, 15.6f, 17.5f, 18, 10.5f, 18).CutDisc(7.4f, 7.2f, 1.5f)
        .CutDisc(7.4f, 12, 1.5f).CutDisc(7.4f, 16.8f, 1.5f);
    public static readonly Icon Film = new Icon().Box(1.5f, 4, 21, 16, 3).Cut(9.5f, 8, 16.5f, 12, 9.5f, 16);

    /// <summary>
    /// The boxes lie on a grid of three by three with cells of 6 and gaps of 1, so they start at 2,
    /// 9 and 16. The holes mark the first and the last cell of the diagonal.
    /// </summary>
    public static readonly Icon Map = new Icon().Box(2, 2, 6, 6, 1.6f).Box(9, 9, 6, 6, 1.6f).Box(16, 16, 6, 6, 1.6f).Box(9, 2, 6, 6, 1.6f)
        .Box(16, 9, 6, 6, 1.6f)
        .CutDisc(5, 5, 1.4f).CutDisc(19, 19, 1.4f);
    public static readonly Icon Exit = new Icon().Box(3, 2, 12, 20, 2.4f).Cut(6, 5, 12, 5, 12, 19, 6, 19).Line(2.8f, 9.5f, 12, 21, 12)
        .Line(2.8f, 17.2f, 8, 21.2f, 12, 17.2f, 16);
    public static readonly Icon Question = new Icon().Bow(12, 8.4f, 5.2f, 3, 200, 230).Line(3, 14.6f, 12.4f, 12, 14.4f, 12, 16.4f).Disc(12, 20.4f, 1.9f);
    public static readonly Icon Friends = new Icon().Disc(18.2f, 8.8f, 3.2f).Box(17.2f, 13.6f, 5.8f, 8, 2.6f).Disc(8.6f, 7.6f, 4.4f)
        .Box(1.2f, 13.4f, 14.6f, 9, 4.4f);
    public static readonly Icon Crown = new Icon().Shape(2, 6, 7.5f, 11, 12, 3, 16.5f, 11, 22, 6, 20, 17.4f, 4, 17.4f).Box(4, 18.6f, 16, 3, 1.2f);
    public static readonly Icon Blades = new Icon().Line(2.6f, 4, 3.5f, 17, 17.5f).Line(2.6f, 20, 3.5f, 7, 17.5f).Line(2.4f, 14, 19, 19, 14)
        .Line(2.4f, 10, 19, 5, 14)
        .Line(2.6f, 17, 17.5f, 20.5f, 21).Line(2.6f, 7, 17.5f, 3.5f, 21);

    public static readonly Icon Moon = MakeMoon();
    public static readonly Icon Artifact = new Icon().Ring(6, 9.6f, 3.6f, 1.9f).Ring(18, 9.6f, 3.6f, 1.9f).Box(7.6f, 1.4f, 8.8f, 2.8f, 1)
        .Box(9.4f, 3, 5.2f, 6, 0.4f).Disc(12, 12.6f, 6).Shape(8.2f, 15, 15.8f, 15, 13.2f, 20.6f, 10.8f, 20.6f).Box(7.4f, 19.8f, 9.2f, 2.8f, 1);
    public static readonly Icon Gift = new Icon().Ring(8.6f, 4, 2.9f, 1.9f).Ring(15.4f, 4, 2.9f, 1.9f).Box(1.8f, 6.6f, 20.4f, 5, 1.2f)
        .Box(3.2f, 12.8f, 17.6f, 9.6f, 1.6f).Cut(10.8f, 7.8f, 13.2f, 7.8f, 13.2f, 21.4f, 10.8f, 21.4f);
    public static readonly Icon LootBot = new Icon().Disc(12, 2.8f, 2.1f).Line(1.6f, 12, 3, 12, 7).Box(2.8f, 6, 18.4f, 16, 4.6f).CutDisc(8.2f, 12.6f, 2.3f)
        .CutDisc(15.8f, 12.6f, 2.3f).Cut(8, 17.2f, 16, 17.2f, 16, 19, 8, 19);
    public static readonly Icon Trophy = new Icon().Ring(5.4f, 6.6f, 3.8f, 1.9f).Ring(18.6f, 6.6f, 3.8f, 1.9f)
        .Shape(5.6f, 1.6f, 18.4f, 1.6f, 17.4f, 9.6f, 14, 14, 10, 14, 6.6f, 9.6f).Box(10.6f, 13, 2.8f, 6, 0.4f).Box(6.4f, 18.4f, 11.2f, 4, 1.2f);
    public static readonly Icon Medal = new Icon().Shape(4.6f, 1.4f, 9.8f, 1.4f, 13.6f, 9, 9, 11).Shape(19.4f, 1.4f, 14.2f, 1.4f, 10.4f, 9, 15, 11)
        .Disc(12, 15.6f, 7).CutDisc(12, 15.6f, 4.6f).Disc(12, 15.6f, 2.6f);
    /// <summary>
    /// The three boxes share a foot at y = 22.4, as 2.4 + 20, 9.4 + 13 and 13 + 9.4 show. To change
    /// a height, move the top by the same amount.
    /// </summary>
    public static readonly Icon Podium = new Icon().Box(8.6f, 2.4f, 6.8f, 20, 1).Box(1, 9.4f, 6.6f, 13, 1).Box(16.4f, 13, 6.6f, 9.4f, 1);
    /// <summary>
    /// The discs of the awning have a radius of 2.8 and stand at most 5.5 apart, slightly less than
    /// their width of 5.6, so they touch without gaps.
    /// </summary>
    public static readonly Icon Shop = new Icon().Shape(3.6f, 2.4f, 20.4f, 2.4f, 23, 9.6f, 1, 9.6f).Disc(3.8f, 9.8f, 2.8f).Disc(9.3f, 9.8f, 2.8f)
        .Disc(14.7f, 9.8f, 2.8f).Disc(20.2f, 9.8f, 2.8f)
        .Box(2.8f, 12, 2.4f, 10.4f, 0.6f).Box(18.8f, 12, 2.4f, 10.4f, 0.6f).Box(2.8f, 16, 18.4f, 6.4f, 0.8f);
    public static readonly Icon Offer = new Icon().Shape(12.6f, 1.8f, 22.2f, 1.8f, 22.2f, 11.4f, 11.4f, 22.4f, 1.6f, 12.6f).CutDisc(17.6f, 6.4f, 2.1f);
    public static readonly Icon Material = new Icon().Shape(7.4f, 3, 16.6f, 3, 18.8f, 11, 5.2f, 11).Shape(2.8f, 13, 10, 13, 11.6f, 21, 0.8f, 21)
        .Shape(14, 13, 21.2f, 13, 23.2f, 21, 12.4f, 21);
    public static readonly Icon Level = new Icon().Line(3.2f, 4.5f, 11.6f, 12, 4.6f, 19.5f, 11.6f).Line(3.2f, 4.5f, 19.4f, 12, 12.4f, 19.5f, 19.4f);
    public static readonly Icon Points = new Icon().Shape(12, 0.8f, 21.8f, 6.4f, 21.8f, 17.6f, 12, 23.2f, 2.2f, 17.6f, 2.2f, 6.4f)
        .Cut(10.4f, 6.6f, 13.6f, 6.6f, 13.6f, 10.4f, 17.4f, 10.4f, 17.4f, 13.6f, 13.6f, 13.6f, 13.6f, 17.4f, 10.4f, 17.4f, 10.4f, 13.6f, 6.6f, 13.6f, 6.6f,
        10.4f, 10.4f, 10.4f);
    public static readonly Icon Arena = new Icon().Bow(12, 12.6f, 10.8f, 2.6f, 195, 150)
        .Shape(4.8f, 22.4f, 4.8f, 11, 7.4f, 7, 12, 5.2f, 16.6f, 7, 19.2f, 11, 19.2f, 22.4f)
        .Cut(7.4f, 12, 16.6f, 12, 16.6f, 14.8f, 13.3f, 14.8f, 13.3f, 22.3f, 10.7f, 22.3f, 10.7f, 14.8f, 7.4f, 14.8f);
    public static readonly Icon Duel = new Icon().Disc(12, 12, 11).Cut(13.4f, 1.2f, 16.4f, 2, 10.6f, 22.8f, 7.6f, 22);
    public static readonly Icon Clock = new Icon().Ring(12, 12, 9.6f, 2.8f).Line(2.4f, 12, 6.6f, 12, 12.2f, 15.8f, 14.4f);
    /// <summary>
    /// The tick is drawn after the page has been cut open, or the cut would remove it.
    /// </summary>
    public static readonly Icon Calendar = new Icon().Line(2.6f, 7.4f, 1.8f, 7.4f, 6).Line(2.6f, 16.6f, 1.8f, 16.6f, 6).Box(2, 4, 20, 18.4f, 2.8f)
        .Cut(4.6f, 9.6f, 19.4f, 9.6f, 19.4f, 19.8f, 4.6f, 19.8f).Line(2.4f, 8, 14.8f, 11, 17.6f, 16, 12);
    public static readonly Icon Dice = new Icon().Box(2, 2, 20, 20, 4.4f).CutDisc(7.4f, 7.4f, 2).CutDisc(16.6f, 7.4f, 2).CutDisc(12, 12, 2)
        .CutDisc(7.4f, 16.6f, 2).CutDisc(16.6f, 16.6f, 2);
    /// <summary>
    /// The second arrow is the first one turned by half about the centre: each of its points is 24
    /// minus the matching one, as (2.6, 7.4) becomes (21.4, 16.6).
    /// </summary>
    public static readonly Icon Swap = new Icon().Line(2.8f, 2.6f, 7.4f, 16, 7.4f).Shape(15, 2.4f, 22.4f, 7.4f, 15, 12.4f).Line(2.8f, 21.4f, 16.6f, 8, 16.6f)
        .Shape(9, 11.6f, 1.6f, 16.6f, 9, 21.6f);
    /// <summary>
    /// The two bows curve to opposite sides and meet near the poles. The first ends at 51 degrees,
    /// at about x = 4.4 + 12 * 0.63 = 11.95 and y = 12 + 12 * 0.78 = 21.3.
    /// </summary>
    public static readonly Icon Globe = new Icon().Ring(12, 12, 9.8f, 2.2f).Line(1.8f, 2.6f, 12, 21.4f, 12).Bow(4.4f, 12, 12, 1.8f, -51, 102)
        .Bow(19.6f, 12, 12, 1.8f, 129, 102);
    public static readonly Icon News = new Icon().Box(17, 7.4f, 5.6f, 14, 2).Box(1.4f, 3, 17, 18.4f, 2).Cut(4.4f, 6.2f, 15.4f, 6.2f, 15.4f, 10.6f, 4.4f, 10.6f)
        .Cut(4.4f, 12.8f, 15.4f, 12.8f, 15.4f, 14.6f, 4.4f, 14.6f).Cut(4.4f, 16.6f, 12, 16.6f, 12, 18.4f, 4.4f, 18.4f);
    public static readonly Icon Note = new Icon().Disc(6, 18.6f, 3.8f).Disc(17.6f, 16.6f, 3.8f).Line(2.2f, 8.7f, 18, 8.7f, 5).Line(2.2f, 20.3f, 16, 20.3f, 3)
        .Shape(7.6f, 4, 21.4f, 1.4f, 21.4f, 6.2f, 7.6f, 8.8f);
    public static readonly Icon Speaker = new Icon().Shape(1.4f, 8.4f, 6.4f, 8.4f, 12.6f, 3, 12.6f, 21, 6.4f, 15.6f, 1.4f, 15.6f)
        .Bow(12.4f, 12, 4.8f, 2.2f, -50, 100).Bow(12.4f, 12, 9.2f, 2.2f, -50, 100);
    public static readonly Icon Picture = new Icon().Box(1.2f, 3, 21.6f, 18, 2.8f).Cut(3.8f, 5.6f, 20.2f, 5.6f, 20.2f, 18.4f, 3.8f, 18.4f)
        .Shape(4.8f, 17.6f, 9.6f, 9.6f, 13, 14, 15, 11.8f, 19.2f, 17.6f).Disc(15.8f, 8.6f, 1.7f);
    public static readonly Icon Pixels = new Icon().Box(2, 2, 6, 6, 0.8f).Box(16, 2, 6, 6, 0.8f).Box(9, 9, 6, 6, 0.8f).Box(2, 16, 6, 6, 0.8f)
        .Box(16, 16, 6, 6, 0.8f);
    public static readonly Icon Frames = new Icon().Line(2.6f, 7, 3.2f, 21.4f, 3.2f, 21.4f, 16.4f).Box(1.4f, 7.4f, 16, 14, 2.4f);

    /// <summary>A sickle of a moon with a stone in its arm.</summary>
    static Icon MakeMoon()
    {
        const int Steps = 20;
        // Two bows of 21 points with two numbers each make 84 floats. The outer bow fills places 0
        // to 41 and the inner one 42 to 83.
        var points = new float[4 * (Steps + 1)];
        // The upper bound is included, so that both bows get their last point; without it, places
        // 40 to 43 would stay zero and pull the outline to the corner.
        for (var i = 0; i <= Steps; i++)
        {
            // The inner bow begins and ends where the outer one does.
            var (outer, inner) = (MathF.SinCos((-20 + 220f * i / Steps) * MathF.PI / 180), MathF.SinCos((-2 + 184f * i / Steps) * MathF.PI / 180));
            (points[2 * i], points[2 * i + 1]) = (12 + 10.6f * outer.Cos, 12 + 10.6f * outer.Sin);
            (points[^(2 * i + 2)], points[^(2 * i + 1)]) = (12 + 10 * inner.Cos, 8.6f + 7 * inner.Sin);
        }
        // The inner bow was written from the end of the array backwards, so the outline runs along
        // the outer bow and returns along the inner one. Written forwards, it would cross itself.
        // At the lowest point the sickle reaches from y = 15.6 to 22.6, and the stone ends above
        // it at 11.
        return new Icon().Shape(points).Disc(12, 6.6f, 4.4f);
    }

    static Icon MakeGear()
    {
        var gear = new Icon().Disc(12, 12, 7.6f);
        for (var i = 0; i < 8; i++)
        {
            // Eight teeth stand 45 degrees apart. SinCos gives the sine first, so the order of the
            // two names matters.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
            // The result is dropped, so the teeth rely on Line changing the icon itself. For the
            // same reason, a drawing call on a finished sign would change it wherever it is shown.
            // Each tooth starts at 6, inside the disc of 7.6, and so joins it, and its end point
            // lies 1.2 beyond the rim: the first runs from (18, 12) to (20.8, 12).
            gear.Line(4, 12 + cos * 6, 12 + sin * 6, 12 + cos * 8.8f, 12 + sin * 8.8f);
        }
        return gear.CutDisc(12, 12, 3.3f);
    }
}
