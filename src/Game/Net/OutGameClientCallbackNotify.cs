using OutGame;
using ZozivuVIR;

namespace Game;

/// <summary>Hears the lobby. The queue for a place is told before any scene listens.</summary>
public sealed class OutGameClientCallbackNotify : ClientCallbackOverride_
{
    public static void ShowQueue(int remainUsers)
    {
        var popup = Global.UIManager.GetUI<UIServerWaitingPopup>() ?? Global.UIManager.OpenUI<UIServerWaitingPopup>(true);
        popup?.SetRemainUser(remainUsers);
    }

    public override void OnConnectionWaitingStatus(int remainUsers, Current current__) => ShowQueue(remainUsers);
}
