/*
 * Turns log calls into one line of text for the engine's log at info, warning or error level. The
 * format variants pass through Fill first, and all of them end in Write, which checks the mute
 * setting and appends the context. Code compiled without the symbol drops the call together with
 * its arguments, so nothing the game depends on may happen inside them.
 */
using System.Diagnostics;
using System.Globalization;

namespace Corvane;

/// <summary>Log lines for development. Calls to it exist only in builds that define <see cref="LOGGER_SYMBOL"/>.</summary>
public static class CVLogger
{
    public const string LOGGER_SYMBOL = "ENABLE_LOG";

    [Conditional(LOGGER_SYMBOL)]
    public static void Log(object message, ILive? context = null) => Write(Engine.Log.Info, message, context);

    [Conditional(LOGGER_SYMBOL)]
    public static void LogFormat(string format, params object[] args) => Write(Engine.Log.Info, Fill(format, args), null);

    [Conditional(LOGGER_SYMBOL)]
    public static void LogFormat(ILive context, string format, params object[] args) => Write(Engine.Log.Info, Fill(format, args), context);

    [Conditional(LOGGER_SYMBOL)]
    public static void LogWarning(object message, ILive? context = null) => Write(Engine.Log.Warning, message, context);

    [Conditional(LOGGER_SYMBOL)]
    public static void LogWarningFormat(string format, params object[] args) => Write(Engine.Log.Warning, Fill(format, args), null);

    [Conditional(LOGGER_SYMBOL)]
    public static void LogWarningFormat(ILive context, string format, params object[] args) => Write(Engine.Log.Warning, Fill(format, args), context);

    [Conditional(LOGGER_SYMBOL)]
    public static void LogError(object message, ILive? context = null) => Write(Engine.Log.Error, message, context);

    [Conditional(LOGGER_SYMBOL)]
    public static void LogErrorFormat(string format, params object[] args) => Write(Engine.Log.Error, Fill(format, args), null);

    [Conditional(LOGGER_SYMBOL)]
    public static void LogErrorFormat(ILive context, string format, params object[] args) => Write(Engine.Log.Error, Fill(format, args), context);

    [Conditional(LOGGER_SYMBOL)]
    public static void LogException(Exception exception, ILive? context = null) => Write(Engine.Log.Error, exception, context);

    /// <summary>
    /// The invariant culture writes 1.5 with a point on every device. A placeholder without an
    /// argument throws a FormatException, even while logging is muted, because this runs before
    /// Write looks at the setting.
    /// </summary>
    static string Fill(string format, object[] args) => string.Format(CultureInfo.InvariantCulture, format, args);

    static void Write(Action<string> log, object message, ILive? context)
    {
        // The setting is read for each line. "Saved" with a context that reads Hero becomes "Saved
        // (Hero)".
        if (!GameSettingsData.DisableLoggingInEditor) log(context is null ? $"{message}" : $"{message} ({context})");
    }
}
