namespace LevelDesign;

/// <summary>Shows or hides an object.</summary>
[Wire(0x463BB3BD)]
public partial class LDOperateActiveObject : LDOperateBase
{
    public NetworkSceneId _networkSceneID;
    public bool _active;
}
