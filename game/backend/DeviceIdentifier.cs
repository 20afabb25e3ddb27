using System.Security.Cryptography;
using System.Text;

namespace Corvane;

/// <summary>
/// The secret by which the server knows this player again. It is made once and lies in the data folder, so another folder is another player.
/// To begin anew in the same folder, both of its files have to go.
/// </summary>
public static class DeviceIdentifier
{
    const int Length = 32;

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

    /// <summary>Nobody could find the account again without it, so a second file keeps it too.</summary>
    static string ReadOrMake(string file)
    {
        var copy = file + ".copy";
        var identifier = Find(file) ?? Make(file, copy);
        KeepCopy(identifier, file, copy);
        return identifier;
    }

    /// <summary>What is shorter is left of a write that was cut off. An editor may have added a line's end.</summary>
    static string? Find(string file) => File.Exists(file) && File.ReadAllText(file).Trim() is { Length: Length } whole ? whole : null;

    static string Make(string file, string copy)
    {
        var options = new FileStreamOptions { Mode = FileMode.OpenOrCreate, Access = FileAccess.ReadWrite, Share = FileShare.None };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var stream = new FileStream(file, options);
        if (new StreamReader(stream).ReadToEnd().Trim() is { Length: Length } made)
            return made;
        var identifier = Find(copy) ?? Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(Length / 2));
        stream.SetLength(0);
        stream.Write(Encoding.ASCII.GetBytes(identifier));
        stream.Flush(flushToDisk: true);
        return identifier;
    }

    static void KeepCopy(string identifier, string file, string copy)
    {
        try
        {
            if (Find(copy) != identifier) File.Copy(file, copy, overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The player can play all the same, and the next start tries again.
        }
    }

    /// <summary>
    /// What a player may tell others, so that an operator finds the account: it begins the hash that the server keeps, and gives nothing away.
    /// </summary>
    public static string Reference(string identifier) =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(identifier)).AsSpan(0, 8));
}
