/*
 * Keeps a queue of lines for each LOG_TYPE, fed by AddLog and by the engine's log through
 * OnLogCallback. InitializeTypeLogs has to fill _typeLogs before the callback is registered,
 * because the callback indexes it unchecked. Each change clears _shownLines, which makes the
 * drawing build its text anew.
 */
using System.Globalization;

namespace Game;

// The lists of lines.
public sealed partial class LogManager
{
    /// <summary>
    /// Compared before the new line is added, so a full list holds 101 lines.
    /// </summary>
    private const int MostLines = 100;

    private static readonly Color s_yellow = new(1, 0.9215686f, 0.0156863f), s_red = new(1, 0, 0), s_green = new(0, 1, 0),
        s_cyan = new(0, 1, 1), s_magenta = new(1, 0, 1), s_grey = new(0.5f, 0.5f, 0.5f);

    private static readonly Color[] _typelogColorSettings =
    [
        s_grey, Color.White, s_yellow, s_red, s_red, s_green, s_yellow, s_cyan, s_magenta, s_green, s_yellow, s_cyan, s_magenta,
        Color.White, Color.White, Color.White,
    ];

    /// <summary>
    /// A list's position is its LOG_TYPE number, since the enum's values are added in ascending
    /// order.
    /// </summary>
    private readonly List<Queue<string>> _typeLogs = [];
    /// <summary>
    /// Keeps a second registration from filing each engine line twice.
    /// </summary>
    private bool _isRegisteredLogCallback;

    /// <summary>What is drawn of them; none when something has been added since.</summary>
    private string? _shownLines;

    public void InitializeTypeLogs()
    {
        // Emptied first, or a repeated call would append a second set of lists behind the first.
        FinalizeTypeLogs();
        foreach (var type in Enum.GetValues<LOG_TYPE>()) _typeLogs.Add(new Queue<string>([$"{type} LOG START!\n"]));
    }

    public void FinalizeTypeLogs()
    {
        _typeLogs.Clear();
        _shownLines = null;
    }

    public void RegisterLogCallback()
    {
        if (!_isRegisteredLogCallback) Log.Message += OnLogCallback;
        _isRegisteredLogCallback = true;
    }

    public void UnregisterLogCallback()
    {
        if (_isRegisteredLogCallback) Log.Message -= OnLogCallback;
        _isRegisteredLogCallback = false;
    }

    /// <summary>Files a line. Guard it with <see cref="LogManagerSetting.showLogInfo"/> where making the text costs something.</summary>
    public void AddLog(LOG_TYPE logType, string logText, params object[] array)
    {
        if (!Global.Instance.UseDebugLog || !Setting.showLogInfo) return;
        // Without arguments the text is not formatted, so braces in it do no harm.
        var text = array.Length > 0 ? StringUtil.Format(logText, array) : logText;
        switch (logType)
        {
            // These kinds only go to the engine's log and return; the registered callback files
            // them from there, and adding them here would double them.
            case LOG_TYPE.DEBUG: Log.Info(text); return;
            case LOG_TYPE.WARNING: Log.Warning(text); return;
            case LOG_TYPE.ERROR or LOG_TYPE.PATH: Log.Error(text); return;
        }
        // The check against Count also covers emptied lists, where no line can be filed.
        if (logType > LOG_TYPE.HIDE && (int)logType < _typeLogs.Count) Add(_typeLogs[(int)logType], $"{Stamp()} {text}\n");
        if (logType == LogDisplayType) Log.Info(text);
    }

    /// <summary>What the engine logs stands in the list whose number its kind has.</summary>
    public void OnLogCallback(LogKind kind, string logString, string origin)
    {
        if (Setting.showLogInfo && kind != LogKind.Assert) Add(_typeLogs[(int)kind], $"{Stamp()}{logString}\n");
    }

    private void Add(Queue<string> lines, string line)
    {
        _shownLines = null;
        if (lines.Count > MostLines) lines.Dequeue();
        lines.Enqueue(line);
    }

    /// <summary>
    /// Empty until a NetworkDevice exists, even if times are wanted.
    /// </summary>
    private string Stamp() =>
        Setting.showLogTime && Global.NetworkDevice is not null ? NetworkDevice.Now.ToString("[HH:mm:ss]", CultureInfo.InvariantCulture) : "";
}
