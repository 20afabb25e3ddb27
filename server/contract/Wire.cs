using System.Text.Json;

namespace Corvane.Server.Contract;

/// <summary>How records are written between game and server: member names as declared, in declared order, enumerations as numbers.</summary>
public static class Wire
{
    public static JsonSerializerOptions Json { get; } = new()
    {
        IncludeFields = true,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
    };
}
