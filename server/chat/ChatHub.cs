/*
 * Receives the calls of chat clients, checks names and texts against RealtimeLimits and passes
 * them to the shared Chat. A connection first gets a ChatUser, which becomes known to the chat
 * only through Enter; until then the other calls are refused. On disconnect the user leaves the
 * chat and its outbox is closed.
 */
using Corvane.Server.Contract;
using Microsoft.AspNetCore.SignalR;

namespace Corvane.Server;

/// <summary>The door to the chat: checks what comes in and hands it on.</summary>
public sealed class ChatHub(Chat chat, Accounts? accounts = null) : Hub<IChatClient>, IChatServer
{
    /// <summary>
    /// SignalR makes a new hub object for each call, so the user is kept in the connection's Items,
    /// not in a field.
    /// </summary>
    ChatUser Connected => (ChatUser)Context.Items[nameof(ChatHub)]!;

    /// <summary>
    /// A game version that is not empty is the mark of having entered.
    /// </summary>
    ChatUser User => Connected.GameVersion.Length > 0 ? Connected : throw new ArgumentException("The player has not entered yet.");

    public override Task OnConnectedAsync()
    {
        Context.Items[nameof(ChatHub)] = new ChatUser(Context.UserIdentifier!, new(Clients.Caller, Context.Abort));
        return Task.CompletedTask;
    }

    public override Task OnDisconnectedAsync(Exception? exception)
    {
        // Does nothing for a user who never entered or whose place a newer connection took, as
        // Chat compares the object and not just the id.
        chat.Disconnect(Connected);
        Connected.Outbox.Close();
        return Task.CompletedTask;
    }

    public Task Enter(string gameVersion)
    {
        RealtimeLimits.Name(gameVersion, "The game version");
        if (Connected.GameVersion.Length > 0)
            throw new ArgumentException("The player has entered already.");
        // Name and version are set before Connect, because from then on other players' messages
        // are filtered by this version.
        Connected.Name = accounts?.NameOf(Connected.UserId) ?? "";
        Connected.GameVersion = gameVersion;
        chat.Connect(Connected);
        return Task.CompletedTask;
    }

    public Task Subscribe(string[] channels)
    {
        RealtimeLimits.Names(channels, RealtimeLimits.ChannelsPerPlayer, "A channel");
        chat.Subscribe(User, channels);
        return Task.CompletedTask;
    }

    public Task Unsubscribe(string[] channels)
    {
        RealtimeLimits.Names(channels, RealtimeLimits.ChannelsPerPlayer, "A channel");
        chat.Unsubscribe(User, channels);
        return Task.CompletedTask;
    }

    public async Task Publish(string channel, string text)
    {
        RealtimeLimits.Name(channel, "A channel");
        RealtimeLimits.Text(text, RealtimeLimits.ChatTextLength, "A message");
        // The wait happens outside the chat's lock, which PaceOf holds only for its lookup, so one
        // fast speaker does not hold up the others. Bad input is checked earlier and does not get
        // this far.
        await chat.PaceOf(User).Keep();
        chat.Publish(User, channel, text);
    }

    public Task SendPrivate(string userId, string text)
    {
        RealtimeLimits.Name(userId, "A player's id");
        RealtimeLimits.Text(text, RealtimeLimits.ChatTextLength, "A message");
        chat.SendPrivate(User, userId, text);
        return Task.CompletedTask;
    }

    public Task SetStatus(int status, bool? message)
    {
        chat.SetStatus(User, status, message);
        return Task.CompletedTask;
    }

    public Task Watch(string[] userIds)
    {
        RealtimeLimits.Names(userIds, RealtimeLimits.WatchedPlayers, "A player's id");
        chat.Watch(User, userIds);
        return Task.CompletedTask;
    }
}
