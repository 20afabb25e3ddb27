namespace Corvane.Models.Playfab;

/// <summary>One weighted choice.</summary>
public sealed record RandomResultTable(string TableId, List<ResultTableNode> Nodes);
