using Corvane.Engine.Desktop;

// --data FOLDER       the player's own folder: another folder is another player
// --server ADDRESS    where the players meet, this machine by default
var given = args.Chunk(2).Where(pair => pair.Length == 2).ToDictionary(pair => pair[0], pair => pair[1]);
var options = new AppOptions { HasWindow = true };
if (given.TryGetValue("--data", out var data))
    options = options with { DataFolder = data };
PlayfabManager.ServerAddress = given.GetValueOrDefault("--server", PlayfabManager.ServerAddress);

App.Start(options);
WorldLayers.Define();
App.Load(typeof(HeroUnit).Assembly);
Window.Open(1280, 720, "Corvane");
App.Scenes.Load("Launcher");
Window.Run();
