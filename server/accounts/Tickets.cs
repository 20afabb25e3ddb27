using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace Corvane.Server;

/// <summary>Knows which player stands behind a ticket. A ticket is random, handed out at login, and the only proof of who calls.</summary>
public sealed class Tickets
{
    readonly ConcurrentDictionary<string, string> players = new();

    /// <summary>Makes a new ticket for a player who has just logged in.</summary>
    public string Issue(string playerId)
    {
        var ticket = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(32));
        players[ticket] = playerId;
        return ticket;
    }

    /// <summary>The player behind a ticket, or nothing when no login gave it out.</summary>
    public string? PlayerOf(string? ticket) => ticket is not null && players.TryGetValue(ticket, out var id) ? id : null;
}
