/// <summary>The signs of abilities.</summary>
static class AbilityIcons
{
    /// <summary>
    /// Signs are drawn on a grid of about 24 by 24, with y growing downwards. Shape and Cut take
    /// corners as x, y pairs; a cut opens what was drawn before it, so it must follow the shape
    /// that it hollows.
    /// </summary>
    public static readonly Icon Trap = new Icon().Shape(12.5f, 0.5f, 14.8f, 5, 18, 8, 18.6f, 12, 16, 16, 12, 17.4f, 8, 16, 5.6f, 12, 6.8f, 8.4f, 8.6f, 10,
        9.8f, 5)
        .Cut(12.3f, 9, 14.4f, 12, 13.6f, 14.4f, 12, 15, 10.4f, 14.4f, 9.8f, 12).Bow(12, 14, 10, 2.4f, 20, 140);
    /// <summary>
    /// Mirrored about x = 12: a corner at 14.2 has its partner at 24 - 14.2 = 9.8. Move corners in
    /// pairs.
    /// </summary>
    public static readonly Icon Plane = new Icon().Shape(12, 0.5f, 14, 6, 14.2f, 9, 23, 15, 23, 17.4f, 14.2f, 15, 13.6f, 19, 17, 21.6f, 17, 23.2f, 12, 22, 7,
        23.2f, 7, 21.6f, 10.4f, 19, 9.8f, 15, 1, 17.4f, 1, 15, 9.8f, 9, 10, 6);
    /// <summary>
    /// The barrels begin at 6.6 and 10.2 and are 2 high, which leaves a gap of 1.6 between them.
    /// </summary>
    public static readonly Icon Gun = new Icon().Box(4, 15, 16, 3, 1.5f).Shape(9, 14.6f, 15, 14.6f, 17, 22.5f, 7, 22.5f).Box(6, 5.5f, 9, 8, 2)
        .Box(14, 6.6f, 8.4f, 2, 0.6f).Box(14, 10.2f, 8.4f, 2, 0.6f).CutDisc(9.6f, 9.5f, 1.7f);
    /// <summary>
    /// The three small discs sit about 6.4 from the middle, a third of a turn apart, and stay clear
    /// of the ring.
    /// </summary>
    public static readonly Icon Ring = new Icon().Ring(12, 12, 9.6f, 2.2f).Disc(12, 12, 2.6f).Disc(12, 5.6f, 1.7f).Disc(17.6f, 15.2f, 1.7f)
        .Disc(6.4f, 15.2f, 1.7f);
    public static readonly Icon Boots = new Icon().Shape(9, 3, 15, 3, 15, 12.4f, 21.5f, 15.6f, 22.4f, 20.4f, 8, 20.4f).Line(2, 1.6f, 6, 6.6f, 6)
        .Line(2, 3, 11, 7, 11).Line(2, 1, 16, 6, 16);
    /// <summary>
    /// Each barrel is the first one turned by a quarter about (12, 12), so a change to one must be
    /// turned into the others.
    /// </summary>
    public static readonly Icon Turret = new Icon().Disc(12, 12, 4.6f).Shape(12, 0.5f, 14.2f, 6, 9.8f, 6).Shape(23.5f, 12, 18, 14.2f, 18, 9.8f)
        .Shape(12, 23.5f, 9.8f, 18, 14.2f, 18).Shape(0.5f, 12, 6, 9.8f, 6, 14.2f).CutDisc(12, 12, 1.9f);
    /// <summary>
    /// The bases overlap by about half a unit, 6.5 to 7 and 13 to 13.6, so the three peaks join
    /// into one mass.
    /// </summary>
    public static readonly Icon Quake = new Icon().Shape(1, 22, 4, 12, 7, 22).Shape(6.5f, 22, 10, 6, 13.6f, 22).Shape(13, 22, 17.6f, 1, 22.6f, 22);
    public static readonly Icon Bomb = new Icon().Disc(10.4f, 14.4f, 8).Box(8.4f, 4.4f, 4, 3.4f, 0.6f).Line(1.8f, 11, 5, 14, 2, 18, 2.6f)
        .Disc(19.4f, 3.4f, 2.3f).CutDisc(8, 12, 1.9f);
    /// <summary>
    /// The flame is a hole in the shield, not a shape on it, so it shows in a single colour.
    /// </summary>
    public static readonly Icon FireShield = new Icon().Shape(12, 1.5f, 21, 5, 20.5f, 13, 17, 19, 12, 22.5f, 7, 19, 3.5f, 13, 3, 5)
        .Cut(12.4f, 5.6f, 15.4f, 10, 16, 13.4f, 14, 16.6f, 12, 17.4f, 10, 16.6f, 8, 13.4f, 9, 10.4f, 10.4f, 11.6f);
    /// <summary>
    /// The eye comes last because it has to be cut out of the head.
    /// </summary>
    public static readonly Icon Chicken = new Icon().Disc(10, 14.6f, 7).Disc(16, 7.6f, 4.2f).Shape(19.4f, 6, 23.6f, 8.4f, 19.4f, 10)
        .Shape(14, 4, 14.6f, 0.8f, 16, 2.6f, 17.4f, 0.6f, 18.4f, 4).Shape(4.6f, 13, 0.8f, 6, 8.6f, 9).Line(1.5f, 8, 21, 8, 23.4f)
        .Line(1.5f, 12, 21, 12, 23.4f).CutDisc(16.8f, 7, 0.9f);
    /// <summary>
    /// The strokes shrink from 19 to 15, 9.6, 5 and 1, and their middles shift slightly to make the
    /// funnel sway.
    /// </summary>
    public static readonly Icon Tornado = new Icon().Line(3.2f, 2.5f, 4, 21.5f, 4).Line(3, 5, 9, 20, 9).Line(2.8f, 8, 13.6f, 17.6f, 13.6f)
        .Line(2.6f, 9, 18, 14, 18)
        .Line(2.2f, 12.4f, 21.8f, 13.4f, 21.8f);
    /// <summary>
    /// Narrower than Tornado, 16 instead of 19 at the top, to leave room for the two ice crystals
    /// beside it.
    /// </summary>
    public static readonly Icon ColdTornado = new Icon().Line(3, 4, 3.4f, 20, 3.4f).Line(2.8f, 7, 8.6f, 19, 8.6f).Line(2.6f, 9, 13.4f, 16.2f, 13.4f)
        .Line(2.4f, 11, 17.8f, 14.4f, 17.8f).Line(2, 12.4f, 21.6f, 13.2f, 21.6f).Shape(4, 11, 6.6f, 14.6f, 4, 18.2f, 1.4f, 14.6f)
        .Shape(20.2f, 15, 22.8f, 18.6f, 20.2f, 22.2f, 17.6f, 18.6f);
    /// <summary>
    /// The bolts grow from left to right, with heights of 15, 19 and 23.
    /// </summary>
    public static readonly Icon Three = new Icon().Shape(6, 6, 1, 14, 4.4f, 14, 3, 21, 8.6f, 11.6f, 5.4f, 11.6f, 7.6f, 6)
        .Shape(12.6f, 3, 7.4f, 13, 11, 13, 9.4f, 22, 16, 10.6f, 12.4f, 10.6f, 15, 3)
        .Shape(20.4f, 0.5f, 14.6f, 12.4f, 18.4f, 12.4f, 16.6f, 23.5f, 23.6f, 9.6f, 19.8f, 9.6f, 22.8f, 0.5f);
    public static readonly Icon Slash = new Icon().Shape(2, 22, 6, 11, 13, 4, 22.5f, 1.5f, 17, 5.6f, 12, 11, 8, 17).Line(1.6f, 10, 21, 21.5f, 12)
        .Line(1.4f, 16, 22.4f, 22.6f, 17);
    /// <summary>
    /// The tip is at y = 23.5 and the fins are at the top, so it points down.
    /// </summary>
    public static readonly Icon Warhead = new Icon().Shape(12, 23.5f, 7, 17, 6.6f, 9, 17.4f, 9, 17, 17).Box(6.6f, 5.4f, 10.8f, 2.6f, 0.4f)
        .Shape(6, 0.5f, 10, 4.4f, 14, 4.4f, 18, 0.5f, 17, 5, 7, 5).Cut(8.4f, 12, 15.6f, 12, 15.6f, 13.6f, 8.4f, 13.6f);
    /// <summary>
    /// The two outer pairs of spikes are mirrored about x = 12: tips at 3.4 and 20.6, then 0.6 and
    /// 23.4.
    /// </summary>
    public static readonly Icon Crown = new Icon().Shape(12, 0.5f, 14.6f, 14, 9.4f, 14).Shape(3.4f, 4, 9.6f, 14.6f, 6, 17).Shape(20.6f, 4, 18, 17, 14.4f, 14.6f)
        .Shape(0.6f, 12.4f, 7, 17, 5, 20.4f).Shape(23.4f, 12.4f, 19, 20.4f, 17, 17).Bow(12, 14, 8, 2.2f, 30, 120);
    public static readonly Icon Meteor = new Icon().Disc(8, 16, 6.6f).Line(2.2f, 11, 8.4f, 17, 1.6f).Line(2.4f, 14, 11.4f, 22, 3)
        .Line(2.2f, 16, 15.4f, 22.6f, 9.6f)
        .CutDisc(6, 14.4f, 1.5f).CutDisc(9.6f, 18, 1.9f);
    /// <summary>
    /// Diagonal tips lie 8 across and 8 down from the middle, about 11.3 away, close to the 11.5 of
    /// the straight ones.
    /// </summary>
    public static readonly Icon Shards = new Icon().Shape(12, 8.6f, 15.4f, 12, 12, 15.4f, 8.6f, 12).Shape(12, 0.5f, 13.8f, 6, 10.2f, 6)
        .Shape(12, 23.5f, 10.2f, 18, 13.8f, 18).Shape(0.5f, 12, 6, 10.2f, 6, 13.8f).Shape(23.5f, 12, 18, 13.8f, 18, 10.2f).Shape(4, 4, 8.6f, 6.6f, 6.6f, 8.6f)
        .Shape(20, 4, 17.4f, 8.6f, 15.4f, 6.6f).Shape(4, 20, 6.6f, 15.4f, 8.6f, 17.4f).Shape(20, 20, 15.4f, 17.4f, 17.4f, 15.4f);
    public static readonly Icon Spear = new Icon().Shape(12, 19.5f, 8, 11, 12, 0.5f, 16, 11).Box(7, 10, 10, 2, 0.6f).Bow(12, 17, 6.4f, 1.7f, 20, 140)
        .Bow(12, 15, 9.6f, 1.6f, 40, 100);
    /// <summary>
    /// Each arc starts at minus half its sweep, as in -45 and 90, which centres it on the right,
    /// before the horn.
    /// </summary>
    public static readonly Icon Shout = new Icon().Shape(1, 8.6f, 6, 8.6f, 12.6f, 3, 12.6f, 21, 6, 15.4f, 1, 15.4f).Bow(12, 12, 4.6f, 2, -45, 90)
        .Bow(12, 12, 8, 2, -48, 96).Bow(12, 12, 11.2f, 1.8f, -50, 100);
    /// <summary>
    /// The four cracks start at the middle and end about 10 away, just under the rim, so no gap
    /// shows.
    /// </summary>
    public static readonly Icon Glass = new Icon().Ring(12, 12, 10.4f, 1.7f).Line(1.6f, 12, 12, 6.6f, 3.4f).Line(1.6f, 12, 12, 21, 7.6f)
        .Line(1.6f, 12, 12, 17.6f, 20.6f)
        .Line(1.6f, 12, 12, 3, 16.4f).Line(1.2f, 9.4f, 8, 16.4f, 10, 14.8f, 16, 7.4f, 14.2f, 9.4f, 8);
    /// <summary>
    /// The outer ring reaches 11.4 + 1.2 / 2 = 12, the edge of the grid, so it cannot grow.
    /// </summary>
    public static readonly Icon Waves = new Icon().Disc(12, 12, 2.4f).Ring(12, 12, 5.6f, 1.6f).Ring(12, 12, 8.5f, 1.4f).Ring(12, 12, 11.4f, 1.2f);
    public static readonly Icon Shower = new Icon().Disc(5, 18.4f, 3.6f).Line(2, 7, 15.6f, 12.6f, 7).Disc(13.6f, 20.4f, 2.6f).Line(1.8f, 15, 18, 20, 10)
        .Disc(18.6f, 14.6f, 0.1f).Disc(10, 5.6f, 2.2f).Line(1.5f, 11.4f, 4, 15, 0.8f).Disc(20.6f, 20.6f, 1.9f).Line(1.4f, 21.6f, 18.6f, 23.2f, 15);
    /// <summary>
    /// The order matters: the pupil is drawn after the cut, or the hole of 5.4 would swallow its
    /// 2.8.
    /// </summary>
    public static readonly Icon Eye = new Icon().Shape(0.8f, 12, 6, 6.4f, 12, 4.6f, 18, 6.4f, 23.2f, 12, 18, 17.6f, 12, 19.4f, 6, 17.6f).CutDisc(12, 12, 5.4f)
        .Disc(12, 12, 2.8f);
    public static readonly Icon Flames = new Icon().Box(1, 10, 7, 4.6f, 1).Line(2.4f, 4, 14, 2.6f, 20)
        .Shape(9, 12.4f, 13, 8, 16, 9, 19, 4, 20, 9, 23.5f, 8, 22, 13, 23.6f, 17, 18, 16.6f, 15, 19, 13.4f, 16);
    public static readonly Icon Dash = new Icon().Shape(23.5f, 12, 14, 4, 14, 9, 9, 9, 9, 15, 14, 15, 14, 20).Line(2, 1, 7, 7, 7).Line(2, 2.4f, 12, 6.6f, 12)
        .Line(2, 1, 17, 7, 17);
    /// <summary>
    /// Six teeth stand 60 degrees apart with tips about 11.5 from the middle, and all lean the same
    /// way round.
    /// </summary>
    public static readonly Icon Saw = new Icon().Disc(12, 12, 7.6f).Shape(12, 0.5f, 16.6f, 5.4f, 11, 5.6f).Shape(21.9f, 6.2f, 20, 12.8f, 16.8f, 8)
        .Shape(21.9f, 17.8f, 15.4f, 19.6f, 18, 14.4f).Shape(12, 23.5f, 7.4f, 18.6f, 13, 18.4f).Shape(2.1f, 17.8f, 4, 11.2f, 7.2f, 16)
        .Shape(2.1f, 6.2f, 8.6f, 4.4f, 6, 9.6f).CutDisc(12, 12, 3);
    /// <summary>
    /// The cut reaches y = 22.5, the foot of the frame, so the doorway is open below; the figure is
    /// drawn into it afterwards.
    /// </summary>
    public static readonly Icon Door = new Icon().Shape(5, 22.5f, 5, 6, 8, 2.6f, 12, 1.4f, 16, 2.6f, 19, 6, 19, 22.5f)
        .Cut(8, 22.5f, 8, 7.4f, 12, 4.6f, 16, 7.4f, 16, 22.5f).Disc(12, 11, 1.9f).Line(2.6f, 12, 14, 12, 20.4f).Line(1.5f, 1, 22.8f, 23, 22.8f);
    public static readonly Icon Crack = new Icon().Line(2.6f, 7, 0.8f, 11.4f, 7.4f, 8.4f, 11.4f, 14.6f, 16.6f, 12.4f, 23.2f)
        .Shape(12.6f, 8.6f, 19, 3.4f, 15, 10.4f)
        .Shape(6.8f, 12.6f, 1.6f, 9.4f, 5, 15).Shape(16.6f, 17.4f, 22.6f, 14.4f, 17.4f, 20.4f);
    /// <summary>
    /// The two arcs cover 20 to 54 and 126 to 160 degrees, mirrored about 90, which is straight
    /// down.
    /// </summary>
    public static readonly Icon SpinningTop = new Icon().Box(10.8f, 0.8f, 2.4f, 6, 1).Box(2.4f, 7.6f, 19.2f, 4.4f, 2).Shape(4, 13, 20, 13, 12, 23.4f)
        .Bow(12, 18, 10, 1.5f, 20, 34).Bow(12, 18, 10, 1.5f, 126, 34);
}
