namespace Game;

/// <summary>Tells how many players wait for the lobby before this one.</summary>
public partial class UIServerWaitingPopup : UIWidget
{
    /// <summary>From now on the lobby is asked without end.</summary>
    public void SetRemainUser(int remainUser)
    {
        if (Global.NetworkDevice.GetOutGameServer().Value is { } lobby) lobby.IsConnectionWaiting = true;
        Unbuilt.Tell();
    }
}
