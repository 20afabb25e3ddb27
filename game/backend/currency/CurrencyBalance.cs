namespace Corvane;

/// <summary>What the player has of one currency: what the server last said, and what this game has changed since.</summary>
sealed class CurrencyBalance(string code)
{
    int server;

    public event Action? Adjusted;

    public string Code => code;

    public int Server
    {
        get => server;
        set
        {
            if (server == value)
                return;
            server = value;
            Adjusted.Raise();
        }
    }

    /// <summary>Changes that have not been sent.</summary>
    public int Unpushed { get; private set; }

    /// <summary>Changes that were sent and not yet confirmed.</summary>
    public int Unconfirmed { get; set; }

    /// <summary>Changes that an exchange brings to the server, together with what they belong to.</summary>
    public int Exchanging { get; private set; }

    /// <summary>What the player sees.</summary>
    public int Local => Server + Unconfirmed + Exchanging + Unpushed;

    public void Change(int amount)
    {
        Unpushed += amount;
        Adjusted.Raise();
    }

    /// <summary>Gives the changes away to be sent.</summary>
    public int TakeUnpushed()
    {
        var taken = Unpushed;
        Unpushed = 0;
        return taken;
    }

    /// <summary>Gives the changes away to an exchange, which is settled later.</summary>
    public int BeginExchange()
    {
        var taken = TakeUnpushed();
        Exchanging += taken;
        return taken;
    }

    /// <summary>What was not credited by the exchange goes out with the others.</summary>
    public void EndExchange(int amount, bool isSettled)
    {
        Exchanging -= amount;
        if (isSettled) server += amount;
        else Unpushed += amount;
    }

    public void RaiseAdjusted() => Adjusted.Raise();
}
