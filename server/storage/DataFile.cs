using Microsoft.Data.Sqlite;
using static SQLitePCL.raw;

namespace Corvane.Server;

/// <summary>
/// Opens the data file for a server. A sound one is copied at each start and every day; a damaged one gives way to that copy and is kept beside it,
/// so that nobody loses more than what has come since. Without a sound copy it is left to whoever can mend it.
/// </summary>
static class DataFile
{
    enum Condition
    {
        Empty,
        Sound,
        Damaged,
    }

    public static Database Open(string folder)
    {
        var (path, copy) = PathsIn(folder);
        try
        {
            Directory.CreateDirectory(folder);
            using var turn = TakeTurn(folder);
            var condition = Examine(path);
            if (condition == Condition.Sound)
                Copy(path, copy);
            else if (Examine(copy) == Condition.Sound || Mend(path, copy) || Mend(copy, copy))
                PutBack(path, copy);
            else if (condition == Condition.Damaged || File.Exists(copy))
                throw new InvalidDataException($"{path} is not whole, and no whole copy is beside it. Put one there, or move the folder away to begin anew.");
            return new Database(folder);
        }
        catch (Exception fault) when (fault is SqliteException or IOException or UnauthorizedAccessException)
        {
            throw new InvalidDataException($"{path} cannot be used: {fault.Message}");
        }
    }

    /// <summary>Copies the file of a server that runs, and tells whether it still can: a damaged one must not take the copy's place.</summary>
    public static bool RenewCopy(string folder)
    {
        var (path, copy) = PathsIn(folder);
        try
        {
            using var turn = TakeTurn(folder);
            var condition = Examine(path);
            if (condition == Condition.Sound)
                Copy(path, copy);
            return condition != Condition.Damaged;
        }
        catch (Exception fault) when (fault is SqliteException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"{path} cannot be copied: {fault.Message}");
            return true;
        }
    }

    static (string Path, string Copy) PathsIn(string folder)
    {
        var path = Database.PathIn(folder);
        return (path, Path.ChangeExtension(path, "copy.db"));
    }

    /// <summary>
    /// Of several servers that start at once, one looks after the file, and the others find what it has left. They wait only as long as it works: SQLite's own
    /// lock is gone with whoever held it.
    /// </summary>
    static SqliteConnection TakeTurn(string folder)
    {
        var turn = Connect(Path.Combine(folder, "corvane.lock"));
        turn.BeginTransaction();
        return turn;
    }

    /// <summary>A file without anything in it is only what is left of another, or of a start that was cut off.</summary>
    static Condition Examine(string path)
    {
        if (!File.Exists(path) || new FileInfo(path).Length == 0)
            return Condition.Empty;
        try
        {
            using var records = new Transaction(Connect(path));
            // The quick check compares no index with what it lists, and a wrong one ends the server as soon as it is used.
            if (records.Text($"pragma integrity_check") is not "ok")
                return Condition.Damaged;
            return records.Number($"pragma user_version") is 0 ? Condition.Empty : Condition.Sound;
        }
        catch (SqliteException damage) when (damage.SqliteErrorCode is SQLITE_CORRUPT or SQLITE_NOTADB)
        {
            return Condition.Damaged;
        }
    }

    /// <summary>The last copy stays until the new one is whole. A server without room for one still serves.</summary>
    static void Copy(string path, string copy)
    {
        var unfinished = copy + ".new";
        try
        {
            Duplicate(path, unfinished);
            File.Move(unfinished, copy, overwrite: true);
        }
        catch (Exception fault) when (fault is SqliteException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"{copy} cannot be written: {fault.Message}");
        }
    }

    /// <summary>
    /// Makes a sound copy of a file in which nothing but indexes is wrong: they are written anew from what they list. An older server has copied such a file.
    /// </summary>
    static bool Mend(string path, string copy)
    {
        if (!File.Exists(path))
            return false;
        var mended = copy + ".new";
        try
        {
            Duplicate(path, mended);
            using (var records = new Transaction(Connect(mended)))
                records.Run("pragma journal_mode = delete; reindex");
            if (Examine(mended) == Condition.Sound)
            {
                File.SetLastWriteTime(mended, File.GetLastWriteTime(path));
                File.Move(mended, copy, overwrite: true);
                return true;
            }
        }
        catch (SqliteException damage) when (damage.SqliteErrorCode is SQLITE_CORRUPT or SQLITE_NOTADB or SQLITE_CONSTRAINT)
        {
            // There is more to mend than that.
        }
        File.Delete(mended);
        return false;
    }

    static void Duplicate(string path, string target)
    {
        File.Delete(target);
        using var source = Connect(path);
        using var destination = Connect(target);
        source.BackupDatabase(destination);
    }

    static void PutBack(string path, string copy)
    {
        var (damaged, next) = (Path.ChangeExtension(path, "damaged.db"), path + ".new");
        var fault = File.Exists(path) ? $"is damaged, and is now {damaged}" : "is missing";
        // A full disk must not take the place of the file that is there.
        File.Copy(copy, next, overwrite: true);
        foreach (var part in (string[])["", "-wal", "-shm"])
        {
            File.Delete(damaged + part);
            if (File.Exists(path + part))
                File.Move(path + part, damaged + part);
        }
        File.Move(next, path);
        Console.Error.WriteLine($"{path} {fault}. The server goes on with the copy of {File.GetLastWriteTime(copy):g}");
    }

    static SqliteConnection Connect(string path)
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
        connection.Open();
        return connection;
    }
}
