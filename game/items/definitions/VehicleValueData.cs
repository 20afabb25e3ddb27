/// <summary>What the steps of speed that vehicles are described by come to.</summary>
public sealed class VehicleValueData : Definition
{
    public Dictionary<int, float> topSpeedDictionary = [], accelerationDictionary = [], decelerationDictionary = [];
}
