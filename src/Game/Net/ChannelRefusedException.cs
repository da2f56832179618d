namespace Game;

/// <summary>A channel was reached but did not take the player.</summary>
internal sealed class ChannelRefusedException(string message) : Exception(message);
