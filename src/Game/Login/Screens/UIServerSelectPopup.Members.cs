namespace Game;

/// <summary>Where the player chooses a server, or a character on one.</summary>
public partial class UIServerSelectPopup : UIPopup
{
    /// <param name="onConnect">Hears the region, and the character that shall come first or 0.</param>
    /// <param name="onCancel">Hears whether the player has to sign in anew.</param>
    public void Init(string accountUid, int lastRegionIndex, Action<Region, ulong> onConnect, Action<bool> onCancel) =>
        _ = ConnectToFirst(onConnect, onCancel);

    private async Task ConnectToFirst(Action<Region, ulong> onConnect, Action<bool> onCancel)
    {
        Unbuilt.Tell();
        var regions = await Global.LoginManager.GetGameRegionListAsync(NetworkDevice.Now, Global.AppVerifying._client_info!);
        OnClose(true);
        if (regions is [var first, ..]) onConnect(first, 0);
        else onCancel(true);
    }
}
