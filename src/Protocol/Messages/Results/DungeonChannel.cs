namespace MultiGame;

/// <summary>A dungeon that waits for players or is being played.</summary>
[Wire(0x25491B1F)]
public partial class DungeonChannel
{
    public ChannelUid ChannelUid;
    public CharacterUid owner_uid;
    public string owner_name;
    public int DungeonID;
    public int user_count;
    public ChannelStatus channel_state;
    public short level;
}
