using System.Reflection;
using System.Runtime.Loader;

namespace Corvane.Tests;

/// <summary>
/// The whole game once more in the process of the test, with statics of its own: another program with another data folder.
/// What it is to do stands in the static methods below, which run inside the copy.
/// </summary>
sealed class SecondCopy : AssemblyLoadContext
{
    readonly Type inside;

    public SecondCopy(string dataFolder, string server)
    {
        inside = LoadFromAssemblyPath(typeof(SecondCopy).Assembly.Location).GetType(typeof(SecondCopy).FullName!)!;
        Run(nameof(Start), dataFolder, server);
    }

    /// <summary>Plays the copy into a hub room, and names the players whose objects it sees there.</summary>
    public string[] EnterHub() => (string[])Run(nameof(RunIntoHub))!;

    public void End() => Run(nameof(Quit));

    // What the platform brings is shared; the game and its libraries are not.
    protected override Assembly? Load(AssemblyName name)
    {
        var file = Path.Combine(AppContext.BaseDirectory, name.Name + ".dll");
        return File.Exists(file) ? LoadFromAssemblyPath(file) : null;
    }

    object? Run(string method, params object[] arguments) =>
        inside.GetMethod(method, BindingFlags.Static | BindingFlags.NonPublic)!.Invoke(null, arguments);

    static void Start(string dataFolder, string server)
    {
        PlayfabManager.ServerAddress = server;
        App.Start(new AppOptions { DataFolder = dataFolder });
        App.Load(typeof(PlayfabManager).Assembly);
        App.Scenes.Load("Launcher");
    }

    static string[] RunIntoHub()
    {
        for (var frames = 0; !PhotonManager.localPlayer.Exists() && frames < 1000; frames++)
            App.RunFrame(0.01f);
        App.RunFrame(0.01f);
        return [.. PhotonManager.Instance.photonPlayerList.Select(p => p.photonPlayer!.UserId)];
    }

    static void Quit() => App.Quit();
}
