/*
 * Lists the console's lines as pooled entries, one for each distinct line. The logger's events
 * drive it: OnLogAdded raises the counter of a known line or sets up an entry for a new one, and
 * OnLogsCleared gives everything back. _logCounter maps each line to the entry that shows it now,
 * so it must change whenever an entry changes its line. The type filter only hides entries and
 * applies to new lines as well.
 */
using RTC.Core;
using System.Collections;
using Engine.UI;
using RTC.Base;
using Log = RTC.Base.Log;
using RTC.Core.Extension;

namespace RTC.UI;

/// <summary>The console's log: lines that read alike are one, and one can look at a single type.</summary>
public sealed partial class ThemedLogsContainer : Component
{
    [Authored] private List<ThemedLogDesign> _logTypes = [];
    [Authored] private int _maxLogsCount = 100;
    [Authored] private ThemedLogEntry _logEntry = null!;
    [Authored] private Color _logDefaultColor;
    [Authored] private Color _logAlternateColor;
    [Authored] private LogWindow _logWindow = null!;
    [Authored] private ScrollView _scrollView = null!;

    /// <summary>
    /// Log's equality makes the key: type, title and message count, the stack trace does not.
    /// </summary>
    private readonly Dictionary<Log, ThemedLogEntry> _logCounter = [];
    private CircularObjectPool _logsPool = null!;
    private string? _shownType;

    /// <summary>How many lines have got an entry since the log was cleared: every second one is darker.</summary>
    private int _added;

    /// <summary>
    /// Goes by way of the console so that the counters hear it too; this list is emptied when the
    /// event comes back.
    /// </summary>
    public void Clear() => RTConsole.Instance.ClearLogs();

    public void FilterByType(string type)
    {
        _shownType = type;
        ShowFiltered();
    }

    public void ClearFilter()
    {
        _shownType = null;
        ShowFiltered();
    }

    // While the window is hidden, too: it is there when somebody looks.
    protected override void OnCreated()
    {
        // The limit is on distinct lines, hidden ones included: with 100, the next new line takes
        // over the entry that was lent first.
        _logsPool = new CircularObjectPool(_maxLogsCount, _logEntry);
        RTConsole.Instance.Logger.LogAdded += OnLogAdded;
        RTConsole.Instance.Logger.LogsCleared += OnLogsCleared;
        RTConsole.Instance.CommandReceived += OnCommandReceived;
    }

    protected override void OnDestroyed()
    {
        RTConsole.Instance.Logger.LogAdded -= OnLogAdded;
        RTConsole.Instance.Logger.LogsCleared -= OnLogsCleared;
        RTConsole.Instance.CommandReceived -= OnCommandReceived;
        _logsPool.Dispose();
    }

    protected override void OnEnabled() => StartRoutine(ScrollToEnd());

    /// <summary>
    /// Comes before the command runs, so the typed line stands above its outcome. It is not an
    /// internal line and appears even with DisableInternalLogs.
    /// </summary>
    private void OnCommandReceived(object? sender, CommandReceivedEvent received) => RTConsole.Instance.Log(received.Command);

    private void OnLogsCleared(object? sender, EventArgs cleared)
    {
        // Entries hidden by the filter are barred from the pool, and the pool's Clear does not
        // lift that.
        foreach (var entry in _logCounter.Values) entry.CanBePooled = true;
        _logsPool.Clear();
        _logCounter.Clear();
        _added = 0;
    }

    private void OnLogAdded(object? sender, LoggerEvent added)
    {
        if (_logCounter.TryGetValue(added.Log, out var repeated))
        {
            // A repeated line keeps its old place in the list and does not scroll it.
            if (repeated.Count < repeated.MaxStackSize) repeated.Count++;
            return;
        }
        // The entry may be fresh, returned by a clear, or still in use. After a clear it remembers
        // its old line, which may since have got another entry; the key is therefore removed only
        // if it still points to this one.
        var entry = _logsPool.GetObject<ThemedLogEntry>();
        // It may have shown another line until now.
        if (entry.Log is { } earlier && _logCounter.GetValueOrDefault(earlier) == entry) _logCounter.Remove(earlier);
        entry.Initialize(added.Log, _logTypes.Find(design => design.LogType == added.Log.Type), _logWindow);
        entry.Transform.SetParent(Transform, false);
        entry.Transform.SetAsLastSibling();
        _logCounter.Add(added.Log, entry);
        // Counts lines, not pool places, so the colours go on alternating when entries are reused.
        entry.BackgroundColor = _added++ % 2 == 0 ? _logDefaultColor : _logAlternateColor;
        // Also switches the entry on or off, which the pool does not do for one taken while in
        // use.
        ShowFiltered(entry);
        // Routines are started only while the window is active; OnEnabled makes up for the
        // scrolling when it is shown again.
        if (ActiveAndEnabled) StartRoutine(ScrollToEnd());
    }

    private void ShowFiltered()
    {
        foreach (var entry in _logCounter.Values) ShowFiltered(entry);
    }

    /// <summary>A line of another type is hidden, but keeps its place.</summary>
    private void ShowFiltered(ThemedLogEntry entry)
    {
        var isShown = _shownType is null || _shownType == entry.Log.Type;
        // An inactive entry would otherwise pass for free, and the pool would lend it out while
        // its line is only hidden.
        entry.CanBePooled = isShown;
        entry.Owner.SetActive(isShown);
    }

    private IEnumerator ScrollToEnd()
    {
        // Waits a frame, so that the position is set after the new entry has joined the list.
        yield return null;
        _scrollView.VerticalPosition = 0;
    }
}
