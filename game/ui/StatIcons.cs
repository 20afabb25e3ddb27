/*
 * Builds the signs once as vector drawings and shares them through static fields. A drawing starts
 * from an empty Icon and chains filled forms, strokes and cuts on a square of 24 by 24, with y
 * growing downwards: the heart's tip at y 22 is its foot. Snowflake works the frozen sign out when
 * the class is initialised; the others are written down as numbers. A drawing call changes the
 * Icon it is called on, so a further call on one of these fields would change the shared sign
 * itself.
 */
namespace Corvane.UI;

/// <summary>The signs of stats, statuses, rarities and kinds of guns.</summary>
public static class StatIcons
{
    /// <summary>
    /// Two discs make the lobes and a triangle the point. The discs reach from 2 to 12.8 and from
    /// 11.2 to 22, so they overlap by 1.6 in the middle and leave no gap.
    /// </summary>
    public static readonly Icon Health = new Icon().Disc(7.4f, 8.6f, 5.4f).Disc(16.6f, 8.6f, 5.4f).Shape(2.6f, 11, 21.4f, 11, 12, 22);
    public static readonly Icon Shield = new Icon().Shape(12, 1.5f, 21, 5, 20.5f, 13, 17, 19, 12, 22.5f, 7, 19, 3.5f, 13, 3, 5);
    /// <summary>
    /// Repeats the outline of Shield number by number, so a change to one must be made in the other
    /// to keep them alike. The cross is one polygon of twelve points, with arms 2.8 wide that run
    /// from 7 to 17 both ways.
    /// </summary>
    public static readonly Icon ShieldRegen = new Icon().Shape(12, 1.5f, 21, 5, 20.5f, 13, 17, 19, 12, 22.5f, 7, 19, 3.5f, 13, 3, 5)
        .Cut(10.6f, 7, 13.4f, 7, 13.4f, 10.6f, 17, 10.6f, 17, 13.4f, 13.4f, 13.4f, 13.4f, 17, 10.6f, 17, 10.6f, 13.4f, 7, 13.4f, 7, 10.6f, 10.6f, 10.6f);
    public static readonly Icon Armor = new Icon().Shape(3, 3, 9, 4.5f, 12, 7, 15, 4.5f, 21, 3, 22, 10, 18, 12, 17.5f, 21, 12, 23, 6.5f, 21, 6, 12, 2, 10)
        .Cut(11.2f, 10, 12.8f, 10, 12.8f, 20, 11.2f, 20);
    /// <summary>
    /// The first number of Line is its thickness, the rest are pairs of x and y: the guard is 2.6
    /// thick and goes from (5, 12.6) to (11.4, 19).
    /// </summary>
    public static readonly Icon Damage = new Icon().Shape(20, 1.5f, 22.5f, 4, 11, 15.8f, 8.2f, 13).Line(2.6f, 5, 12.6f, 11.4f, 19).Line(3, 8.2f, 15.8f, 3, 21);
    public static readonly Icon AttackSpeed = new Icon().Shape(15, 1, 5, 13.5f, 11.5f, 13.5f, 9.5f, 23, 21, 9.5f, 14, 9.5f).Line(1.8f, 1.5f, 8, 6, 8)
        .Line(1.8f, 1, 18, 5.5f, 18);
    public static readonly Icon CritChance = new Icon().Ring(12, 12, 8.6f, 2.2f).Ring(12, 12, 4.2f, 1.8f).Disc(12, 12, 1.5f);
    public static readonly Icon CritDamage = new Icon().Ring(12, 12, 8.6f, 2.2f)
        .Shape(12, 4.8f, 13.6f, 9.6f, 18.8f, 9.4f, 14.8f, 12.6f, 16.6f, 18, 12, 14.8f, 7.4f, 18, 9.2f, 12.6f, 5.2f, 9.4f, 10.4f, 9.6f);
    public static readonly Icon Energy = new Icon().Box(5, 4, 14, 18.5f, 3).Box(9, 1.5f, 6, 3.5f, 1)
        .Cut(13, 7.5f, 8, 14, 11.6f, 14, 10.8f, 19.5f, 16, 12.4f, 12.4f, 12.4f);
    /// <summary>
    /// The stroke stops at 4 and 20, inside the two arrowheads, whose tips go on to 2.5 and 21.5,
    /// so its blunt ends stay hidden.
    /// </summary>
    public static readonly Icon Range = new Icon().Line(2.4f, 4, 20, 20, 4).Shape(21.5f, 2.5f, 20.6f, 10, 14, 3.4f).Shape(2.5f, 21.5f, 3.4f, 14, 10, 20.6f);
    public static readonly Icon MovementSpeed = new Icon().Shape(8, 2, 14, 2, 14, 12, 20.5f, 15.5f, 21.5f, 20.5f, 7, 20.5f).Line(1.8f, 1.5f, 7, 6, 7)
        .Line(1.8f, 1, 12, 5.6f, 12).Line(1.8f, 2, 17, 5.4f, 17);
    /// <summary>
    /// One cartridge three times, each 6.7 further right: 3, 9.7 and 16.4. A new width has to move
    /// all three.
    /// </summary>
    public static readonly Icon FireRate = new Icon().Box(3, 9, 4.6f, 13, 0.8f).Shape(3, 8.4f, 5.3f, 2, 7.6f, 8.4f).Box(9.7f, 9, 4.6f, 13, 0.8f)
        .Shape(9.7f, 8.4f, 12, 2, 14.3f, 8.4f).Box(16.4f, 9, 4.6f, 13, 0.8f).Shape(16.4f, 8.4f, 18.7f, 2, 21, 8.4f);
    public static readonly Icon ReloadTime = new Icon().Shape(12, 0.8f, 18, 7.2f, 6, 7.2f).Box(10.2f, 6.4f, 3.6f, 4, 0.2f).Box(6.4f, 12, 11.2f, 11, 1.6f)
        .Cut(9, 14.6f, 15, 14.6f, 15, 16.2f, 9, 16.2f).Cut(9, 18.4f, 15, 18.4f, 15, 20, 9, 20);
    public static readonly Icon ClipSize = new Icon().Shape(7, 2, 17, 2, 18.4f, 22, 8, 22).Cut(9.6f, 6, 14.8f, 6, 15, 8, 9.8f, 8)
        .Cut(9.9f, 11, 15.2f, 11, 15.4f, 13, 10.1f, 13).Cut(10.2f, 16, 15.6f, 16, 15.8f, 18, 10.4f, 18);
    public static readonly Icon Dodge = new Icon().Disc(16, 5.4f, 3.4f).Line(4.4f, 15, 11, 12, 17, 15, 21.5f).Line(2.2f, 3, 6, 9, 6)
        .Line(2.2f, 1.6f, 12, 6.6f, 12).Line(2.2f, 3, 18, 7.4f, 18);
    public static readonly Icon LuckyHit = new Icon().Disc(7.8f, 7.4f, 4.3f).Disc(16.2f, 7.4f, 4.3f).Disc(7.8f, 15.4f, 4.3f).Disc(16.2f, 15.4f, 4.3f)
        .Line(2, 12, 12, 14.5f, 23);
    public static readonly Icon Elites = new Icon().Shape(2, 6, 7, 11, 12, 3, 17, 11, 22, 6, 20, 17, 4, 17).Box(4, 18.6f, 16, 3, 1);

    public static readonly Icon Frozen = Snowflake();
    public static readonly Icon Burned = new Icon().Shape(12.5f, 1, 15, 6.5f, 19, 10, 20, 15, 17, 20.5f, 12, 22.5f, 7, 20.5f, 4, 15, 5.4f, 10.5f, 7.4f, 12.6f,
        9, 6.5f)
        .Cut(12.4f, 11.5f, 15.4f, 16, 14.4f, 19, 12, 20, 9.6f, 19, 8.8f, 16);
    public static readonly Icon Stunned = new Icon().Shape(12, 2, 13.6f, 6.4f, 18, 6.6f, 14.6f, 9.4f, 15.8f, 13.6f, 12, 11.2f, 8.2f, 13.6f, 9.4f, 9.4f, 6,
        6.6f, 10.4f, 6.4f).Bow(12, 14, 9, 2.4f, 10, 160);
    public static readonly Icon Poisoned = new Icon().Disc(10, 15, 7).Shape(10, 2, 15.8f, 11, 4.2f, 11).CutDisc(12.4f, 16, 2).Disc(19.4f, 7, 2.6f)
        .Disc(20, 13.5f, 1.7f);
    /// <summary>
    /// The pupil goes in after the hole is cut. It reaches 4.4 up and down from the middle and the
    /// hole 5, which leaves a gap of 0.6 at both ends.
    /// </summary>
    public static readonly Icon Cursed = new Icon().Shape(1, 12, 6, 6.5f, 12, 4.6f, 18, 6.5f, 23, 12, 18, 17.5f, 12, 19.4f, 6, 17.5f).CutDisc(12, 12, 5)
        .Shape(12, 7.6f, 14.2f, 12, 12, 16.4f, 9.8f, 12);

    public static readonly Icon Rifle = new Icon().Shape(1, 9, 7, 8, 15, 8, 16, 9.6f, 23, 9.6f, 23, 11.8f, 15.5f, 11.8f, 15, 13, 13.4f, 13, 14.6f, 18, 11.8f,
        18, 10.6f, 13, 8.6f, 13, 7.4f, 17, 4.8f, 17, 5.8f, 12.6f, 1, 15);
    /// <summary>
    /// The scope ends at y 9 and the barrel begins at 10; the small box from 8 to 11 overlaps both
    /// and joins them.
    /// </summary>
    public static readonly Icon Sniper = new Icon().Shape(0.6f, 11, 5, 10, 11, 10, 23.4f, 11, 23.4f, 12.4f, 12, 13, 10, 14, 7.6f, 14, 6.8f, 17, 4.6f, 17, 5.2f,
        13.6f, 0.6f, 16).Box(6, 6.6f, 7.4f, 2.4f, 1).Box(8.8f, 8, 1.6f, 3);
    public static readonly Icon Shotgun = new Icon().Shape(1, 11, 6.4f, 8.6f, 22.6f, 8.6f, 22.6f, 10.6f, 8, 10.6f, 22.6f, 11.6f, 22.6f, 13.6f, 9.6f, 13.6f, 8,
        14.4f, 1.4f, 17.6f).Box(13.6f, 14, 6, 2.4f, 1);
    public static readonly Icon Pistol = new Icon().Shape(4, 6, 21, 6, 21, 11.4f, 13.4f, 11.4f, 12.4f, 14, 10.6f, 14, 9.4f, 20, 4.4f, 20, 6, 12);

    /// <summary>
    /// The cut leaves a rim 2.4 wide, from 1 to 3.4 on each side.
    /// </summary>
    public static readonly Icon RarityFrame = new Icon().Box(1, 1, 22, 22, 4).Cut(3.4f, 3.4f, 20.6f, 3.4f, 20.6f, 20.6f, 3.4f, 20.6f);
    public static readonly Icon RarityLabel = new Icon().Shape(0, 7, 24, 7, 21, 12, 24, 17, 0, 17, 3, 12);
    public static readonly Icon StatBacking = new Icon().Box(0.5f, 6, 23, 12, 4);
    public static readonly Icon Attribute = new Icon().Shape(12, 1, 15, 9, 23, 12, 15, 15, 12, 23, 9, 15, 1, 12, 9, 9);

    /// <summary>
    /// Draws six arms, 60 degrees apart, each with two twigs. Angles count from straight up, so
    /// sine gives x and cosine, subtracted, gives y.
    /// </summary>
    static Icon Snowflake()
    {
        var flake = new Icon();
        for (var i = 0; i < 6; i++)
        {
            // For i = 0 this is (0, 1) and the arm runs from (12, 12) to (12, 2); for i = 1 it
            // ends near (20.7, 7).
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 3);
            flake.Line(2, 12, 12, 12 + sin * 10, 12 - cos * 10);
            foreach (var side in (ReadOnlySpan<float>)[-0.5f, 0.5f])
            {
                // The twigs start 5.4 out on the arm and end 9 out, half a radian to either side.
                // On the first arm they go from (12, 6.6) to about (7.7, 4.1) and (16.3, 4.1).
                var (x, y) = MathF.SinCos(i * MathF.PI / 3 + side);
                flake.Line(1.7f, 12 + sin * 5.4f, 12 - cos * 5.4f, 12 + x * 9, 12 - y * 9);
            }
        }
        return flake;
    }
}
