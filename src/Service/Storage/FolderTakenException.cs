namespace Service;

/// <summary>Another service has the data folder.</summary>
public sealed class FolderTakenException(string message) : Exception(message);
