namespace Corvane.Server.Contract;

/// <summary>What is left in a stack.</summary>
public sealed record StackUses(string ItemInstanceId, int RemainingUses);
