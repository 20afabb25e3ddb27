namespace Corvane.Models.Playfab;

/// <summary>One thing that a drop table can give, and how likely it is beside the others.</summary>
public sealed record ResultTableNode(ResultTableNodeType ResultItemType, string ResultItem, int Weight);
