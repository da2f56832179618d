namespace Game;

/// <summary>No answer came in the time for it.</summary>
public class NetworkTimeoutException : Exception;
