using System.Text.Json.Serialization;

namespace Corvane.Models.Playfab;

/// <summary>Whether a node's result is an item or a choice from another table.</summary>
[JsonConverter(typeof(JsonStringEnumConverter<ResultTableNodeType>))]
public enum ResultTableNodeType
{
    ItemId,
    TableId,
}
