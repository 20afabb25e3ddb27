/// <summary>How likely a resource spot holds something, in percent, and the weights of what it may be.</summary>
public sealed class ResourcePercentages
{
    public int resourceDrop = 30;
    public int metalDrop = 79;
    public int sapphiteDrop = 12;
    public int amythiteDrop = 6;
    public int volcaniteDrop = 3;
}
