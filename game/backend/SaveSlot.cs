namespace Corvane;

/// <summary>
/// What one manager keeps for the player at the server. Its changes are written by the next save, again when that failed, and prizes that the record gives are
/// granted together with it.
/// A record that could not be read is never written over.
/// </summary>
public sealed class SaveSlot(Func<Dictionary<string, string>> record)
{
    readonly List<(Action<Exchange> Join, Action<bool> Callback)> claims = [];
    readonly List<Action> waiting = [];
    bool isSettling;
    int lent;

    /// <summary>Whose record it is, by player id.</summary>
    string owner = "";

    /// <summary>Something has changed since the record was written.</summary>
    public bool IsDirty { get; set; }

    /// <summary>An exchange writes the record, and the server has not answered yet.</summary>
    public bool IsClaiming => isSettling || lent > 0;

    /// <summary>Off while the saved record could not be read, so that it is kept as it is.</summary>
    public bool CanWrite { get; private set; } = true;

    /// <summary>Whether a login has to read the record. What this player has changed since the connection was lost is ahead of it and stays.</summary>
    public bool HasToRead(bool hasUnmarkedChanges = false)
    {
        var player = PlayfabManager.Instance._playfabId;
        var isAhead = player == owner && CanWrite && (IsDirty || IsClaiming || hasUnmarkedChanges);
        owner = player;
        return !isAhead;
    }

    /// <summary>Begins with nothing read and nothing to write.</summary>
    public void Clear() => (IsDirty, CanWrite) = (false, true);

    /// <summary>Reads what is saved under a key; nothing when there is none. From then on, what cannot be read is not written either.</summary>
    public T? Read<T>(IReadOnlyDictionary<string, UserDataSlot> saved, string key) where T : class
    {
        if (!saved.TryGetValue(key, out var slot)) return null;
        CanWrite &= Json.TryRead<T>(slot.Value, out var data);
        return data;
    }

    /// <summary>Writes the record if it has changed. The callback comes in any case.</summary>
    public void Push(Action? callback = null)
    {
        // Nobody will hear an answer any more.
        if (App.IsQuitting && claims.Count > 0) SendClaims();
        else if (IsDirty) ForcePush(callback);
        else if (IsClaiming && callback is not null) waiting.Add(callback);
        else callback?.Invoke();
    }

    /// <summary>Writes the record. When that fails, the next save does it.</summary>
    public void ForcePush(Action? callback = null)
    {
        if (!CanWrite || PlayfabManager.Instance.OrNone() is not { } gateway)
        {
            IsDirty = false;
            callback?.Invoke();
        }
        else if (IsClaiming)
        {
            // The record says already that prizes were taken, and they may still be refused.
            IsDirty = true;
            if (callback is not null) waiting.Add(callback);
        }
        else if (gateway.IsChangingSeason)
        {
            IsDirty = true;
            gateway.Unsaved.Add(this);
            callback?.Invoke();
        }
        else
        {
            var data = record();
            IsDirty = false;
            gateway.UpdateUserData(data, isWritten =>
            {
                IsDirty |= !isWritten;
                if (!isWritten) gateway.Unsaved.Add(this);
                callback?.Invoke();
            });
        }
    }

    /// <summary>
    /// Grants prizes for which the record was marked just before, both or neither. The callback hears whether that happened; when it did not, it takes the mark
    /// back. To show the prizes as well, use <see cref="PrizeManager.Claim"/>. Those of a daily reward are granted when the server finds that its day has
    /// passed.
    /// </summary>
    public void Claim(IReadOnlyList<Prize> prizes, Action<bool> callback, DailyRewardBase.DailyRewardType? daily = null) => Claim(exchange =>
    {
        foreach (var prize in prizes) exchange.Give(prize);
        exchange.daily ??= daily?.ToString();
    }, callback);

    /// <summary>The same for anything else that changes hands, and that is put into the exchange when its turn has come.</summary>
    public void Claim(Action<Exchange> join, Action<bool> callback)
    {
        if (!CanWrite || PlayfabManager.Instance.OrNone() is not { IsChangingSeason: false })
        {
            callback(false);
            return;
        }
        claims.Add((join, callback));
        if (!IsClaiming) SendClaims();
    }

    /// <summary>The claim of another slot will write this record along. Until that is settled nothing else does.</summary>
    public void Lend() => lent++;

    /// <summary>That claim is settled.</summary>
    public void TakeBack(bool isWritten)
    {
        lent--;
        IsDirty |= !isWritten;
        if (!IsClaiming) GoOn();
    }

    public void WriteInto(Exchange exchange)
    {
        if (!CanWrite) return;
        foreach (var (key, text) in record()) exchange.data[key] = text;
        IsDirty = false;
    }

    void SendClaims()
    {
        var sent = claims.ToArray();
        claims.Clear();
        isSettling = true;
        var exchange = new Exchange();
        WriteInto(exchange);
        foreach (var claim in sent) claim.Join(exchange);
        PlayfabManager.Instance.Settle(exchange, granted =>
        {
            isSettling = false;
            IsDirty |= granted is null;
            foreach (var claim in sent) claim.Callback(granted is not null);
            if (!IsClaiming) GoOn();
        });
    }

    void GoOn()
    {
        if (claims.Count > 0)
        {
            SendClaims();
            return;
        }
        var callbacks = waiting.ToArray();
        waiting.Clear();
        Push(() => Array.ForEach(callbacks, callback => callback()));
    }
}
