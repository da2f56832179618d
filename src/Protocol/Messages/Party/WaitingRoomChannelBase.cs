using Channel;

namespace WaitingRoomChannel;

/// <summary>The party: its leader and what it is going to play.</summary>
[Wire(0x141AC301)]
public partial class WaitingRoomChannelBase
{
    public ChannelUid channelUid;
    public eWorldType world_type = eWorldType.NONE;
    public eWaitingRoomMode mode;

    /// <summary>The dungeon that is going to be played, or 0 before one was chosen.</summary>
    public int tblIDX;

    public NetworkSceneId owner_network_scene_id;
    public CharacterUid owner_character_uid;
    public string owner_character_name;
    public short level;
}
