namespace Corvane.Server;

/// <summary>Works on each player's requests one after another, so that one who sends many keeps nobody else waiting.</summary>
sealed class Turns
{
    /// <summary>When the last request of each player in line is done. Who waits for nothing is not in here.</summary>
    readonly Dictionary<string, Task> lines = [];

    public async Task<T> Take<T>(string player, Func<T> work)
    {
        var done = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        Task? before;
        lock (lines)
        {
            before = lines.GetValueOrDefault(player);
            lines[player] = done.Task;
        }
        if (before is not null)
            await before;
        try
        {
            return work();
        }
        finally
        {
            lock (lines)
            {
                if (lines[player] == done.Task)
                    lines.Remove(player);
            }
            done.SetResult();
        }
    }
}
