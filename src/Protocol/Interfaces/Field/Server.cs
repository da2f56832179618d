namespace MultiGame;

/// <summary>
/// The server of a channel: all that a character in play asks for. A change of its records is pushed before the answer, so that
/// whoever awaited an operation finds the new rows in place.
/// </summary>
[Interface(0x6D819AB8, ThrowsWhenLost = true)]
partial interface Server;
