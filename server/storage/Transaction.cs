using System.Runtime.InteropServices;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Corvane.Server;

/// <summary>
/// Reads and changes records. Every text of SQL is written with its values in it and sent with them apart, so no value can change what it does.
/// </summary>
public sealed class Transaction(SqliteConnection connection) : IDisposable
{
    static readonly string[] parameterNames = [.. Enumerable.Range(0, 16).Select(i => $"$p{i}")];

    /// <summary>SQLite's number for the question that <see cref="HasMoved"/> asks.</summary>
    const int AskWhetherMoved = 20;

    readonly Dictionary<string, SqliteCommand> prepared = [];

    /// <summary>
    /// The file's name no longer leads to what is open: it was moved or deleted, or another has taken its place. Windows lets nobody do that.
    /// </summary>
    public bool HasMoved => sqlite3_file_control(connection.Handle!, null, AskWhetherMoved, out var hasMoved) == raw.SQLITE_OK && hasMoved != 0;

    /// <summary>Changes records and tells how many.</summary>
    public int Execute(FormattableString sql) => Prepare(sql).ExecuteNonQuery();

    /// <summary>The one number asked for, or none when there is no record.</summary>
    public long? Number(FormattableString sql) => Prepare(sql).ExecuteScalar() as long?;

    /// <summary>The one text asked for, or none when there is no record.</summary>
    public string? Text(FormattableString sql) => Prepare(sql).ExecuteScalar() as string;

    public List<T> List<T>(FormattableString sql, Func<SqliteDataReader, T> read)
    {
        using var reader = Prepare(sql).ExecuteReader();
        var records = new List<T>();
        while (reader.Read())
            records.Add(read(reader));
        return records;
    }

    public T? First<T>(FormattableString sql, Func<SqliteDataReader, T> read)
    {
        using var reader = Prepare(sql).ExecuteReader();
        return reader.Read() ? read(reader) : default;
    }

    /// <summary>Runs a fixed script of this program.</summary>
    internal void Run(string script)
    {
        using var command = connection.CreateCommand();
        command.CommandText = script;
        command.ExecuteNonQuery();
    }

    [DllImport("e_sqlite3")]
    static extern int sqlite3_file_control(sqlite3 connection, string? database, int question, out int answer);

    SqliteCommand Prepare(FormattableString sql)
    {
        if (!prepared.TryGetValue(sql.Format, out var command))
        {
            command = connection.CreateCommand();
            command.CommandText = string.Format(sql.Format, parameterNames);
            for (var i = 0; i < sql.ArgumentCount; i++)
                command.Parameters.Add(new SqliteParameter { ParameterName = parameterNames[i] });
            prepared[sql.Format] = command;
        }
        for (var i = 0; i < sql.ArgumentCount; i++)
            command.Parameters[i].Value = sql.GetArgument(i) ?? DBNull.Value;
        return command;
    }

    public void Dispose()
    {
        foreach (var command in prepared.Values)
            command.Dispose();
        connection.Dispose();
    }
}
