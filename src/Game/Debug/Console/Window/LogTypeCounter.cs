/*
 * Shows a running count of log lines of one type, fed by the logger's events while the component
 * is enabled. OnAdded and OnRemoved go through Count, which checks the type, and Show keeps number
 * and label in step.
 */
using RTC.Core;
using System.Globalization;
using Engine.UI;
using RTC.Base;

namespace RTC;

/// <summary>How many lines of a type have come, repeated ones too.</summary>
public sealed partial class LogTypeCounter : Component
{
    [Authored] private TextGraphic _countLabel = null!;
    [Authored] private string _type = "";

    private int _count;

    protected override void OnEnabled()
    {
        RTConsole.Instance.Logger.LogAdded += OnAdded;
        RTConsole.Instance.Logger.LogRemoved += OnRemoved;
        RTConsole.Instance.Logger.LogsCleared += OnCleared;
    }

    protected override void OnDisabled()
    {
        // Must reach the same logger that OnEnabled subscribed to.
        RTConsole.Instance.Logger.LogAdded -= OnAdded;
        RTConsole.Instance.Logger.LogRemoved -= OnRemoved;
        RTConsole.Instance.Logger.LogsCleared -= OnCleared;
    }

    /// <summary>
    /// The logger reports each line, so a repeat counts here even where ThemedLogsContainer merges
    /// it into an entry.
    /// </summary>
    private void OnAdded(object? sender, LoggerEvent added) => Count(added, 1);

    private void OnRemoved(object? sender, LoggerEvent removed) => Count(removed, -1);

    private void OnCleared(object? sender, EventArgs cleared) => Show(0);

    private void Count(LoggerEvent line, int change)
    {
        // The comparison is exact, including upper and lower case.
        if (line.Log.Type == _type) Show(_count + change);
    }

    private void Show(int count)
    {
        _count = count;
        _countLabel.Text = count.ToString(CultureInfo.InvariantCulture);
    }
}
