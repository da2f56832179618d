/*
 * Gives RTConsole its logging calls, which all narrow down to one Logger.Add, and shortcuts to its
 * type converters. The shorter overloads fill in the type or an empty message and pass on to the
 * longer ones. LogInternal alone looks at DisableInternalLogs, so lines written by the other
 * methods appear whatever that switch says.
 */
using Game;
using RTC.Base;
using Log = RTC.Base.Log;
using RTC.Interface;

namespace RTC.Core.Extension;

/// <summary>Short ways to write into the console's log. "Internal" lines are the console's own, which can be switched off.</summary>
public static class ConsoleExtensions
{
    extension(RTConsole console)
    {
        public void Log(Log log) => console.Logger.Add(log);

        public void Log(string type, string title, string message) => console.Log(new Log(type, title, message));

        public void Log(string title, string message = "") => console.Log(LogTypes.Log, title, message);

        // A string argument binds to the overload with a title instead, which is also where this
        // one sends its text, so it does not call itself.
        public void Log(object? value) => console.Log(value?.ToString() ?? "null");

        public void LogFormat(string type, string title, string format, params object[] args) =>
            console.Log(type, title, StringUtil.Format(format, args));

        public void LogWarning(string title, string message = "") => console.Log(LogTypes.Warning, title, message);

        public void LogError(string title, string message = "") => console.Log(LogTypes.Error, title, message);

        /// <summary>With where it was called.</summary>
        public void LogException(string title, string message = "") =>
            console.Log(new Log(LogTypes.Exception, title, message, includeStackTrace: true));

        // The switch is read at each call, so changing it affects later lines only.
        public void LogInternal(string logType, string title, string message)
        {
            if (!console.DisableInternalLogs) console.Log(logType, title, message);
        }

        public void ClearLogs() => console.Logger.Clear();

        public void AddType(ITypeConverter typeConverter) => console.TypeConverters.Add(typeConverter);

        public void ReplaceType(ITypeConverter typeConverter) => console.TypeConverters.Replace(typeConverter);

        public ITypeConverter? GetConverter(Type forType) => console.TypeConverters.Get(forType);
    }
}
