using System.Text.Json;
using Corvane.Server.Contract;

/// <summary>Where, or which way, an ability was cast. Its members are keys of what is sent.</summary>
public sealed record VectorAbilityPacket(SerializableVector3 vector)
{
    public string GetCustomPropertyString() => JsonSerializer.Serialize(this, Wire.Json);
}
