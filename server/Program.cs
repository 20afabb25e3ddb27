using Corvane.Server;

// The server of the game, and its operator's commands:
//   [--address http://0.0.0.0:7350] [--data FOLDER] [--content FOLDER]    serves many players
//   --companion true ...                                                  serves the players of this machine and ends after the last one
//   ban NAME [--data FOLDER]     unban NAME [--data FOLDER]               by player id, display name or the number that the banned player is shown

var options = new ConfigurationBuilder().AddCommandLine(args).Build();
var isCompanion = options["companion"] == "true";
var settings = new ServerSettings
{
    DataFolder = options["data"] ?? Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Corvane", "server"),
    Address = options["address"] ?? ServerSettings.DefaultAddress,
    ContentFolder = options["content"] ?? Path.Combine(AppContext.BaseDirectory, "content"),
    EndsWhenAloneFor = isCompanion ? TimeSpan.FromSeconds(30) : null,
    AcceptsTestPurchases = isCompanion,
};

try
{
    if (args is ["ban" or "unban", var name, ..])
        return SetBanned(name, args[0] == "ban");
    await using var app = GameServer.Build(settings);
    await app.StartAsync();
    Console.WriteLine($"Corvane's server answers at {string.Join(", ", app.Urls)} and keeps its data in {settings.DataFolder}");
    await app.WaitForShutdownAsync();
    return app.Services.GetRequiredService<Database>().IsDamaged ? 1 : 0;
}
catch (Exception refusal) when (refusal is ContentException or InvalidDataException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(refusal.Message);
    return 1;
}

int SetBanned(string name, bool isBanned)
{
    using var database = new Database(settings.DataFolder);
    var isKnown = Accounts.SetBanned(database, name, isBanned);
    Console.WriteLine(isKnown ? $"{name} is {(isBanned ? "banned" : "free to play")}." : $"There is no player {name}.");
    return isKnown ? 0 : 1;
}
