namespace ZozivuVIR;

/// <summary>The connection went away before the call was answered.</summary>
public sealed class ConnectLostException : Exception;
