namespace Game;

/// <summary>This version is too old to play.</summary>
public sealed class AppNewVersionDownloadException : Exception;
