namespace Corvane.Engine;

/// <summary>The program's log: lines to the console, and to whoever listens.</summary>
public static class Log
{
    /// <summary>Every line as it is written; the flag marks errors. Raised on the thread that logs.</summary>
    public static event Action<string, bool>? Written;

    public static void Info(string message) => Write(message, isError: false);
    public static void Warning(string message) => Write("Warning: " + message, isError: false);
    public static void Error(string message) => Write("Error: " + message, isError: true);

    /// <summary>An error that was caught, with the object it came from.</summary>
    public static void Error(Exception error, object? source = null) =>
        Write($"Error{(source is null ? "" : $" in {source}")}: {error}", isError: true);

    static void Write(string line, bool isError)
    {
        try
        {
            (isError ? Console.Error : Console.Out).WriteLine(line);
        }
        catch (IOException)
        {
            // The terminal is closed, or the disk full that the lines go to. The program has something else to do.
        }
        Written?.Invoke(line, isError);
    }
}
