/// <summary>How a hero or a vehicle moves.</summary>
public sealed class MovementData : Definition
{
    public float RotationSmoothing = 12;
    public float MovementSpeed = 30;
    public float BoostSpeed = 30;
    public float TimeToMax = 2.5f;
    public float TimeToZero = 3;
    public float Gravity = 20;

    /// <summary>How far it leans to the side in turns, and how much for each degree.</summary>
    public float minRoll, maxRoll, rollFactor;
}
