namespace ZozivuVIR;

/// <summary>A text does not name an endpoint.</summary>
public sealed class EndpointParseException : Exception;
