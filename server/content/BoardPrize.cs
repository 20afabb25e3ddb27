namespace Corvane.Server;

/// <summary>The prize of one bracket: for every place from the end of the bracket before it.</summary>
public sealed record BoardPrize(int UpToPlace, string Container);
