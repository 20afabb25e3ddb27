/// <summary>From one number to another.</summary>
public sealed class MinMaxFloat
{
    public float min, max;

    public MinMaxFloat() { }

    public MinMaxFloat(float min, float max) => (this.min, this.max) = (min, max);
}
