namespace ZozivuVIR;

/// <summary>A text does not describe a proxy.</summary>
public sealed class ProxyParseException : Exception;
