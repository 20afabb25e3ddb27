namespace Corvane.Server.Contract;

/// <summary>A currency that refills by itself up to a maximum.</summary>
public sealed record Recharge(int SecondsToNext, int Maximum);
