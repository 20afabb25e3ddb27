namespace Corvane.Models.Playfab;

/// <summary>Whether a node's result is an item or a choice from another table.</summary>
public enum ResultTableNodeType
{
    ItemId = 0,
    TableId = 1,
}
