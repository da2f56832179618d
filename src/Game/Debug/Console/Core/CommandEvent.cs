/*
 * Hands listeners of CommandExecuted the command that is about to run.
 */
namespace RTC.Base;

public sealed class CommandEvent(CommandInfo command) : EventArgs
{
    public CommandInfo Command { get; } = command;
}
