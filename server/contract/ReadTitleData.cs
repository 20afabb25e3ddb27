namespace Corvane.Server.Contract;

/// <summary>Reads the settings that the operator holds for every game: JSON text by key.</summary>
public sealed record ReadTitleData : IRequest<Dictionary<string, string>>;
