namespace Corvane.Server.Contract;

/// <summary>Takes uses from a stack of the caller's. The last use takes the stack away.</summary>
public sealed record ConsumeUses(string ItemInstanceId, int Count) : IRequest<StackUses>;
