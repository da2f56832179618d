namespace Game;

/// <summary>Offers a portal to a zone.</summary>
public partial class UIUsePortalMsgPopup : UIWidget
{
    /// <summary>Whether the player may enter a zone now; tells him when not.</summary>
    public static bool CheckEntranceTicket(int zoneId)
    {
        Unbuilt.Tell();
        return true;
    }

    /// <summary>Offers another channel of the present zone.</summary>
    public void Init(ChannelUid channelUid, Action<bool> action) => Unbuilt.Tell();

    public void Init(int zoneID, Action<bool> action) => Unbuilt.Tell();
}
