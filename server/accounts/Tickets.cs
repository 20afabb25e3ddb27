using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace Corvane.Server;

/// <summary>Knows which player stands behind a ticket. A ticket is random, handed out at login, and the only proof of who calls.</summary>
public sealed class Tickets
{
    const int MostOfAPlayer = 4;

    readonly ConcurrentDictionary<string, string> players = new();
    readonly ConcurrentDictionary<string, string[]> tickets = new();

    /// <summary>Makes a new ticket for a player who has just logged in. The oldest of many logins ends.</summary>
    public string Issue(string playerId)
    {
        var ticket = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(32));
        players[ticket] = playerId;
        var held = tickets.AddOrUpdate(playerId, [ticket], (_, earlier) => [ticket, .. earlier]);
        if (held.Length > MostOfAPlayer)
        {
            tickets.TryUpdate(playerId, held[..MostOfAPlayer], held);
            foreach (var old in held[MostOfAPlayer..])
                players.TryRemove(old, out _);
        }
        return ticket;
    }

    /// <summary>The player behind a ticket, or nothing when no login gave it out.</summary>
    public string? PlayerOf(string? ticket) => ticket is not null && players.TryGetValue(ticket, out var id) ? id : null;

    /// <summary>Ends all logins of a player.</summary>
    public void Revoke(string playerId)
    {
        if (tickets.TryRemove(playerId, out var held))
            foreach (var ticket in held)
                players.TryRemove(ticket, out _);
    }
}
