/*
 * Shows the last typed line with its outcome, following three events of the console. OnReceived
 * assumes failure, because unknown names and bad arguments raise no event of their own; OnExecuted
 * then turns it into success, and OnFailed takes that back when the command throws.
 */
using RTC.Core;
using Engine.UI;
using RTC.Base;

namespace RTC.UI;

/// <summary>Whether the last line ran.</summary>
public sealed partial class CommandStatusText : Component
{
    [Authored] private TextGraphic _text = null!;
    [Authored] private Color _executedColor = Color.White;
    [Authored] private Color _failedColor = Color.White;

    /// <summary>
    /// Kept from CommandReceived, since the two later events do not carry the typed line.
    /// </summary>
    private string _prevCommand = "";

    protected override void OnEnabled()
    {
        RTConsole.Instance.CommandReceived += OnReceived;
        RTConsole.Instance.CommandExecuted += OnExecuted;
        // The console raises this only while HandleExceptions is on.
        RTConsole.Instance.Exception += OnFailed;
    }

    protected override void OnDisabled()
    {
        RTConsole.Instance.CommandReceived -= OnReceived;
        RTConsole.Instance.CommandExecuted -= OnExecuted;
        RTConsole.Instance.Exception -= OnFailed;
    }

    private void OnReceived(object? sender, CommandReceivedEvent received)
    {
        _prevCommand = received.Command;
        Tell("Failed", _failedColor);
    }

    private void OnExecuted(object? sender, CommandEvent executed) => Tell("Success", _executedColor);

    // The console announces a command before it runs.
    private void OnFailed(object? sender, ExceptionEvent failure) => Tell("Failed", _failedColor);

    private void Tell(string result, Color color)
    {
        _text.Text = $"{result}: {_prevCommand}";
        _text.Color = color;
    }
}
