namespace Channel;

/// <summary>How members come into a party.</summary>
public enum eWaitingRoomMode
{
    Invite = 0,
}
