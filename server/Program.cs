using Corvane.Server;

var data = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Corvane", "server");
await GameServer.Build(new ServerSettings { DataFolder = data }).RunAsync();
