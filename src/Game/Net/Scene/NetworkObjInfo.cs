using MultiGame;

namespace Game;

/// <summary>Makes a world object from what the server says of it.</summary>
public sealed class NetworkObjInfo(NetObject networkInfo) : IObjectInfo
{
    public NetObject _networkInfo { get; } = networkInfo;

    public int GetNetworkSceneID() => _networkInfo.networkSceneID;

    public eObjectType GetObjectType() => _networkInfo.type;

    public int GetTblID() => _networkInfo.tblID;

    public string GetControllerPath() => "";

    public string GetResourcePath() => "";
}
