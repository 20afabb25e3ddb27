namespace Corvane.Server.Contract;

/// <summary>Who has logged in, and the ticket that proves it from now on.</summary>
public sealed record LoggedIn(string PlayerId, string Ticket);
