namespace Corvane.Server.Contract;

/// <summary>Parameters of "compareAppVersion".</summary>
public sealed record CompareAppVersion(string userVersion);
