namespace ZozivuVIR;

/// <summary>The peer does not take connections.</summary>
public sealed class ConnectionRefusedException : Exception;
