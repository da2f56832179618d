using System.Reflection;

namespace RTC.Base;

/// <summary>A command that the console knows.</summary>
public sealed record CommandInfo(string Alias, string? Usage, string? Description, MethodInfo Method, MethodInfo? SelectCommandMethodInfo);
