namespace Corvane.Server.Contract;

/// <summary>Another player on the caller's list. The first tag says how the two stand: "confirmed", "requester" or "requestee".</summary>
public sealed record Friend(string FriendPlayFabId, string? TitleDisplayName, List<string> Tags);
