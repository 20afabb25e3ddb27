/*
 * Carries a chat message as JSON with the short keys n, m and t. ToJson writes it, and TryRead
 * gives it back or returns false.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using Corvane.Server.Contract;

namespace Corvane;

/// <summary>The record that every chat message is, public or private.</summary>
public sealed record ChatMessage(
    [property: JsonPropertyName("n")] string nickname,
    [property: JsonPropertyName("m")] string message,
    [property: JsonPropertyName("t")] ChatMessageType messageType)
{
    static readonly JsonSerializerOptions format = new() { Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public string ToJson() => JsonSerializer.Serialize(this, format);

    /// <summary>What others send may be anything.</summary>
    public static bool TryRead(string text, out ChatMessage read)
    {
        read = null!;
        try
        {
            // The pattern also refuses the JSON literal null and an object whose n or m is null.
            // The messageType is not checked here.
            if (JsonSerializer.Deserialize<ChatMessage>(text, Wire.Json) is not { nickname: not null, message: not null } message) return false;
            read = message;
            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }
}
