namespace Game;

/// <summary>Offers other ways to pay for a portal.</summary>
public partial class UINotEnoughPortalMsgPopup : UIPopup
{
    public void Init(int zoneID, Action<bool>? action) => Unbuilt.Tell();
}
