namespace ZozivuVIR;

/// <summary>The name of a host leads to no address.</summary>
public sealed class DNSException : Exception;
