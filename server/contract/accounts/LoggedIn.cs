namespace Corvane.Server.Contract;

/// <summary>
/// Who has logged in, and the ticket that proves it from now on. A server that has an operator is started again by that one: no game may put its own in its
/// place.
/// </summary>
public sealed record LoggedIn(string PlayerId, string Ticket, bool HasOperator = false);
