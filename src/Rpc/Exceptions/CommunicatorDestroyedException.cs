namespace ZozivuVIR;

/// <summary>The runtime was shut down.</summary>
public sealed class CommunicatorDestroyedException : Exception;
