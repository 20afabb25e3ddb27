/// <summary>The signs of abilities.</summary>
static class AbilityIcons
{
    public static readonly Icon Trap = new Icon().Shape(12.5f, 0.5f, 14.8f, 5, 18, 8, 18.6f, 12, 16, 16, 12, 17.4f, 8, 16, 5.6f, 12, 6.8f, 8.4f, 8.6f, 10, 9.8f, 5).Cut(12.3f, 9, 14.4f, 12, 13.6f, 14.4f, 12, 15, 10.4f, 14.4f, 9.8f, 12).Bow(12, 14, 10, 2.4f, 20, 140);
    public static readonly Icon Plane = new Icon().Shape(12, 0.5f, 14, 6, 14.2f, 9, 23, 15, 23, 17.4f, 14.2f, 15, 13.6f, 19, 17, 21.6f, 17, 23.2f, 12, 22, 7, 23.2f, 7, 21.6f, 10.4f, 19, 9.8f, 15, 1, 17.4f, 1, 15, 9.8f, 9, 10, 6);
    public static readonly Icon Gun = new Icon().Box(4, 15, 16, 3, 1.5f).Shape(9, 14.6f, 15, 14.6f, 17, 22.5f, 7, 22.5f).Box(6, 5.5f, 9, 8, 2).Box(14, 6.6f, 8.4f, 2, 0.6f).Box(14, 10.2f, 8.4f, 2, 0.6f).CutDisc(9.6f, 9.5f, 1.7f);
    public static readonly Icon Ring = new Icon().Ring(12, 12, 9.6f, 2.2f).Disc(12, 12, 2.6f).Disc(12, 5.6f, 1.7f).Disc(17.6f, 15.2f, 1.7f).Disc(6.4f, 15.2f, 1.7f);
    public static readonly Icon Boots = new Icon().Shape(9, 3, 15, 3, 15, 12.4f, 21.5f, 15.6f, 22.4f, 20.4f, 8, 20.4f).Line(2, 1.6f, 6, 6.6f, 6).Line(2, 3, 11, 7, 11).Line(2, 1, 16, 6, 16);
    public static readonly Icon Turret = new Icon().Disc(12, 12, 4.6f).Shape(12, 0.5f, 14.2f, 6, 9.8f, 6).Shape(23.5f, 12, 18, 14.2f, 18, 9.8f).Shape(12, 23.5f, 9.8f, 18, 14.2f, 18).Shape(0.5f, 12, 6, 9.8f, 6, 14.2f).CutDisc(12, 12, 1.9f);
    public static readonly Icon Quake = new Icon().Shape(1, 22, 4, 12, 7, 22).Shape(6.5f, 22, 10, 6, 13.6f, 22).Shape(13, 22, 17.6f, 1, 22.6f, 22);
    public static readonly Icon Bomb = new Icon().Disc(10.4f, 14.4f, 8).Box(8.4f, 4.4f, 4, 3.4f, 0.6f).Line(1.8f, 11, 5, 14, 2, 18, 2.6f).Disc(19.4f, 3.4f, 2.3f).CutDisc(8, 12, 1.9f);
    public static readonly Icon FireShield = new Icon().Shape(12, 1.5f, 21, 5, 20.5f, 13, 17, 19, 12, 22.5f, 7, 19, 3.5f, 13, 3, 5).Cut(12.4f, 5.6f, 15.4f, 10, 16, 13.4f, 14, 16.6f, 12, 17.4f, 10, 16.6f, 8, 13.4f, 9, 10.4f, 10.4f, 11.6f);
    public static readonly Icon Chicken = new Icon().Disc(10, 14.6f, 7).Disc(16, 7.6f, 4.2f).Shape(19.4f, 6, 23.6f, 8.4f, 19.4f, 10).Shape(14, 4, 14.6f, 0.8f, 16, 2.6f, 17.4f, 0.6f, 18.4f, 4).Shape(4.6f, 13, 0.8f, 6, 8.6f, 9).Line(1.5f, 8, 21, 8, 23.4f).Line(1.5f, 12, 21, 12, 23.4f).CutDisc(16.8f, 7, 0.9f);
}
