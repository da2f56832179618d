namespace ZozivuVIR;

/// <summary>Something is registered under this id already.</summary>
public sealed class AlreadyRegisteredException : Exception;
