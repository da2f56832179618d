namespace LevelDesign;

/// <summary>Lets an object appear.</summary>
[Wire(0x7A8D49CB)]
public partial class LDOperateSpawn : LDOperateBase
{
    public NetworkSceneId _target_network_scene_id;
}
