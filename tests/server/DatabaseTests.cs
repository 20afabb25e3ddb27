/*
 * Checks what becomes of saved data when the process is killed, the file is damaged, moved or
 * deleted, or the disk is full. Each test works in a temporary folder of its own, which holds the
 * data file, the copy a server makes of it (copy.db) and a damaged file that was put aside
 * (damaged.db). Some tests use Database or DataFile directly, some a RunningServer, and those that
 * need a kill or an exit code a separate ServerProcess. Most follow one path: start twice so that
 * file and copy exist, do harm, start again and compare the coins. Servers must be closed before
 * Dispose deletes the folder.
 */
using System.Diagnostics;
using Corvane.Models.Playfab;
using Corvane.Server.Contract;

namespace Corvane.Server.Tests;

public sealed class DatabaseTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("corvane-data-").FullName;
    readonly string device = Guid.NewGuid().ToString();

    [Fact]
    public async Task Ending_the_process_in_the_middle_of_its_work_loses_nothing_that_was_answered()
    {
        var devices = Enumerable.Range(0, 16).Select(_ => Guid.NewGuid().ToString()).ToArray();
        var answered = new int[devices.Length];
        using (var server = await ServerProcess.Start(folder))
        {
            var players = await Task.WhenAll(devices.Select(device => Player.LogIn(server.Address, device)));
            var work = players.Select((player, i) => Task.Run(async () =>
            {
                try
                {
                    for (var round = 1; ; round++)
                    {
                        await player.Call<CurrencyChange>("addCurrencySafe", new { addValue = 1, currency = "CO" });
                        await player.Call("grantCatalogItems", new { itemIds = new[] { "metal", "sapphite" } });
                        // Counted only after both calls were answered. The kill can fall after a
                        // call was carried out and before this line, so up to one round more than
                        // was counted may be found.
                        answered[i] = round;
                    }
                }
                catch (HttpRequestException)
                {
                }
            })).ToArray();
            // Kills the server only when each player has twenty answered rounds, so that there is
            // something to lose and calls are still under way.
            while (answered.Min() < 20)
                await Task.Delay(10);
            server.Kill();
            await Task.WhenAll(work);
        }

        using var restarted = await ServerProcess.Start(folder);
        foreach (var (i, device) in devices.Index())
        {
            using var player = await Player.LogIn(restarted.Address, device);
            Assert.InRange(await player.Balance("CO"), 500 + answered[i], 500 + answered[i] + 1);
            var metal = await player.Uses("metal");
            Assert.InRange(metal, answered[i], answered[i] + 1);
            // Both items were granted in one call, so a kill in the middle must leave both or
            // neither.
            Assert.Equal(metal, await player.Uses("sapphite"));
        }
    }

    [Fact]
    public void An_older_file_is_upgraded_and_a_newer_one_left_alone()
    {
        string[] steps = ["create table things (name text); insert into things values ('old')", "alter table things add column age integer default 7"];
        new Database(folder, steps[..1]).Dispose();
        // Only the second step may run here: the first would fail, since its table exists already.
        // The 7 shows that the old row was kept and given the new column.
        using (var upgraded = new Database(folder, steps))
            Assert.Equal(7, upgraded.Read(records => records.Number($"select age from things where name = {"old"}")));
        var refusal = Assert.Throws<InvalidDataException>(() => new Database(folder, steps[..1]));
        Assert.Contains("newer server", refusal.Message);
        // Beside a file that is still open lies its log.
        Assert.Equal([Database.PathIn(folder)], Directory.GetFiles(folder));
    }

    [Theory]
    [InlineData("")]
    [InlineData("this is no database any more")]
    public async Task A_damaged_file_gives_way_to_the_copy_of_the_last_start(string damage)
    {
        // The first start finds 500 coins and leaves 510; the second finds 510, which its copy
        // holds, and leaves 520. After the damage the third start therefore finds 510 again, and
        // only the last gain is lost.
        await Coins();
        await Coins();
        // SQLite takes an empty file for a new database without tables, so the empty case would
        // pass unnoticed if the server only looked for errors on opening.
        File.WriteAllText(DataPath, damage);
        Assert.Equal(510, await Coins());
        Assert.Equal(520, await Coins());
        Assert.Equal(damage, File.ReadAllText(Beside("damaged.db")));
    }

    /// <summary>
    /// With a sound copy the file gives way to it, which costs one gain: 510. Where the copy has
    /// the same fault, the index is rebuilt from its table and all 520 are kept, be it in the file
    /// itself or, if that is gone, in the copy.
    /// </summary>
    [Theory]
    [InlineData(false, false, 510)]
    [InlineData(true, false, 520)]
    [InlineData(true, true, 520)]
    public async Task An_index_that_names_the_wrong_record_is_found_and_written_anew_where_the_copy_has_it_too(bool isInCopy, bool isFileGone, int coins)
    {
        await Coins();
        await Coins();
        long end;
        // SQLite counts pages from 1, so page n ends at byte 4096 * n; a root page 5 would end at
        // 20,480. The database has to be closed again before the bytes are read, as its log may
        // hold what the file does not have yet.
        using (var database = new Database(folder))
            end = 4096 * database.Read(records => records.Number($"select rootpage from sqlite_schema where name = 'sqlite_autoindex_accounts_1'"))!.Value;
        var damaged = File.ReadAllBytes(DataPath);
        // SQLite fills a page with entries from its end, so the last byte belongs to an index
        // entry. One flipped bit leaves the page readable, but the index no longer agrees with its
        // table.
        damaged[end - 1] ^= 1;
        File.WriteAllBytes(DataPath, damaged);
        if (isInCopy) File.Copy(DataPath, Beside("copy.db"), overwrite: true);
        // The expected content of damaged.db changes along with the file, because the comparison
        // at the end uses the same variable.
        if (isFileGone) File.WriteAllBytes(DataPath, damaged = [1]);

        Assert.Equal(coins, await Coins());
        Assert.Equal(coins + 10, await Coins());
        Assert.Equal(damaged, File.ReadAllBytes(Beside("damaged.db")));
    }

    [Fact]
    public async Task Of_servers_that_start_at_once_on_a_damaged_file_one_puts_it_aside()
    {
        for (var start = 0; start < 2; start++) DataFile.Open(folder).Dispose();
        File.WriteAllText(DataPath, "damaged");
        using var together = new Barrier(8);
        // The barrier lets nobody through until all eight have arrived. LongRunning asks for a
        // thread for each, so the test need not wait for the thread pool to grow.
        await Task.WhenAll(Enumerable.Range(0, 8).Select(_ => Task.Factory.StartNew(() =>
        {
            together.SignalAndWait();
            DataFile.Open(folder).Dispose();
        }, TaskCreationOptions.LongRunning)));
        // If a second server had put the file aside too, the restored one would lie here in place
        // of the damaged one.
        Assert.Equal("damaged", File.ReadAllText(Beside("damaged.db")));
    }

    [Fact]
    public async Task A_server_that_runs_for_days_falls_back_by_one_at_most()
    {
        using (var first = new RunningServer(settings => settings with { DataFolder = folder }))
            (await Player.LogIn(first.Address, device)).Dispose();
        using (var server = new RunningServer(settings => settings with { DataFolder = folder }))
        {
            using var player = await Player.LogIn(server.Address, device);
            await player.Call("addCurrencySafe", new { addValue = 10, currency = "CO" });
            // A day's passing makes a new copy, with 510 coins. Without it the next server would
            // fall back to the copy made at the start, with 500.
            server.Clock.Now += TimeSpan.FromDays(1);
            Damage();
            // Nothing has read the file since the damage, so the server still runs. The next daily
            // round has to find it, and must not put the bad file in the place of the good copy.
            Assert.False(server.Stopped.IsCancellationRequested);
            server.Clock.Now += TimeSpan.FromDays(1);
            Assert.True(server.Stopped.IsCancellationRequested);
            Assert.True(server.Database.IsDamaged);
        }
        using var next = new RunningServer(settings => settings with { DataFolder = folder });
        using var again = await Player.LogIn(next.Address, device);
        Assert.Equal(510, await again.Balance("CO"));
    }

    /// <summary>
    /// From 0 the whole file is overwritten, header included; from 4096 the first page stays, so
    /// the file still looks like a database and the damage shows only further in.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(4096, 0)]
    [InlineData(0, 4096)]
    [InlineData(4096, 4096)]
    public void A_damaged_file_without_a_sound_copy_is_left_as_it_is_however_often_the_server_is_started(int fileFrom, int copyFrom)
    {
        var file = Database.PathIn(folder);
        for (var start = 0; start < 2; start++) DataFile.Open(folder).Dispose();
        var (damagedFile, damagedCopy) = (Damage(file, fileFrom), Damage(Path.ChangeExtension(file, "copy.db"), copyFrom));
        // The second start must refuse just as the first did. A start that put the file aside or
        // began an empty one would let the next succeed and hide the loss.
        for (var start = 0; start < 2; start++)
            Assert.Contains(file, Assert.Throws<InvalidDataException>(() => DataFile.Open(folder)).Message);
        Assert.Equal((damagedFile, damagedCopy), (Read(file), Read(Path.ChangeExtension(file, "copy.db"))));

        string Damage(string path, int from)
        {
            var bytes = File.ReadAllBytes(path);
            bytes.AsSpan(from).Fill(0xFF);
            File.WriteAllBytes(path, bytes);
            return Read(path);
        }

        // As text, because arrays inside a tuple would be compared by reference and not by
        // content.
        static string Read(string path) => Convert.ToHexString(File.ReadAllBytes(path));
    }

    [Fact]
    public async Task A_file_that_is_damaged_in_use_gives_way_to_its_copy_at_once_and_not_after_hours_of_play()
    {
        using (var first = new RunningServer(settings => settings with { DataFolder = folder }))
            (await Player.LogIn(first.Address, device)).Dispose();
        using (var second = new RunningServer(settings => settings with { DataFolder = folder }))
        {
            Damage();
            // Built by hand, as the login itself is what should fail here.
            using var http = new Player(new HttpClient { BaseAddress = new Uri(second.Address) }, device);
            Assert.Equal(ErrorCode.DataLost, await http.ErrorOf(new LogIn(device, false)));
            Assert.True(second.Stopped.IsCancellationRequested);
        }
        using var third = new RunningServer(settings => settings with { DataFolder = folder });
        using var again = await Player.LogIn(third.Address, device);
        Assert.Null(await again.ErrorOf(new LogIn(device, false)));
    }

    [Theory]
    [InlineData("moved")]
    [InlineData("deleted")]
    [InlineData("replaced")]
    public async Task Who_moves_the_data_of_a_running_server_loses_nothing_that_is_answered_later(string change)
    {
        // Windows does not let go of open files like this. Elsewhere an open file stays usable
        // after it was moved or deleted, so writes would seem to succeed in a place where no later
        // start looks.
        if (OperatingSystem.IsWindows()) return;
        var data = Path.Combine(folder, "data");
        using var server = new RunningServer(settings => settings with { DataFolder = data });
        using var player = await server.NewPlayer();
        using (var other = new RunningServer(settings => settings with { DataFolder = Path.Combine(folder, "other") }))
            await other.NewPlayer();
        if (change == "deleted") Directory.Delete(data, true);
        else Directory.Move(data, Path.Combine(folder, "elsewhere"));
        if (change == "replaced") Directory.Move(Path.Combine(folder, "other"), data);

        Assert.Equal(ErrorCode.DataLost, await player.ErrorOf(new WriteUserData(new Dictionary<string, string> { ["QuestData"] = "[]" })));
        Assert.Equal(ErrorCode.DataLost, await player.ErrorOf(new ReadInventory()));
        Assert.True(server.Stopped.IsCancellationRequested);
        // A server that stops must not create the folder again, and one that was put in its place
        // has to remain.
        Assert.Equal(change == "replaced", Directory.Exists(data));
    }

    /// <summary>
    /// A supervisor restarts on a failing exit code. After damage that helps, since the next start
    /// takes the copy; with the data moved away it would begin an empty file, so the server ends
    /// with 0.
    /// </summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public async Task Who_starts_a_server_anew_when_it_fails_does_so_after_damage_and_not_when_the_data_was_moved(bool isDamaged, int exitCode)
    {
        if (OperatingSystem.IsWindows()) return;
        await Coins();
        using var server = await ServerProcess.Start(folder);
        if (isDamaged) Damage();
        else File.Delete(DataPath);
        using var player = new Player(new HttpClient { BaseAddress = new Uri(server.Address) }, device);
        Assert.Equal(ErrorCode.DataLost, await player.ErrorOf(new LogIn(device, false)));
        Assert.Equal(exitCode, await server.End());
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void A_file_that_is_moved_alone_and_the_one_in_its_place_both_keep_what_they_have(bool isNoticed, bool isLogLost)
    {
        if (OperatingSystem.IsWindows()) return;
        string[] steps = ["create table things (name text)"];
        var (elsewhere, other) = (Path.Combine(folder, "elsewhere"), Path.Combine(folder, "other"));
        using (var next = new Database(other, steps)) Add(next, "other");
        var database = new Database(folder, steps);
        Add(database, "moved");
        Directory.CreateDirectory(elsewhere);
        File.Move(DataPath, Database.PathIn(elsewhere));
        // SQLite finds a log by the name of its file. The log of the moved database is still at
        // the old path and now lies beside a file it does not belong to; applied there, it would
        // spoil it.
        File.Move(Database.PathIn(other), DataPath);
        Database? following = null;
        if (isNoticed)
        {
            Assert.Throws<DataLostException>(() => Add(database, "too late"));
            Add(following = new Database(folder, steps), " and more");
        }
        // As when the disk is full: it ends all the same.
        if (isLogLost) File.WriteAllText(DataPath + "-wal", "");
        // The old database closes first, while the following one may still be open at the same
        // path, so its closing must leave the other's file and log alone.
        database.Dispose();
        following?.Dispose();

        Assert.Equal(isNoticed ? "other and more" : "other", Things(folder));
        if (!isLogLost) Assert.Equal("moved", Things(elsewhere));

        static void Add(Database database, string name) => database.Write(records => records.Execute($"insert into things values ({name})"));

        string Things(string place)
        {
            using var database = new Database(place, steps);
            return database.Read(records => records.Text($"select group_concat(name, '') from things"))!;
        }
    }

    [Fact]
    public async Task A_folder_that_cannot_be_used_is_named_in_one_line()
    {
        var file = Path.Combine(folder, "file");
        File.WriteAllText(file, "");
        using var server = Process.Start(new ProcessStartInfo("dotnet",
            [Path.Combine(AppContext.BaseDirectory, "Corvane.Server.dll"), "--address", "http://127.0.0.1:0", "--data", file])
            { RedirectStandardOutput = true, RedirectStandardError = true })!;
        var said = await server.StandardError.ReadToEndAsync() + await server.StandardOutput.ReadToEndAsync();
        await server.WaitForExitAsync();
        Assert.Equal(1, server.ExitCode);
        // A stack trace would have many lines, so one line proves that the failure was foreseen
        // and reported.
        Assert.Contains(file, Assert.Single(said.Trim().Split('\n')));
    }

    [Fact]
    public async Task A_change_that_is_under_way_at_the_end_is_carried_out()
    {
        string[] steps = ["create table things (name text)"];
        using var begun = new ManualResetEventSlim();
        var database = new Database(folder, steps);
        var change = Task.Run(() => database.Write(records =>
        {
            begun.Set();
            Thread.Sleep(100);
            return records.Execute($"insert into things values ({"last"})");
        }));
        // Waits until the change has begun, so that Dispose comes in the middle of it and has to
        // wait for its end.
        begun.Wait();
        database.Dispose();
        Assert.Equal(1, await change);
        using var again = new Database(folder, steps);
        Assert.Equal(1, again.Read(records => records.Number($"select count(*) from things")));
    }

    [Fact]
    public async Task A_full_disk_is_called_so_and_once_there_is_room_everything_goes_on()
    {
        using var server = new RunningServer();
        using var player = await server.NewPlayer();
        var record = new WriteUserData(new Dictionary<string, string> { [UserDataKeys.QuestData] = new('x', 100_000) });
        Limit(pages: 1);
        Assert.Equal(ErrorCode.NothingSaved, await player.ErrorOf(record));
        // Reading still works while the disk is full, and nothing of the refused record is there.
        Assert.Empty(await player.Send(new ReadUserData()));
        Limit(pages: 1_000_000);
        Assert.Null(await player.ErrorOf(record));

        // It is never less than there are.
        void Limit(int pages) => server.Database.Write(records =>
        {
            // SQLite keeps this limit for the open connection and not in the file, so it has to be
            // set through the server's own Database. A record of 100,000 characters needs about 25
            // pages of 4096 bytes and cannot fit without new ones.
            records.Run($"pragma max_page_count = {pages}");
            return pages;
        });
    }

    [Fact]
    public void A_change_that_fails_half_way_leaves_nothing()
    {
        using var database = new Database(folder, ["create table things (name text)"]);
        // The type is named because a body that only throws gives the compiler nothing to infer it
        // from. The exception must come through unchanged, after the insert was rolled back.
        Assert.Throws<InvalidOperationException>(() => database.Write<int>(records =>
        {
            records.Execute($"insert into things values ({"half"})");
            throw new InvalidOperationException();
        }));
        Assert.Equal(0, database.Read(records => records.Number($"select count(*) from things")));
    }

    public void Dispose() => Directory.Delete(folder, true);

    string DataPath => Database.PathIn(folder);

    string Beside(string ending) => Path.ChangeExtension(DataPath, ending);

    /// <summary>What the player has when a server is started, which then gives it ten more.</summary>
    async Task<int> Coins()
    {
        using var server = new RunningServer(settings => settings with { DataFolder = folder });
        using var player = await Player.LogIn(server.Address, device);
        var coins = await player.Balance("CO");
        await player.Call("addCurrencySafe", new { addValue = 10, currency = "CO" });
        return coins;
    }

    /// <summary>Whatever a server has written before it was started the last time.</summary>
    void Damage()
    {
        // Shared for reading and writing, since a server may have the file open. The first page is
        // spared, so the file still passes for a database: of 20,480 bytes the last 16,384 are
        // overwritten. The log is not touched.
        using var file = new FileStream(Database.PathIn(folder), FileMode.Open, FileAccess.Write, FileShare.ReadWrite);
        file.Position = 4096;
        file.Write(Enumerable.Repeat((byte)0xFF, (int)file.Length - 4096).ToArray());
    }
}
