namespace Corvane.Server.Contract;

/// <summary>
/// Finds the account of a device. The identifier is the account's only secret and travels in no other request.
/// A game names its check-in, under which it reads the player's records. The newest one counts: with it, all older ones are over.
/// A game that goes on with a check-in that is over, or for an account that is no more, is refused and has to begin anew.
/// </summary>
public sealed record LogIn(string CustomId, bool CreateAccount, string? CheckIn = null, bool GoesOn = false) : IRequest<LoggedIn>;
