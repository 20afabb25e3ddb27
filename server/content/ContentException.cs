namespace Corvane.Server;

/// <summary>A data file that the server cannot start with: which one, where in it, and what belongs there.</summary>
public sealed class ContentException(string file, string place, string expected) : Exception($"content/{file}, {place}: {expected}");
