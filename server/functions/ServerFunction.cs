namespace Corvane.Server;

/// <summary>What runs under a function's name. One that changes records does so whole or not at all.</summary>
public sealed record ServerFunction(bool ChangesRecords, Func<Call, FunctionParameters, object?> Run);
