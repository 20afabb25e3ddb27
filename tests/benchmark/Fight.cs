/*
 * Plays a crowded fight in a hidden window and times its logic and its drawing apart, then times a
 * separate process of the game up to its first picture. Play advances the game by a frame and
 * fires shots, while Draw only gathers and shows what is there. Median runs either of them and
 * times each call. The window is closed before the other process starts, so the two do not
 * compete.
 */
using System.Diagnostics;
using Corvane.Engine.Desktop;

namespace Corvane.Benchmark;

/// <summary>
/// What a full fight costs: forty enemies around the hero, 150 shots in the air, the whole display. And how soon the game shows its first picture.
/// </summary>
static class Fight
{
    const int Crowd = 40, Shots = 150, Frames = 600, Pictures = 60;
    const float ShotLife = 2, Frame = 1 / 60f;

    static readonly Enemies[] species = [Enemies.CRAB, Enemies.BAT, Enemies.PEA_SHOOTER, Enemies.SPLISH, Enemies.WOLF];

    public static void Run()
    {
        Window.Open(1280, 720, "Benchmark", isHidden: true);
        WorldLayers.Define();
        App.Load(typeof(GameBalancer).Assembly);
        App.Scenes.Load("Training");
        App.RunFor(1);
        HeroManager.localHero!.isInvunerable = true;
        for (var i = 0; i < Crowd; i++)
            UnitManager.Instance.TrySpawnUnit(1, species[i % species.Length], EnemyRarity.Basic, EnemyRank.Minion, default, SpawnCaller.worldWaveSpawner, 35);
        // About 240 frames, twice the life of a shot, so that the number in the air has settled
        // before anything is measured.
        for (var i = 0; i < ShotLife * 2 / Frame; i++) Play(i);

        var memory = GC.GetAllocatedBytesForCurrentThread();
        var logic = Median(Frames, Play);
        // Includes the array of times in Median, about 8 bytes a frame.
        memory = (GC.GetAllocatedBytesForCurrentThread() - memory) / Frames;
        Console.WriteLine(FormattableString.Invariant($"Logic: {logic:0.00} ms a frame, {memory} bytes of garbage"));
        var list = new DrawList();
        // The median is evaluated first and fills the list, and only then are its parts counted.
        Console.WriteLine(FormattableString.Invariant(
            $"Drawing: {Median(Pictures, _ => Draw(list)):0.0} ms a frame of {list.Meshes.Sum(mesh => mesh.Value.Count)} parts"));
        Window.Close();
        Console.WriteLine(FormattableString.Invariant($"First picture: {FirstPicture().TotalSeconds:0.0} s after the start"));
    }

    /// <summary>One frame, in which as many shots begin as end.</summary>
    static void Play(int frame)
    {
        const float shotsInFrame = Shots / ShotLife * Frame;
        var hero = HeroManager.localHero!;
        // At 1.25 shots a frame, the difference of the rounded totals gives 1, 1, 1, 2 and so on,
        // which needs frame numbers without gaps. The shots do no damage, so the crowd does not
        // thin out.
        for (var count = (int)((frame + 1) * shotsInFrame) - (int)(frame * shotsInFrame); count > 0; count--)
            hero.heroShooting.currentProjectileData.Fire(new Damage(0, DamageTarget.ENEMY), hero.Place.Position + new Vector3(0, 9, 0), Quaternion.Identity,
                Turn.Direction(frame * 37), speedMultiplier: 0.2f);
        App.RunFrame(Frame);
    }

    static void Draw(DrawList list)
    {
        // The list is reused, and without this each picture would add to the one before.
        list.Clear();
        App.Visuals.Gather(list, App.Cameras.Main);
        Window.Show(list, App.Cameras.Main);
    }

    static double Median(int count, Action<int> action)
    {
        var times = new double[count];
        for (var i = 0; i < count; i++)
        {
            var start = Stopwatch.GetTimestamp();
            action(i);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        return times[count / 2];
    }

    static TimeSpan FirstPicture()
    {
        var folder = Directory.CreateTempSubdirectory("corvane-start-").FullName;
        var file = Path.Combine(folder, "first.png");
        var start = Stopwatch.GetTimestamp();
        // Beside this program lies only a part of what the game needs.
        var program = typeof(GameBalancer).Assembly.Location.Replace(Path.Combine("tests", "benchmark"), "game");
        using var game = Process.Start("dotnet", [program, "--data", folder, "--picture", file, "--seconds", "0"]);
        while (!File.Exists(file) && !game.HasExited) Thread.Sleep(5);
        // Taken before the wait for the end, so that shutting down does not count. The loop looks
        // every 5 ms, which limits how exact the time is.
        var time = Stopwatch.GetElapsedTime(start);
        game.WaitForExit();
        if (!File.Exists(file)) throw new InvalidOperationException($"The game has ended without a picture, with code {game.ExitCode}");
        // Only after the game has ended, as it may still use its data folder until then.
        Directory.Delete(folder, recursive: true);
        return time;
    }
}
