namespace Corvane.Server.Contract;

/// <summary>Finds the account of a device. The identifier is the account's only secret and travels in no other request.</summary>
public sealed record LogIn(string CustomId, bool CreateAccount) : IRequest<LoggedIn>;
