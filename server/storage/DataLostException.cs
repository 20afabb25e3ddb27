namespace Corvane.Server;

/// <summary>The data file cannot be used any more, so nothing of a request was done.</summary>
public sealed class DataLostException(string reason) : IOException(reason);
