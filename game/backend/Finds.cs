using Corvane.Server.Contract;

namespace Corvane;

/// <summary>
/// Brings home what the player finds in the world, one request at a time. One that is not answered is made again under the same id:
/// nothing is lost when it never arrived, and nothing counts twice when only its answer was lost. Only a game that is over gives it up.
/// </summary>
sealed class Finds(PlayfabManager gateway)
{
    const float SecondsBetweenTries = 2;

    readonly Queue<(Func<RunFunction> Request, Action<FunctionAnswer> Answered)> waiting = [];

    /// <summary>The request is put together when its turn has come, from what the player owns then.</summary>
    public void Add(Func<RunFunction> request, Action<FunctionAnswer> answered)
    {
        waiting.Enqueue((request, answered));
        if (waiting.Count == 1) SendNext();
    }

    void SendNext()
    {
        if (!waiting.TryPeek(out var next)) return;
        var request = next.Request();
        request.CallId = Guid.NewGuid().ToString("N");
        Send(request);
    }

    void Send(RunFunction request) => gateway.Client.Send(request, answer =>
    {
        if (answer.Error is { } error) Log.Warning($"The server does not grant what was found: {error.Message}");
        waiting.Dequeue().Answered(answer);
        SendNext();
    }, error =>
    {
        if (PlayfabManager.EndsGame(error)) gateway.PlayFabError(error);
        else gateway.PerformActionAfterRealtimeDelay(() => Send(request), SecondsBetweenTries);
    });
}
