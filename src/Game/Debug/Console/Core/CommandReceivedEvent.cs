namespace RTC.Base;

public sealed class CommandReceivedEvent(string command) : EventArgs
{
    /// <summary>The line as it was typed.</summary>
    public string Command { get; } = command;
}
