using Microsoft.Extensions.Logging;

namespace Corvane;

/// <summary>
/// Tells of each notice whose values are not those that the game listens for: it is changed on one side only, and would be dropped without a word.
/// How a connection ends is told by who uses it.
/// </summary>
sealed class NoticeLog : ILoggerProvider, ILogger
{
    public ILogger CreateLogger(string categoryName) => this;

    public bool IsEnabled(LogLevel logLevel) => logLevel >= LogLevel.Error;

    public IDisposable? BeginScope<TState>(TState state) where TState : notnull => null;

    public void Log<TState>(LogLevel logLevel, EventId eventId, TState state, Exception? exception, Func<TState, Exception?, string> formatter)
    {
        if (eventId.Name == "ArgumentBindingFailure") Engine.Log.Error($"{formatter(state, exception)} {exception?.Message}");
    }

    public void Dispose()
    {
    }
}
