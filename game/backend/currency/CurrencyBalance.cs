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

    /// <summary>What the player sees.</summary>
    public int Local => Server + Unconfirmed + Unpushed;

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

    public void RaiseAdjusted() => Adjusted.Raise();
}
