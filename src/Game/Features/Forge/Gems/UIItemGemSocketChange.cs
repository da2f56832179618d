/*
 * Lets the player pay to have the server change the socket colours of a chosen piece.
 * SelectEquipmentItem stores the uid, marks the list and draws bench and price; TryChangeSocket
 * checks sockets and payment, and Change sends the request and then selects the piece again to
 * show its new colours. SetInvenList has to bind the list first.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.ItemGemSocket;
using UIExtension;

namespace Game;

/// <summary>Gives the sockets of a piece other colours.</summary>
public sealed partial class UIItemGemSocketChange : ForgeContentWidget
{
    private const int HasNoSocket = 7200090, NothingToChange = 20073060;

    [Authored] private ForgeEquipmentList _list = null!;
    [Authored] private GemBench _bench = null!;

    /// <summary>Says that gems come back.</summary>
    [Authored] private SceneObject _txtSocketChangeTipText = null!;
    [Authored] private Button _btnShowSocketInfoPopup = null!;
    [Authored] private UICostButton _price = null!;
    [Authored] private UICostDiscountEvent _costDiscountEvent = null!;

    private ItemUid _uid;

    private t_equip_item? Item => _uid == 0 ? null : RecordHost.Player.FindEquipItem(_uid);

    /// <summary>
    /// Null without a piece or when its grade has no row; the price then stays unchanged and a
    /// press on it does nothing.
    /// </summary>
    private GemSocketAttach? Row => Item is { } item ? GemSocketAttach.Map_.GetValueOrDefault(item.GetGrade()) : null;

    public override bool SetInvenList(UIPInvenItemSlot invenItemSlot)
    {
        // Tapping the chosen piece again passes null and clears the choice.
        _list.Bind(this, invenItemSlot, static piece => piece.IsExistsSocket(), (_, piece) => SelectEquipmentItem(piece.item_uid == _uid ? null : piece), NothingToChange);
        SelectEquipmentItem(null);
        return true;
    }

    public override void OnUpdateCosts() => UpdateChangeSocketCost();

    public void SelectEquipmentItem(t_equip_item? item)
    {
        _uid = item?.item_uid ?? 0;
        _list.Mark(item);
        // No socket can be chosen here, hence -1; a tap on one opens the list of colours instead.
        _bench.Show(item, () => SelectEquipmentItem(null), -1, static _ => ShowColours());
        if (item is null) return;
        _txtSocketChangeTipText.Show(item.GetEquipedGemCount() > 0);
        UpdateChangeSocketCost();
    }

    protected override void OnCreated()
    {
        _price.onClickCallBack = _ => TryChangeSocket();
        _btnShowSocketInfoPopup.OnClick.Set(ShowColours);
        _costDiscountEvent.Init(eCostValueDiscountContentsType.SocketChangeCost, UpdateChangeSocketCost);
    }

    protected override void OnDestroyed() => _costDiscountEvent.UnInit();

    private static void ShowColours() => Global.UIManager.GetOrOpenWidget<UIItemSocketListViewerPopup>();

    private void UpdateChangeSocketCost()
    {
        // The row gives the currency as well as the amount, so both can differ between grades. The
        // discount applies to the amount only.
        if (Row is { } row) _price.ShowPrice(row.ChangeCostType, _costDiscountEvent.GetDiscountCost(row.ChangeCostValue));
    }

    private void TryChangeSocket()
    {
        if (Item is not { } item || Row is not { } row) return;
        if (!item.IsExistsSocket()) Global.UIManager.OpenMsgPopup(HasNoSocket);
        else if (ShopUtility.CanPay(row.ChangeCostType, _costDiscountEvent.GetDiscountCost(row.ChangeCostValue))) Change(item.item_uid).LeaveRunning();
    }

    private async Task Change(ItemUid uid)
    {
        // Stops when the change did not happen or the widget has gone during the wait.
        if (!await ItemMananger.AskToChangeWorn(server => server.ItemGemSocketTypeChange(uid)) || !this) return;
        _list.Refresh();
        // Looked up anew by uid, so that the bench draws the sockets as the record now has them;
        // the sparkle follows on the redrawn bench.
        SelectEquipmentItem(RecordHost.Player.FindEquipItem(uid));
        _bench.SparkleAll();
    }
}
