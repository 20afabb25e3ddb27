using System.ComponentModel;
using System.Diagnostics;
using System.Net.Sockets;

namespace Corvane;

/// <summary>
/// The server that the game starts beside itself when nobody answers on this machine. It is a process of its own, so that the next game
/// finds it there, and ends by itself some time after its last player.
/// </summary>
sealed class CompanionServer(Uri address)
{
    const string FileName = "Corvane.Server";

    static readonly TimeSpan patience = TimeSpan.FromSeconds(15);

    readonly SemaphoreSlim starting = new(1);

    /// <summary>The server that was built with the game.</summary>
    public static string Program { get; set; } =
        Path.Combine(AppContext.BaseDirectory, "server", OperatingSystem.IsWindows() ? FileName + ".exe" : FileName);

    /// <summary>Somebody else runs the server there, and needs its address to start it again.</summary>
    public bool IsUnwanted { get; set; }

    /// <summary>Only for an address of this machine, and when the server was built with the game.</summary>
    public bool IsAvailable => address.IsLoopback && !IsUnwanted && File.Exists(Program);

    /// <summary>Why the server that was started last did not start, or has ended at once; nothing when it runs.</summary>
    public string? Fault { get; private set; }

    /// <summary>Returns when a server answers, whoever started it, or when there will be none.</summary>
    public async Task Start()
    {
        await starting.WaitAsync();
        try
        {
            Fault = null;
            if (await Answers())
                return;
            using var server = StartProcess();
            for (var start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < patience;)
            {
                var hasEnded = server.HasExited;
                if (await Answers())
                    return;
                if (hasEnded)
                {
                    Fault = (await server.StandardError.ReadToEndAsync()).Trim();
                    return;
                }
                await Task.Delay(50);
            }
        }
        catch (Win32Exception refusal)
        {
            Fault = refusal.Message;
        }
        finally
        {
            starting.Release();
        }
    }

    /// <summary>It outlives this game, so it must hold neither its terminal nor its output.</summary>
    Process StartProcess()
    {
        var start = new ProcessStartInfo(Program,
            ["--companion", "true", "--address", address.GetLeftPart(UriPartial.Authority), "--content", App.Options.ContentFolder])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            CreateNoWindow = true,
        };
        return Process.Start(start)!;
    }

    async Task<bool> Answers()
    {
        using var connection = new TcpClient();
        try
        {
            await connection.ConnectAsync(address.Host, address.Port);
            return true;
        }
        catch (SocketException)
        {
            return false;
        }
    }
}
