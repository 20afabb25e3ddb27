using System.Diagnostics.CodeAnalysis;
using System.Text.Json;
using Corvane.Server.Contract;

/// <summary>Reads the JSON texts that the backend keeps for the game.</summary>
static class Json
{
    /// <summary>Reads a record. A text that holds something else is logged and gives none.</summary>
    public static bool TryRead<T>(string text, [NotNullWhen(true)] out T? record)
    {
        record = default;
        try
        {
            record = JsonSerializer.Deserialize<T>(text, Wire.Json);
        }
        catch (JsonException e)
        {
            Log.Warning($"The backend keeps no {typeof(T).Name} where one belongs: {e.Message}");
            return false;
        }
        return record is not null;
    }
}
