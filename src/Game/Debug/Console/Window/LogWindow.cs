/*
 * Fills one panel with either a log entry or the list of commands and then shows it. It opens with
 * the commands when it starts; later an entry's expand button calls Display with that entry.
 */
using RTC.Core;
using Engine.UI;

namespace RTC.UI;

/// <summary>Shows one line of the log in full, or all commands.</summary>
public sealed partial class LogWindow : Component
{
    [Authored] private Image _icon = null!;
    [Authored] private TextGraphic _title = null!;
    [Authored] private TextGraphic _message = null!;
    [Authored] private TextGraphic _stackTrace = null!;

    public void commands() => Display(string.Join('\n', RTConsole.Instance.Commands.Select(command =>
    {
        var usage = string.IsNullOrWhiteSpace(command.Usage) ? "" : $"사용예: {command.Usage}";
        return $"<color=lime>{command.Alias}</color>\n{command.Description}\n{usage}\n";
    })));

    public void Display(string message)
    {
        _message.Text = message;
        // Otherwise the stack trace of an entry shown before would stand below the new message.
        _stackTrace.Text = "";
        Owner.SetActive(true);
    }

    public void Display(ThemedLogEntry logEntry)
    {
        // The values are taken over now, so the panel keeps its text when the entry is reused for
        // another line.
        _icon.Sprite = logEntry.Icon;
        _title.Text = logEntry.Title;
        _message.Text = logEntry.Message;
        _stackTrace.Text = logEntry.StackTrace;
        Owner.SetActive(true);
    }

    public void Close() => Owner.SetActive(false);

    protected override void OnStarted() => commands();
}
