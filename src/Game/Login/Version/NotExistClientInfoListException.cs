namespace Game;

/// <summary>The service names no version for this system.</summary>
public sealed class NotExistClientInfoListException : Exception;
