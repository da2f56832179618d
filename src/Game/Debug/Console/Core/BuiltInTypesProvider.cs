/*
 * Names BuiltInCommands as the class RTConsole searches first, unless DisableBuiltInCommands is
 * set.
 */
using RTC.Interface;

namespace RTC.Core;

public sealed class BuiltInTypesProvider : ITypesProvider
{
    public IEnumerable<Type> GetTypes() => [typeof(BuiltInCommands)];
}
