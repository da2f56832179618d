namespace Game;

/// <summary>Keeps a character the same on all clients: reports it where this client drives it, else moves it as told.</summary>
public partial class NetworkSceneObject : Component
{
    private Commander _owner = null!;

    public NetworkSceneTransform NetworkSceneTransform { get; set; } = new();

    public Commander GetCharacter() => _owner;

    public void Initialize(Commander peer) => _owner = peer;

    /// <summary>Begins where the character stands.</summary>
    public void InitializeState(NetworkSceneType type)
    {
        if (type != NetworkSceneType.Transform) return;
        NetworkSceneTransform.IsNeedToSendTransform = true;
        NetworkSceneTransform.InitializeState(this);
    }

    /// <summary>Switches the reports of a character on or off that this client drives.</summary>
    public void SetNeedToSendNetworkInfo(NetworkSceneType type, bool flag)
    {
        if (type == NetworkSceneType.Transform && NetworkSceneTransform.HasAuthority) NetworkSceneTransform.IsNeedToSendTransform = flag;
    }

    public void OnReconnected(int networkSceneId) { }

    protected override void OnLateFrame() => NetworkSceneTransform.Update();
}
