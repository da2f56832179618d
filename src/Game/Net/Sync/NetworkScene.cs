namespace Game;

/// <summary>Reports to the channel where the characters of this client go.</summary>
public class NetworkScene
{
    /// <summary>Sends what waits, once a frame.</summary>
    public void Update() { }

    public void Init() { }

    public void OnReconnected(int networkSceneId) { }
}
