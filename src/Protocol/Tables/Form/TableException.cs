namespace TBL;

/// <summary>A table file cannot be used; the message names it.</summary>
public sealed class TableException(string message, Exception? cause = null) : Exception(message, cause);
