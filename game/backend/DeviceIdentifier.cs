using System.Security.Cryptography;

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
}
