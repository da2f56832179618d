/*
 * Gives RTConsole an empty list to start with.
 */
using RTC.Interface;

namespace RTC.Core;

/// <summary>No commands.</summary>
public sealed class TypesProvider : ITypesProvider
{
    public IEnumerable<Type> GetTypes() => [];
}
