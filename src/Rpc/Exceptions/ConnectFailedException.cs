namespace ZozivuVIR;

/// <summary>A connection could not be opened.</summary>
public sealed class ConnectFailedException(string msg) : Exception(msg);
