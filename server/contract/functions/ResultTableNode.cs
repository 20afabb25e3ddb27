namespace Corvane.Models.Playfab;

public sealed record ResultTableNode(ResultTableNodeType ResultItemType, string ResultItem, int Weight);
