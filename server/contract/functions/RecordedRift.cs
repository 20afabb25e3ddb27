using System.Text.Json.Serialization;

namespace Corvane.Server.Contract;

/// <summary>Answer of "updatePlayerRiftStatisticsSafe": the saved profile, if the operation's level has changed it.</summary>
public sealed record RecordedRift([property: JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)] string? playerData = null);
