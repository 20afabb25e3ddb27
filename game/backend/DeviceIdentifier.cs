using System.Security.Cryptography;
using System.Text;

namespace Corvane;

/// <summary>
/// The secret by which the server knows this player again. It is made once and lies in the data folder, so another folder is another player.
/// </summary>
public static class DeviceIdentifier
{
    const int ShortestAccepted = 16;

    /// <summary>Of two games that are started at once, one makes it, and the other waits for it.</summary>
    public static string Read(string dataFolder)
    {
        Directory.CreateDirectory(dataFolder);
        for (var moreTries = 50; ; moreTries--)
            try
            {
                return ReadOrMake(Path.Combine(dataFolder, "device"));
            }
            catch (IOException) when (moreTries > 0)
            {
                Thread.Sleep(10);
            }
    }

    static string ReadOrMake(string file)
    {
        if (File.Exists(file) && File.ReadAllText(file) is { Length: >= ShortestAccepted } known)
            return known;
        var options = new FileStreamOptions { Mode = FileMode.OpenOrCreate, Access = FileAccess.ReadWrite, Share = FileShare.None };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var stream = new FileStream(file, options);
        if (new StreamReader(stream).ReadToEnd() is { Length: >= ShortestAccepted } made)
            return made;
        // What no server takes is left of a write that was cut off.
        stream.SetLength(0);
        var identifier = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16));
        stream.Write(Encoding.ASCII.GetBytes(identifier));
        stream.Flush(flushToDisk: true);
        return identifier;
    }

    /// <summary>
    /// What a player may tell others, so that an operator finds the account: it begins the hash that the server keeps, and gives nothing away.
    /// </summary>
    public static string Reference(string identifier) =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(identifier)).AsSpan(0, 8));
}
