using System.Runtime.InteropServices;

namespace Corvane.Server;

/// <summary>
/// Keeps the server of a machine running when a game is ended from the terminal that both were started in, or with it: that game has something to save, and
/// others may play on.
/// </summary>
sealed class CompanionLifetime(Company company) : IHostLifetime, IDisposable
{
    /// <summary>When Windows goes down, it ends the programs with the highest level first. A game has 0x280.</summary>
    const uint LevelAfterGames = 0x100;

    readonly PosixSignalRegistration fromTerminal = PosixSignalRegistration.Create(PosixSignal.SIGINT, signal => signal.Cancel = true);
    readonly PosixSignalRegistration fromClosedTerminal = PosixSignalRegistration.Create(PosixSignal.SIGHUP, signal => signal.Cancel = true);

    readonly PosixSignalRegistration fromSystem = PosixSignalRegistration.Create(PosixSignal.SIGTERM, signal =>
    {
        signal.Cancel = true;
        company.SeeOff();
    });

    public Task WaitForStartAsync(CancellationToken cancellationToken)
    {
        if (OperatingSystem.IsWindows()) SetProcessShutdownParameters(LevelAfterGames, 0);
        return Task.CompletedTask;
    }

    public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;

    public void Dispose()
    {
        fromTerminal.Dispose();
        fromClosedTerminal.Dispose();
        fromSystem.Dispose();
    }

    [DllImport("kernel32")]
    static extern int SetProcessShutdownParameters(uint level, uint flags);
}
