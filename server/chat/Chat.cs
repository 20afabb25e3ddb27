using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>Who is in the chat, and who hears what. Players of different game versions do not hear each other, as they do not meet in rooms.</summary>
public sealed class Chat
{
    readonly Lock gate = new();
    readonly Dictionary<string, ChatUser> online = [];
    readonly Dictionary<string, Pace> paces = [];
    readonly Audience channels = new(RealtimeLimits.ChannelsPerPlayer, "channels");
    readonly Audience watchers = new(RealtimeLimits.WatchedPlayers, "players");

    /// <summary>A newer connection of a player takes the place of the older.</summary>
    public void Connect(ChatUser user)
    {
        lock (gate)
        {
            if (online.GetValueOrDefault(user.UserId) is { } older)
            {
                Forget(older);
                older.Outbox.Send(client => client.Replaced());
            }
            online[user.UserId] = user;
            user.Outbox.Send(client => client.Ready(user.UserId));
        }
    }

    /// <summary>How fast a player speaks. A new connection does not begin anew.</summary>
    public Pace PaceOf(ChatUser user)
    {
        lock (gate)
        {
            if (!paces.TryGetValue(user.UserId, out var pace))
            {
                foreach (var silent in paces.Where(other => other.Value.IsIdle).Select(other => other.Key).ToArray())
                    paces.Remove(silent);
                paces[user.UserId] = pace = new Pace(RealtimeLimits.ChatLinesAtOnce, perSecond: 1);
            }
            return pace;
        }
    }

    /// <summary>Announces the player as offline, however the connection was lost. One who is back already on a newer connection stays online.</summary>
    public void Disconnect(ChatUser user)
    {
        lock (gate)
        {
            if (!IsOnline(user))
                return;
            Forget(user);
            Announce(user, ChatStatus.Offline, null);
        }
    }

    public void Subscribe(ChatUser user, string[] added)
    {
        lock (gate)
        {
            if (IsOnline(user))
                channels.Add(user, added);
        }
    }

    public void Unsubscribe(ChatUser user, string[] removed)
    {
        lock (gate)
            channels.Remove(user, removed);
    }

    public void Publish(ChatUser sender, string channel, string text)
    {
        lock (gate)
        {
            if (channels.Of(channel).Contains(sender))
                Tell(sender, channels.Of(channel), client => client.Published(channel, sender.UserId, sender.Name, text));
        }
    }

    public void SendPrivate(ChatUser sender, string userId, string text)
    {
        lock (gate)
        {
            ChatUser[] both = online.TryGetValue(userId, out var receiver) && receiver != sender ? [receiver, sender] : [sender];
            Tell(sender, both, client => client.PrivateReceived(sender.UserId, text));
        }
    }

    public void SetStatus(ChatUser sender, int status, bool? message)
    {
        lock (gate)
        {
            if (IsOnline(sender))
                Announce(sender, status, message);
        }
    }

    /// <summary>Whoever is online already is announced at once.</summary>
    public void Watch(ChatUser user, string[] userIds)
    {
        lock (gate)
        {
            if (!IsOnline(user))
                return;
            watchers.Add(user, userIds);
            foreach (var friend in userIds.Select(id => online.GetValueOrDefault(id)).Where(friend => friend?.GameVersion == user.GameVersion))
                user.Outbox.Send(client => client.StatusChanged(friend!.UserId, ChatStatus.Online, null));
        }
    }

    bool IsOnline(ChatUser user) => online.GetValueOrDefault(user.UserId) == user;

    void Forget(ChatUser user)
    {
        online.Remove(user.UserId);
        channels.Remove(user);
        watchers.Remove(user);
    }

    void Announce(ChatUser sender, int status, bool? message) =>
        Tell(sender, watchers.Of(sender.UserId), client => client.StatusChanged(sender.UserId, status, message));

    static void Tell(ChatUser sender, IEnumerable<ChatUser> audience, Func<IChatClient, Task> notice)
    {
        foreach (var user in audience.Where(u => u.GameVersion == sender.GameVersion))
            user.Outbox.Send(notice);
    }
}
