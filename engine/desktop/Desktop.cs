using System.ComponentModel;
using System.Diagnostics;

namespace Corvane.Engine.Desktop;

/// <summary>What the desktop around the window does for the program.</summary>
static class Desktop
{
    /// <summary>Opens an address of the web in the player's browser, and nothing else.</summary>
    public static void Browse(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var page) && page.Scheme is "http" or "https")
            Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true });
        else Log.Warning($"{address} is no address of the web");
    }

    /// <summary>Shows a notification, where the desktop has a program for that. By the channel, some desktops let the player choose what is shown.</summary>
    public static void Notify(string channel, string title, string text)
    {
        if (OperatingSystem.IsLinux())
            Start(new ProcessStartInfo("notify-send", ["--app-name", AppDomain.CurrentDomain.FriendlyName, "--category", channel, "--", title, text]));
        else if (OperatingSystem.IsMacOS())
            Start(new ProcessStartInfo("osascript",
                ["-e", "on run argv", "-e", "display notification (item 2 of argv) with title (item 1 of argv)", "-e", "end run", title, text]));
    }

    static void Start(ProcessStartInfo start)
    {
        try
        {
            Process.Start(start)?.Dispose();
        }
        catch (Win32Exception error)
        {
            Log.Warning($"{start.FileName} could not be opened: {error.Message}");
        }
    }
}
