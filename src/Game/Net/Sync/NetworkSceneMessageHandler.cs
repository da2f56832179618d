/*
 * Maps a message type to one handler, so registering a type again replaces the earlier handler.
 */
namespace Game;

/// <summary>Who takes the messages of each type; the last who registered does.</summary>
public class NetworkSceneMessageHandler
{
    private readonly Dictionary<short, NetworkSceneMessageDelegate> _networkSceneMessageHandlers = [];

    public void RegisterHandler(short msgType, NetworkSceneMessageDelegate handler) => _networkSceneMessageHandlers[msgType] = handler;

    public void UnregisterHandler(short msgType) => _networkSceneMessageHandlers.Remove(msgType);

    /// <summary>
    /// Null when nobody registered for the type.
    /// </summary>
    public NetworkSceneMessageDelegate? GetHandler(short msgType) => _networkSceneMessageHandlers.GetValueOrDefault(msgType);

    /// <summary>
    /// Hands out the live dictionary, not a copy: changes made to it change the registrations.
    /// </summary>
    public Dictionary<short, NetworkSceneMessageDelegate> GetHandlers() => _networkSceneMessageHandlers;

    public void ClearMessageHandlers() => _networkSceneMessageHandlers.Clear();
}
