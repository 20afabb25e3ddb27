namespace Corvane.Models.Playfab;

/// <summary>Answer of "compareAppVersion": whether this version of the game may play.</summary>
public sealed record VersionCheckInfo(bool UpdateRequired, string AppVersion);
