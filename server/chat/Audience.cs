/*
 * Keeps two maps that mirror each other, subject to listeners and listener to subjects, so that
 * both a lookup and a player's departure are quick. It has no lock of its own; Chat calls it while
 * holding its gate.
 */
namespace Corvane.Server;

/// <summary>Who listens to what: to channels by their name, or to players by their id.</summary>
public sealed class Audience(int mostPerUser, string what)
{
    readonly Dictionary<string, HashSet<ChatUser>> listeners = [];
    readonly Dictionary<ChatUser, HashSet<string>> subjects = [];

    /// <summary>
    /// Hands out the live set, not a copy, so the caller has to finish with it under the same lock.
    /// </summary>
    public IEnumerable<ChatUser> Of(string subject) => listeners.GetValueOrDefault(subject) ?? Enumerable.Empty<ChatUser>();

    public void Add(ChatUser user, string[] added)
    {
        if (!subjects.TryGetValue(user, out var own))
            subjects[user] = own = [];
        // Union counts repeats once: with a limit of 3, holding a and b and adding b, c, c makes 3
        // and passes.
        if (own.Union(added).Count() > mostPerUser)
            throw new ArgumentException($"A player can listen to {mostPerUser} {what} at most.");
        foreach (var subject in added.Where(own.Add))
        {
            if (!listeners.TryGetValue(subject, out var all))
                listeners[subject] = all = [];
            all.Add(user);
        }
    }

    public void Remove(ChatUser user, IEnumerable<string> removed)
    {
        // Only subjects the user really held get through, so the lookup in listeners finds its
        // set.
        foreach (var subject in removed.Where(s => subjects.GetValueOrDefault(user)?.Remove(s) == true))
        {
            listeners[subject].Remove(user);
            if (listeners[subject].Count == 0)
                listeners.Remove(subject);
        }
    }

    public void Remove(ChatUser user)
    {
        // A copy, because the other overload takes subjects out of this very set.
        Remove(user, subjects.GetValueOrDefault(user)?.ToArray() ?? []);
        subjects.Remove(user);
    }
}
