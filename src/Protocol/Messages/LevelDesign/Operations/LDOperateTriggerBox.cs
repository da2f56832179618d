/*
 * Names the trigger by its network scene id and carries no on or off value.
 */
namespace LevelDesign;

/// <summary>Switches a trigger.</summary>
[Wire(0x65450B3E)]
public partial class LDOperateTriggerBox : LDOperateBase
{
    public NetworkSceneId _network_scene_id;
}
