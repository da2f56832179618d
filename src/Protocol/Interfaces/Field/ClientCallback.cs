namespace MultiGame;

/// <summary>What the server of a channel tells the clients in it.</summary>
[Interface(0x4CBE3A6E)]
partial interface ClientCallback;
