namespace ZozivuVIR;

/// <summary>A text does not name an object.</summary>
public sealed class IdentityParseException : Exception;
