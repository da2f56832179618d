/*
 * Reads a name, asks whether it is meant, and has the server give it to the character. The OK
 * button, or submitting the input, checks the name through NickNameRules and opens a question;
 * agreeing runs _RequestChangeNickname, and declining closes the popup. Once the server has
 * accepted, the name is put on the player's own sign, and closing the last message closes the
 * popup and refreshes the bag.
 */
using DB;
using Engine.UI;
using OutGame;
using TBL.ItemTable;

namespace Game;

/// <summary>Gives the character in play another name, for one of the things that allow it.</summary>
public sealed partial class UIChangeNickNamePopup : UIPopup
{
    private const int AskFirst = 1301050, Changed = 1301020;

    [Authored] private InputField _ninckNamePopup_NickNameInput = null!;
    [Authored] private Button _ninckNamePopup_ChangeNickNameOkBtn = null!;
    [Authored] private Button _ninckNamePopup_ChangeNickNameCancelBtn = null!;

    public void OnClick_ChangeNickNameOk()
    {
        if (NickNameRules.TryRead(_ninckNamePopup_NickNameInput, out var name))
            Global.UIManager.OpenMsgPopup(AskFirst, OnClick_ChangeNickNameCancel, () => _RequestChangeNickname(name).LeaveRunning(), name);
    }

    public async Task _RequestChangeNickname(string requestName)
    {
        // Takes the first thing in the bag that allows a new name. Without one, an empty
        // ItemUIDInfo goes along with the request, and the answer is left to the server.
        var item = RecordHost.Player.consume_inventory.FirstOrDefault(static row => MayRename(row.item_id));
        var used = item is null ? new ItemUIDInfo() : new ItemUIDInfo { item_uid = item.item_uid, item_count = 1 };
        if (!await Requests.Ask(server => server.UseItemChangeNickName(used, requestName), refused: reply => Refuse(reply.ret__))) return;
        ShowOnSign(requestName);
        Global.UIManager.OpenMsgPopup(Changed, CloseAndRefresh);
    }

    public void OnClick_ChangeNickNameCancel()
    {
        // The question may be answered after this popup is gone, and then there is nothing left to
        // close.
        if (this) OnClose(true);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _ninckNamePopup_ChangeNickNameOkBtn.OnClick.Set(OnClick_ChangeNickNameOk);
        _ninckNamePopup_ChangeNickNameCancelBtn.OnClick.Set(OnClick_ChangeNickNameCancel);
        if (_ninckNamePopup_NickNameInput == null) return;
        _ninckNamePopup_NickNameInput.CheckWhenWritten(NickNameRules.CheckWords);
        _ninckNamePopup_NickNameInput.OnSubmit.Set(_ => OnClick_ChangeNickNameOk());
        _ninckNamePopup_NickNameInput.Activate();
    }

    /// <summary>
    /// An id without a row gives null, which equals no use type, so the answer is false.
    /// </summary>
    private static bool MayRename(int itemId) => Item.Find(itemId)?.ItemUseType == eItemUseType.RequestChangeNickname;

    /// <summary>The player may write another one at once.</summary>
    private bool Refuse(eSERVER_ERROR reason)
    {
        Global.UIManager.OpenMsgPopup((int)reason, () => _ninckNamePopup_NickNameInput.Live()?.Activate());
        return true;
    }

    /// <summary>The character itself does not come anew, as for others.</summary>
    private static void ShowOnSign(string name)
    {
        if (OwnPlayer.Current is not { } player) return;
        player.displayName = name;
        player.UpdateHudUI();
    }

    private void CloseAndRefresh()
    {
        OnClick_ChangeNickNameCancel();
        Global.UIManager.GetUI<UIInventoryEquipPage>().Live()?.RefreshInventory(false);
    }
}
