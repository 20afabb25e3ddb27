using Microsoft.Data.Sqlite;
using static SQLitePCL.raw;

namespace Corvane.Server;

/// <summary>
/// Opens the data file for a server. A sound one is copied at each start; a damaged one gives way to that copy and is kept beside it,
/// so that nobody loses more than what has come since.
/// </summary>
static class DataFile
{
    public static Database Open(string folder)
    {
        var path = Database.PathIn(folder);
        var copy = Path.ChangeExtension(path, "copy.db");
        try
        {
            if (!IsSound(path, copy) && File.Exists(copy))
                PutBack(path, copy);
            return new Database(folder);
        }
        catch (Exception fault) when (fault is SqliteException or IOException or UnauthorizedAccessException)
        {
            throw new InvalidDataException($"{path} cannot be used: {fault.Message}");
        }
    }

    /// <summary>Copies the file if it is sound. One without anything in it is only what is left of another.</summary>
    static bool IsSound(string path, string copy)
    {
        if (!File.Exists(path))
            return false;
        using var connection = Connect(path);
        try
        {
            connection.Open();
            if (Ask("pragma user_version") is 0L || Ask("pragma quick_check") is not "ok")
                return false;
        }
        catch (SqliteException damage) when (damage.SqliteErrorCode is SQLITE_CORRUPT or SQLITE_NOTADB)
        {
            return false;
        }
        Copy(connection, copy);
        return true;

        object? Ask(string question)
        {
            using var command = connection.CreateCommand();
            command.CommandText = question;
            return command.ExecuteScalar();
        }
    }

    /// <summary>The last copy stays until the new one is whole. A server without room for one still serves.</summary>
    static void Copy(SqliteConnection connection, string copy)
    {
        var unfinished = copy + ".new";
        try
        {
            File.Delete(unfinished);
            using (var target = Connect(unfinished))
                connection.BackupDatabase(target);
            File.Move(unfinished, copy, overwrite: true);
        }
        catch (Exception fault) when (fault is SqliteException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"{copy} cannot be written: {fault.Message}");
        }
    }

    static void PutBack(string path, string copy)
    {
        var damaged = Path.ChangeExtension(path, "damaged.db");
        foreach (var part in (string[])["", "-wal", "-shm"])
        {
            File.Delete(damaged + part);
            if (File.Exists(path + part))
                File.Move(path + part, damaged + part);
        }
        File.Copy(copy, path);
        Console.Error.WriteLine($"{path} is damaged. The server goes on with the copy of {File.GetLastWriteTime(copy):g}; the damaged file is now {damaged}");
    }

    static SqliteConnection Connect(string path) => new(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
}
