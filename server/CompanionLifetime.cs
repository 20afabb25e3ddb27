using System.Runtime.InteropServices;

namespace Corvane.Server;

/// <summary>
/// Keeps the server of a machine running when a game is ended from the terminal that both were started in, or with it: that game has something to save, and
/// others may play on.
/// </summary>
sealed class CompanionLifetime(Company company) : IHostLifetime, IDisposable
{
    readonly PosixSignalRegistration fromTerminal = PosixSignalRegistration.Create(PosixSignal.SIGINT, signal => signal.Cancel = true);
    readonly PosixSignalRegistration fromClosedTerminal = PosixSignalRegistration.Create(PosixSignal.SIGHUP, signal => signal.Cancel = true);

    readonly PosixSignalRegistration fromSystem = PosixSignalRegistration.Create(PosixSignal.SIGTERM, signal =>
    {
        signal.Cancel = true;
        company.SeeOff();
    });

    public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

    public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;

    public void Dispose()
    {
        fromTerminal.Dispose();
        fromClosedTerminal.Dispose();
        fromSystem.Dispose();
    }
}
