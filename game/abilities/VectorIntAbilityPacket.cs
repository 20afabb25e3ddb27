using System.Text.Json;
using Corvane.Server.Contract;

/// <summary>The same with a number, for abilities that come in numbers. It also reads the packets without one.</summary>
public sealed record VectorIntAbilityPacket(SerializableVector3 vector, int value = 1)
{
    public string GetCustomPropertyString() => JsonSerializer.Serialize(this, Wire.Json);
}
