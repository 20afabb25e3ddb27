namespace Corvane.Server;

/// <summary>The prize of one bracket: for every place from the end of the bracket before it.</summary>
/// <param name="AmongFew">What comes instead when hardly anybody was on the board.</param>
public sealed record BoardPrize(int UpToPlace, string Container, string? AmongFew = null);
