/*
 * Offers ConsoleCommands as the one type whose commands are provided.
 */
using RTC.Interface;

namespace Game;

public sealed class ConsoleCommandsProvider : ITypesProvider
{
    public IEnumerable<Type> GetTypes() => [typeof(ConsoleCommands)];
}
