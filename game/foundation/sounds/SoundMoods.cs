/// <summary>The states of the mix that the game leads from one to another.</summary>
public static class SoundMoods
{
    public static readonly SoundMood Default = new("default") { Heat = 0.4f };
    public static readonly SoundMood Operation = new("operation") { Heat = 0.6f };
    public static readonly SoundMood BossRoom = new("boss room") { Music = 1 };
    public static readonly SoundMood SlowMotion = new("slow motion") { Music = -4, LowPass = 900, Heat = 0.4f };
    public static readonly SoundMood NoMusic = new("no music") { Music = -80 };
    public static readonly SoundMood Super = new("super") { Music = 1 };
}
