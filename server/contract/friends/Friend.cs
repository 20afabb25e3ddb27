namespace Corvane.Server.Contract;

/// <summary>
/// Another player on the caller's list, with the catalogue ids of what it wears. The first tag says how the two stand: "confirmed", "requester" or "requestee".
/// </summary>
public sealed record Friend(string FriendPlayFabId, string? TitleDisplayName, List<string> Tags, List<string>? Worn = null);
