/*
 * Pairs a network scene id with a monster id for sending.
 */
namespace OutGame;

/// <summary>A hunted monster.</summary>
[Wire(0x7A61EE47)]
public partial class HuntMonsterInfo
{
    public NetworkSceneId network_scene_id;
    public int monster_id;
}
