namespace WaitingRoomChannel;

/// <summary>How long a message to a member of the party takes.</summary>
[Wire]
public partial struct WaitingRoomPingTime
{
    public CharacterUid characterUid;
    public long elapsedMS;
}
