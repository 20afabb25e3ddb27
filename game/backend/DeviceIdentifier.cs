using System.Security.Cryptography;
using System.Text;

namespace Corvane;

/// <summary>
/// The secret by which the server knows this player again. It is made once and lies in the data folder, so another folder is another player.
/// </summary>
public static class DeviceIdentifier
{
    public static string Read(string dataFolder)
    {
        var file = Path.Combine(dataFolder, "device");
        if (File.Exists(file) && File.ReadAllText(file) is { Length: > 0 } known)
            return known;

        Directory.CreateDirectory(dataFolder);
        var made = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16));
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var writer = new StreamWriter(file, options);
        writer.Write(made);
        return made;
    }

    /// <summary>
    /// What a player may tell others, so that an operator finds the account: it begins the hash that the server keeps, and gives nothing away.
    /// </summary>
    public static string Reference(string identifier) =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(identifier)).AsSpan(0, 8));
}
