using RTC.Core;
using RTC.Base;

namespace RTC;

/// <summary>Finds the commands that begin with what is being typed.</summary>
public sealed class CommandFilter(RTConsole console)
{
    public IEnumerable<CommandInfo> FilterByName(string? prefix) => string.IsNullOrWhiteSpace(prefix) ? []
        : console.Commands.Where(command => command.Alias.StartsWith(prefix, StringComparison.OrdinalIgnoreCase));
}
