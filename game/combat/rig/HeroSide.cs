namespace Corvane;

/// <summary>The joints of one arm and one leg, and on which side of the body they are.</summary>
sealed class HeroSide(string name, float x)
{
    public static readonly HeroSide Left = new("Left", -1);
    public static readonly HeroSide Right = new("Right", 1);

    /// <summary>-1 is left, 1 is right.</summary>
    public readonly float X = x;

    public readonly Handle Arm = "Arm_" + name;
    public readonly Handle Forearm = "Forearm_" + name;
    public readonly Handle Hand = "Hand_" + name;
    public readonly Handle Thigh = "Thigh_" + name;
    public readonly Handle Shin = "Shin_" + name;
    public readonly Handle Foot = "Foot_" + name;
}
