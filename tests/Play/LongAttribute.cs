namespace Play;

/// <summary>A walk that takes more than a minute, and so begins before others.</summary>
[AttributeUsage(AttributeTargets.Method)]
internal sealed class LongAttribute : Attribute;
