/*
 * Takes message popups out of the shared MsgPopupMap and hands them to CloseUI, singly by id, by
 * kind, or all together. MsgPopupCloseListWhenUIHide holds the ids of those to end with
 * CloseMsgPoppuWhenUIHide. Loops run over copies, since closing changes both collections.
 */
namespace Game;

public sealed partial class UIManager
{
    public void CloseMsgPopup(int MsgPopupId, bool bRightNow)
    {
        // An id that is unknown or already closed ends here, so closing twice does nothing.
        if (!MsgPopupMap.Remove(MsgPopupId, out var popup)) return;
        MsgPopupCloseListWhenUIHide.Remove(MsgPopupId);
        CloseUI(popup, bRightNow);
    }

    public void CloseMsgPopup(UIMsgPopupBase? MsgPopup, bool bRightNow)
    {
        if (MsgPopup) CloseMsgPopup(MsgPopup.MsgID, bRightNow);
    }

    /// <summary>Closes all popups of a kind.</summary>
    public void ClosePopups(EUIMsgPopup UIMsgPopupType, bool bRightNow)
    {
        foreach (var (id, popup) in MsgPopupMap.ToArray())
            if (popup.UIMsgPopupType == UIMsgPopupType) CloseMsgPopup(id, bRightNow);
    }

    public void CloseAllMsgPopups(bool bRightNow)
    {
        var popups = MsgPopupMap.Values.ToArray();
        // Emptied before the loop, so a popup opened while the others close keeps its entry.
        MsgPopupMap.Clear();
        MsgPopupCloseListWhenUIHide.Clear();
        foreach (var popup in popups) CloseUI(popup, bRightNow);
    }

    /// <summary>Lets a popup end when a screen covers the world over which it was raised.</summary>
    public void RegistMsgPopupCloseWhenUIHide(int msgPopupId)
    {
        if (IsMsgPopupOpened(msgPopupId)) MsgPopupCloseListWhenUIHide.Add(msgPopupId);
    }

    public void CloseMsgPoppuWhenUIHide()
    {
        // An id registered twice, say [5, 5], closes once; the second call finds no entry in the
        // map.
        foreach (var id in MsgPopupCloseListWhenUIHide.ToArray()) CloseMsgPopup(id, true);
        MsgPopupCloseListWhenUIHide.Clear();
    }
}
