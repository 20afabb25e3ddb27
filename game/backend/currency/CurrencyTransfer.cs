using Corvane.Models.Playfab;
using Corvane.Server.Contract;

namespace Corvane;

/// <summary>
/// Brings the changes of one balance to the server, one request at a time. A request that was not answered is sent again under the same id,
/// so nothing is lost when it never arrived and nothing counts twice when only its answer was lost.
/// </summary>
sealed class CurrencyTransfer(string code, PlayfabManager gateway)
{
    readonly List<Action<bool>> waiting = [];
    int unsent;
    int sent;
    string callId = "";
    bool isUnderWay, isRepeated;

    public void Add(int amount)
    {
        unsent += amount;
        CurrencyManager.Instance.SetUnconfirmed(code, sent + unsent);
        Resume();
    }

    /// <summary>Calls back once the server knows all changes so far, or when it cannot be told now.</summary>
    public void WhenSettled(Action<bool> callback)
    {
        waiting.Add(callback);
        Resume();
    }

    void Resume()
    {
        if (isUnderWay)
            return;
        if (sent == 0)
        {
            (sent, unsent) = (unsent, 0);
            callId = Guid.NewGuid().ToString("N");
        }
        if (sent == 0)
            Settle(true);
        else
            Send();
    }

    void Send()
    {
        isUnderWay = true;
        var request = sent > 0
            ? PlayfabManager.CloudScriptRequest("addCurrencySafe", new AddCurrencySafe(sent, code))
            : PlayfabManager.CloudScriptRequest("subtractCurrencySafe", new SubtractCurrencySafe(-sent, code));
        request.CallId = callId;
        gateway.Ask(request, OnAnswered, OnFailed);
    }

    void OnAnswered(FunctionAnswer answer)
    {
        isUnderWay = false;
        sent = 0;
        CurrencyManager.Instance.SetUnconfirmed(code, unsent);
        if (answer.Result<CurrencyChange>()?.safeResult is { } balance)
            CurrencyManager.Instance.SetCurrency(balance.VirtualCurrency, balance.Balance);
        else
            Log.Warning($"The server refuses a change of {code}: {answer.Error?.Message}");
        if (isRepeated) gateway.ReadAfterRepetition(Enum.Parse<PlayFabVirtualCurrency>(code));
        isRepeated = false;
        Resume();
    }

    void OnFailed()
    {
        (isUnderWay, isRepeated) = (false, true);
        if (!gateway.IsOver) CurrencyManager.Instance.PushAgain();
        Settle(false);
    }

    void Settle(bool isDone)
    {
        var callbacks = waiting.ToArray();
        waiting.Clear();
        foreach (var callback in callbacks)
            callback(isDone);
    }
}
