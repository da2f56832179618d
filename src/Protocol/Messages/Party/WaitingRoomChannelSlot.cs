namespace WaitingRoomChannel;

/// <summary>The place of a member in a party.</summary>
[Wire]
public partial struct WaitingRoomChannelSlot
{
    public NetworkSceneId networkSceneId;
    public CharacterUid characterUid;
}
