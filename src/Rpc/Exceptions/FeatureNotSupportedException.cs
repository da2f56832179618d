namespace ZozivuVIR;

/// <summary>The peer does not offer what was asked of it.</summary>
public sealed class FeatureNotSupportedException : Exception;
