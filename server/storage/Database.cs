using System.Collections.Concurrent;
using Microsoft.Data.Sqlite;
using static SQLitePCL.raw;

namespace Corvane.Server;

/// <summary>
/// The one file in which everything lasts. A change is written before it is answered, so ending the process at any moment loses nothing
/// that a player was told. Changes run one after another, reads beside them.
/// </summary>
public sealed class Database : IDisposable
{
    readonly string path;
    readonly Lock writing = new();
    readonly Transaction writer;

    /// <summary>Knows the file that this server has begun with, also when all who read are busy and another one has to open it.</summary>
    readonly Transaction watcher;

    readonly ConcurrentBag<Transaction> readers = [];
    bool hasTakenLog;

    public Database(string folder) : this(folder, Schema.Steps)
    {
    }

    internal Database(string folder, IReadOnlyList<string> steps)
    {
        Directory.CreateDirectory(folder);
        path = PathIn(folder);
        (writer, watcher) = (Open(), Open());
        try
        {
            writer.Execute($"pragma journal_mode = wal");
            Write(records => Upgrade(records, steps));
        }
        catch
        {
            // On Windows nobody could move the file while it stays open.
            Dispose();
            throw;
        }
    }

    /// <summary>
    /// Raised when somebody has moved or deleted the file or put another in its place, so that nobody would find again what is written into this one; and when
    /// it turns out to be damaged.
    /// </summary>
    public event Action? Lost;

    /// <summary>It was lost to damage, and the next server goes on with the copy. Where somebody has moved the file, it would begin an empty world.</summary>
    public bool IsDamaged { get; private set; }

    public static string PathIn(string folder) => Path.Combine(folder, "corvane.db");

    public T Read<T>(Func<Transaction, T> work) => Guard(() =>
    {
        if (!readers.TryTake(out var reader))
        {
            ExpectInPlace(watcher);
            reader = Open();
        }
        reader.Execute($"begin");
        try
        {
            ExpectInPlace(reader);
            return work(reader);
        }
        finally
        {
            reader.Execute($"rollback");
            readers.Add(reader);
        }
    });

    /// <summary>Carries out all of the work or, when it throws, nothing of it.</summary>
    public T Write<T>(Func<Transaction, T> work) => Guard(() =>
    {
        lock (writing)
        {
            ExpectInPlace(writer);
            writer.Execute($"begin immediate");
            try
            {
                var result = work(writer);
                writer.Execute($"commit");
                return result;
            }
            catch
            {
                TakeBack();
                throw;
            }
        }
    });

    /// <summary>A file that is lost is neither read nor written: whoever asks is answered by the next server, which takes what it finds then.</summary>
    T Guard<T>(Func<T> work)
    {
        try
        {
            return work();
        }
        catch (SqliteException damage) when (damage.SqliteErrorCode is SQLITE_CORRUPT or SQLITE_NOTADB)
        {
            throw LoseToDamage();
        }
    }

    void ExpectInPlace(Transaction records)
    {
        if (!records.HasMoved)
            return;
        lock (writing) TakeLogAlong();
        throw Lose("was moved or deleted while the server was using it.");
    }

    /// <summary>Whoever finds damage says so here, and nothing more is written that would be lost with the file.</summary>
    internal DataLostException LoseToDamage()
    {
        IsDamaged = true;
        return Lose("is damaged.");
    }

    DataLostException Lose(string how)
    {
        Lost?.Invoke();
        return new DataLostException($"{path} {how}");
    }

    void TakeBack()
    {
        try
        {
            writer.Execute($"rollback");
        }
        catch (SqliteException)
        {
            // A full disk has ended the change already, and is what the caller should hear of.
        }
    }

    Transaction Open()
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
        connection.Open();
        var records = new Transaction(connection);
        records.Execute($"pragma synchronous = normal");
        records.Execute($"pragma foreign_keys = on");
        return records;
    }

    int Upgrade(Transaction records, IReadOnlyList<string> steps)
    {
        var version = (int)records.Number($"pragma user_version")!;
        if (version > steps.Count)
            throw new InvalidDataException($"{path} was written by a newer server: it has version {version}, this server knows {steps.Count}.");
        foreach (var step in steps.Skip(version))
            records.Run(step);
        records.Run($"pragma user_version = {steps.Count}");
        return steps.Count;
    }

    /// <summary>A change that is under way is carried out first.</summary>
    public void Dispose()
    {
        lock (writing)
        {
            watcher.Dispose();
            foreach (var reader in readers)
                reader.Dispose();
            TakeLogAlong();
            writer.Dispose();
        }
    }

    /// <summary>
    /// SQLite leaves the log of a file that has moved, and whatever comes into its place would be read with it. This is done once: later the log may belong to
    /// the next server.
    /// </summary>
    void TakeLogAlong()
    {
        if (hasTakenLog || !writer.HasMoved)
            return;
        hasTakenLog = true;
        try
        {
            writer.Run("pragma wal_checkpoint(truncate)");
        }
        catch (SqliteException fault)
        {
            Console.Error.WriteLine($"{path}-wal still belongs to the file that was moved, and should go with it: {fault.Message}");
        }
    }
}
