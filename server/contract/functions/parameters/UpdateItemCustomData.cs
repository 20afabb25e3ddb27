namespace Corvane.Server.Contract;

/// <summary>Parameters of "UpdateItemCustomData": the new record of a piece.</summary>
public sealed record UpdateItemCustomData(object Data, string ItemInstanceId);
