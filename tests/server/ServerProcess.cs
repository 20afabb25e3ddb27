using System.Diagnostics;

namespace Corvane.Server.Tests;

/// <summary>The server as a process of its own, which can be ended without a word.</summary>
sealed class ServerProcess : IDisposable
{
    readonly Process process;

    ServerProcess(Process process, string address)
    {
        this.process = process;
        Address = address;
    }

    public string Address { get; }

    public static async Task<ServerProcess> Start(string dataFolder, params string[] options)
    {
        var program = Path.Combine(AppContext.BaseDirectory, "Corvane.Server.dll");
        var process = Process.Start(new ProcessStartInfo("dotnet", [program, "--address", "http://127.0.0.1:0", "--data", dataFolder, .. options])
            { RedirectStandardOutput = true })!;
        var greeting = await process.StandardOutput.ReadLineAsync() ?? throw new InvalidOperationException("The server did not start.");
        return new ServerProcess(process, greeting.Split(' ').First(word => word.StartsWith("http", StringComparison.Ordinal)));
    }

    /// <summary>Sends a signal by its name, as a terminal or the system does. Windows knows none.</summary>
    public void Signal(string name)
    {
        using var sender = Process.Start("kill", [$"-{name}", $"{process.Id}"]);
        sender.WaitForExit();
    }

    public async Task<int> End()
    {
        await process.WaitForExitAsync();
        return process.ExitCode;
    }

    public void Kill()
    {
        process.Kill();
        process.WaitForExit();
    }

    public void Dispose()
    {
        Kill();
        process.Dispose();
    }
}
