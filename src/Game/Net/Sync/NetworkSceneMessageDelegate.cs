namespace Game;

/// <summary>Takes the body of a message.</summary>
public delegate void NetworkSceneMessageDelegate(BinaryReader networkReader);
