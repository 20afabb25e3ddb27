namespace Corvane.Server;

/// <summary>The data file is no longer where the server has opened it, so nothing of a request was done.</summary>
public sealed class DataMovedException(string path) : Exception($"{path} was moved or deleted while the server was using it.");
