/*
 * Shows the player notices from the servers and ends his play when the connection is taken from
 * him. Notices go over the world and into the chat, and some also open a popup when a page would
 * hide them. The messages that end play all go through Exit, which hands a message number to the
 * main scene change.
 */
using System.Globalization;
using LevelDesign;
using UIExtension;
using ZozivuVIR;

namespace Game;

// What the player has to know, and what ends his play.
public partial class BaseNetworkManager
{
    private const int WaitTimeMessage = 20151030, FullInventoryMessage = 20150330, ShutdownMessage = 10000280, PopupWithText = 9900001;
    private const float NoticeTime = 5, BlinkTime = 3;

    /// <summary>
    /// Set once the shutdown popup has been opened; later countdown messages then appear only over
    /// the world.
    /// </summary>
    private bool _knowsEnd;

    /// <summary>A page hides what is shown over the world.</summary>
    private static bool IsWorldHidden => Global.UIManager.GetCurScene() is not (null or UIIngameScene);

    private void ConnectionDuplicated(Current _) => Exit(1015);

    private void KickOut(Current _) => Exit(1016);

    private void RequestReConnect(Current _) => Exit(1023);

    private void OnNoneNotifyNetworkClosed(Current _) => Global.NetworkDevice.GetMultiGameServer().Value?.UnsetCallback();

    /// <summary>
    /// The ping is answered at once with true through the callback it brought; without a callback
    /// there is no answer.
    /// </summary>
    private void OnPingAsync(MultiGame.ClientCallbackDisp_.Delegate_PingAsync__out__? return_action__, Current _) => return_action__?.Invoke(true);

    private void OnConnectionDuplicated(Current _) { }

    private void OnLoadingCompletedAsync(NetworkSceneId networkSceneId, float progress, Current _) { }

    private void OnConnectionWaitingStatus(int remainUsers, Current _) => OutGameClientCallbackNotify.ShowQueue(remainUsers);

    private void OnMoveTargetZoneNotify(int zoneId, Current _) => Main.Instance.Live()?.ForceMoveToZone(zoneId);

    /// <summary>
    /// Text over the world can't be seen behind a page, so the popup repeats it there.
    /// </summary>
    private void SystemMessageNotify(string msg, Current _)
    {
        Notice(msg, NoticeTime);
        if (IsWorldHidden) Global.UIManager.OpenMsgPopup(PopupWithText, null, null, msg);
    }

    /// <summary>
    /// Fractions of a second are cut off: 2.9 seconds are told as 2. It stays for one second only,
    /// but each message also adds a line to the chat.
    /// </summary>
    private void OnJoinWaitTime(TimeSpan timeSpan, Current _) => Notice(Text(WaitTimeMessage, (int)timeSpan.TotalSeconds), 1);

    private void OnMaxInventoryFullNoGainItem(Current _) => Notice(Text(FullInventoryMessage), NoticeTime);

    /// <summary>
    /// Minutes are the total, so an hour, five minutes and thirty seconds read 65:30. The popup
    /// opens once, and only when a page hides the world or a window is open. If neither is so,
    /// _knowsEnd stays false and a later message can still open it.
    /// </summary>
    private void ShutdownServerRemainTime(TimeSpan remainTime, Current _)
    {
        var text = Text(ShutdownMessage, $"{(int)remainTime.TotalMinutes:00}:{remainTime.Seconds:00}");
        GameMgr?.AddScreenMessageText(InGameTextMsgType.Notice, text, NoticeTime, BlinkTime, true);
        if (_knowsEnd || !IsWorldHidden && !Global.UIManager.IsWindowOpen) return;
        // Once is enough.
        _knowsEnd = true;
        Global.UIManager.OpenMsgPopup(PopupWithText, null, null, text);
    }

    /// <summary>Carries out what the level's design has planned for a place that somebody entered: outside battles, words.</summary>
    protected virtual void OnLevelDesignOperate(LDOperateBase? operate, Current _)
    {
        // Only a HUD text whose message is not empty is shown, and earlier texts stay beside it;
        // other operations do nothing here, which leaves them to overrides.
        if (operate is LDOperateHudText line && TextExtension.GetMessageText(line._textID) is { Length: > 0 } text)
            GameMgr?.AddScreenMessageText(InGameTextMsgType.Game, text, line._duration, 0, clearPrevTexts: false);
    }

    /// <summary>Shows a text over the world and keeps it in the chat.</summary>
    internal static void Notice(string text, float seconds)
    {
        // Without a live ingame page this step is skipped, but the chat still gets the line.
        Global.GameManager.IngameSetting.IngamePage.Live()?.AddScreenMessageText(InGameTextMsgType.Notice, text, seconds, BlinkTime, true);
        Global.ChatManager.AddSystemLine(text);
    }

    private static string Text(int message, params object[] values) =>
        TextExtension.GetMessageText(message, values);

    private static void Exit(int message) => Main.Instance.Live()?.ExceptionTransitionScene(message, true);
}
