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

    public void Play(float seconds = 0.01f) => Run(nameof(RunFrame), seconds);

    /// <summary>What it shows of a player; nothing while it does not see it.</summary>
    public (string Plate, Vector3 Position, string Helmet, string Action)? See(string userId) =>
        Run(nameof(LookAt), userId) is object[] { Length: 5 } seen
            ? ((string)seen[0], new Vector3((float)seen[1], 0, (float)seen[2]), (string)seen[3], (string)seen[4]) : null;

    public void End() => Run(nameof(Quit));

    /// <summary>Runs a static method of the tests inside the copy. What goes in and out must be of the platform's own types.</summary>
    public T Ask<T>(Func<T> method) => (T)Inside(method).Invoke(null, [])!;

    public void Do(Action method) => Inside(method).Invoke(null, []);

    MethodInfo Inside(Delegate method) =>
        inside.Assembly.GetType(method.Method.DeclaringType!.FullName!)!.GetMethod(method.Method.Name,
            BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)!;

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
    }

    static string[] RunIntoHub()
    {
        WayIntoHub.Play();
        App.RunFrame(0.01f);
        return [.. Players.Select(p => p.photonPlayer!.UserId)];
    }

    /// <summary>What this copy shows of another player: its level and name, where it stands, its helmet, and what it does.</summary>
    static object[] LookAt(string userId)
    {
        if (Players.Find(p => p.photonPlayer!.UserId == userId) is not { } player) return [];
        var (at, plate, moves) = (player.Place.Position, player.playerCanvas, player.Character.CharacterAnimation.anim);
        var action = player.SuperVehicle.parentObject.IsActive ? "rides" : moves.IsIn("Roll") ? "rolls" : moves.Is("Action") ? "waves" : "";
        return [$"{plate.playerLevelLabel.Text} {plate.displayNameLabel.Text}", at.X, at.Z,
            player.Character.CharacterGear.currentServerState.equippedDictionary[EquippableSlotType.Helmet], action];
    }

    static void RunFrame(float seconds) => App.RunFrame(seconds);

    static List<PhotonPlayerManager> Players => PhotonManager.Instance.photonPlayerList;

    static void Quit() => App.Quit();
}
