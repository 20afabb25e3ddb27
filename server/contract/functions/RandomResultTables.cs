namespace Corvane.Models.Playfab;

/// <summary>Answer of "getLootTableData": every random result table by its id.</summary>
public sealed record RandomResultTables(OrderedDictionary<string, RandomResultTable> Tables);
