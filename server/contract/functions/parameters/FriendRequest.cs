namespace Corvane.Server.Contract;

/// <summary>Parameters of "SendFriendRequest", "AcceptFriendRequest" and "DenyFriendRequest": the other player.</summary>
public sealed record FriendRequest(string FriendPlayFabId);
