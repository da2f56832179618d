/*
 * Lets the player pay gold to set a gem into a socket of a chosen piece, or take the gem out after
 * a question. The choice lives in three fields, _uid, _socket and _gem, and SelectEquipmentItem,
 * SelectSocket and OnClick_MaterialGem change it and end in Refresh, which redraws bench, buttons
 * and price from it. TryGemEquipment and TryGemUequipment send their requests through Change,
 * which clears the gem and redraws once the server has agreed. While a gem settles, isForgeLocked
 * turns away new choices and requests. SetInvenList must bind both lists before anything is
 * selected.
 */
using System.Collections;
using DB;
using DB.game;
using Engine.UI;
using TBL.ItemGemSocket;
using UIExtension;

namespace Game;

/// <summary>Sets gems into the sockets of a piece, and takes them out again.</summary>
public sealed partial class UIItemGemEquipment : ForgeContentWidget
{
    private const int ChooseItem = 7200000, ChooseSocket = 7200010, ChooseGem = 7200020, HasGem = 7200030, HasNoSocket = 7200100, TakeOutQuestion = 7200080;
    private const int NothingWithSocket = 20073040, NoGemFits = 20073070;

    [Authored] private ForgeEquipmentList _list = null!;
    [Authored] private UIGemItemList _gemItemList = null!;

    /// <summary>From the gems to the equipment.</summary>
    [Authored] private Button _backBtn = null!;
    [Authored] private GemBench _bench = null!;
    [Authored] private SceneObject _objGemDetailOption = null!;
    [Authored] private ItemSlot _materialGemSlot = null!;

    /// <summary>Shines when another gem is chosen.</summary>
    [Authored] private SceneObject _gemLight = null!;
    [Authored] private TextGraphic _txtMaterialGemName = null!;
    [Authored] private TextGraphic _txtMaterialGemOptionDesc = null!;

    /// <summary>Says what is in the way of the chosen gem.</summary>
    [Authored] private SceneObject _objGemDetailInfoTip = null!;
    [Authored] private UICostButton _price = null!;

    /// <summary>Quiet until there is something to pay for. Who presses it then is told what is missing.</summary>
    [Authored] private ButtonLook _priceLook = null!;

    /// <summary>Says what the price is for.</summary>
    [Authored] private SceneObject _priceTitle = null!;
    [Authored] private Button _gemEquipBtn = null!;
    [Authored] private Button _gemUnequipBtn = null!;
    [Authored] private UICostDiscountEvent _costDiscountEvent = null!;

    /// <summary>Seconds in which the player sees a gem settle.</summary>
    [Authored] private float Time_EquippedGem = 0.9f;

    /// <summary>
    /// Only the uid is kept, with 0 for none. Item looks the piece up at each read, so it shows the
    /// current record and becomes null when the piece is no longer found.
    /// </summary>
    private ItemUid _uid;
    /// <summary>
    /// The index of the chosen socket; -1 for none, and then the equipment list is on view.
    /// </summary>
    private int _socket = -1;
    private ItemUid _gem;

    private static PCTables Player => RecordHost.Player;

    private t_equip_item? Item => _uid == 0 ? null : Player.FindEquipItem(_uid);

    private t_consume_item? Gem => _gem == 0 ? null : Player.consume_inventory.Find(stack => stack.item_uid == _gem);

    /// <summary>
    /// False without a piece as well, since a null compared with 0 by &gt; gives false.
    /// </summary>
    private bool IsGemInSelectedSocket => Item?.GetSocketGemItemId(_socket) > 0;

    public override bool SetInvenList(UIPInvenItemSlot invenItemSlot)
    {
        _gemItemList.Bind(this, invenItemSlot, OnClick_MaterialGem, NoGemFits);
        _gemItemList.Hide();
        // A tap on the piece that is already chosen passes null and so drops the choice.
        _list.Bind(this, invenItemSlot, static piece => piece.IsExistsSocket(), (_, piece) => SelectEquipmentItem(piece.item_uid == _uid ? null : piece), NothingWithSocket);
        SelectEquipmentItem(null);
        return true;
    }

    /// <summary>Out of the gems, back to the equipment.</summary>
    public override bool ProcessBackButton()
    {
        // True when there is no step to take back here or a gem is settling; false when this call
        // itself went from the gems to the equipment.
        if (_socket < 0 || isForgeLocked) return true;
        SelectSocket(-1);
        return false;
    }

    public void SelectEquipmentItem(t_equip_item? item)
    {
        if (isForgeLocked) return;
        _uid = item?.item_uid ?? 0;
        SelectSocket(-1);
        _list.Mark(item);
    }

    /// <summary>
    /// Runs from Refresh and also as the callback of the discount event, so it has to work with no
    /// piece or gem chosen.
    /// </summary>
    public void UpdateGemEquipmentCost()
    {
        // The price has the colours of a golden button.
        _priceLook.Kind = ButtonKind.Main;
        _price.ShowPrice(eCostType.Gold, CalculateCost());
        // Must come after ShowPrice, which needs the look of the main button; only then may the
        // button turn quiet.
        if (Gem is null) _priceLook.Kind = ButtonKind.Secondary;
    }

    protected override void OnCreated()
    {
        _price.onClickCallBack = _ => TryGemEquipment();
        _gemUnequipBtn.OnClick.Set(TryGemUequipment);
        _backBtn.OnClick.Set(() => ProcessBackButton());
        _costDiscountEvent.Init(eCostValueDiscountContentsType.GemAttachCost, UpdateGemEquipmentCost);
    }

    protected override void OnDestroyed() => _costDiscountEvent.UnInit();

    /// <summary>
    /// Without a piece, or with a grade that has no row, null goes to GetGemGold in place of a row.
    /// </summary>
    private int CalculateCost() => _costDiscountEvent.GetDiscountCost(Player.GetGemGold(Item is { } item ? GemSocketAttach.Map_.GetValueOrDefault(item.GetGrade()) : null));

    /// <summary>With a socket the list shows the gems for it, without one the equipment.</summary>
    private void SelectSocket(int index)
    {
        // Read before _socket changes, because the next lines compare the old colour with the new
        // one. A chosen gem survives a move between two sockets of the same colour, but is dropped
        // when the colours differ or the new socket has none.
        var before = Item?.GetSocketColorType(_socket) ?? eItemGemColorType.None;
        _socket = index;
        if (Item?.GetSocketColorType(index) is not { } color || color == eItemGemColorType.None || color != before) _gem = 0;
        if (index < 0)
        {
            _gemItemList.Hide();
            _list.Show();
            _list.Mark(Item);
        }
        else
        {
            _list.Hide();
            // The filter reads _socket whenever it runs, so a later RefreshList still goes by the
            // socket chosen then.
            _gemItemList.Show(gem => gem.ColorType == Item!.GetSocketColorType(_socket), static _ => true);
            _gemItemList.Mark(_gem);
        }
        Refresh();
    }

    private void OnClick_MaterialGem(t_consume_item gem)
    {
        if (isForgeLocked) return;
        // A second tap on the same gem takes the choice back.
        _gem = gem.item_uid == _gem ? 0 : gem.item_uid;
        _gemItemList.Mark(_gem);
        Refresh();
        Utility.ResetActiveSelf(_gemLight, _gem != 0);
    }

    private void Refresh()
    {
        _bench.Show(Item, () => TrySelect(-1), _socket, TrySelect);
        // The bench is drawn even without a piece, so that it can show itself empty; everything
        // below needs one.
        if (Item is null) return;
        _objGemDetailOption.Show(Gem is not null);
        // The tip appears only when a gem is chosen for a socket that already holds one.
        _objGemDetailInfoTip.Show(Gem is not null && IsGemInSelectedSocket);
        _bench.Stats.Show(Gem is null);
        if (Gem is { } gem)
        {
            _materialGemSlot.SetItemSloatData(gem, false, null);
            GemUtility.SetGemOptionText(gem.item_id, _txtMaterialGemName, _txtMaterialGemOptionDesc);
        }
        _priceTitle.Show(!IsGemInSelectedSocket);
        _gemEquipBtn.Show(!IsGemInSelectedSocket);
        _gemUnequipBtn.Show(IsGemInSelectedSocket);
        UpdateGemEquipmentCost();

        // The bench can call back while a gem settles, so the lock is tested at the tap and not
        // when the bench is drawn.
        void TrySelect(int socket)
        {
            if (!isForgeLocked) SelectSocket(socket);
        }
    }

    private void TryGemEquipment()
    {
        if (isForgeLocked) return;
        // The first obstacle in this order is the one told, and 0 means that nothing is in the
        // way. A piece with sockets but neither socket nor gem chosen gives ChooseSocket; once an
        // empty socket is chosen, the next press gives ChooseGem.
        var obstacle = Item is not { } item ? ChooseItem : !item.IsExistsSocket() ? HasNoSocket : _socket < 0 ? ChooseSocket : IsGemInSelectedSocket ? HasGem : Gem is null ? ChooseGem : 0;
        if (obstacle != 0) Global.UIManager.OpenMsgPopup(obstacle);
        else if (ShopUtility.CanPay(eCostType.Gold, CalculateCost()))
        {
            // Copied, because the request may run after the fields have changed.
            var (uid, socket, gem) = (_uid, _socket, _gem);
            Change(server => server.ItemGemSocketEquipment(uid, socket, gem), settles: true).LeaveRunning();
        }
    }

    private void TryGemUequipment()
    {
        // Taken before the question opens, so that the answer applies to the socket it was asked
        // about.
        var (uid, socket) = (_uid, _socket);
        if (!isForgeLocked) Global.UIManager.OpenMsgPopup(TakeOutQuestion, null, () => Change(server => server.ItemGemSocketUnEquipment(uid, socket), settles: false).LeaveRunning());
    }

    private async Task Change<TReply>(Func<MultiGame.ServerPrx, ValueTask<TReply>> request, bool settles) where TReply : ZozivuVIR.Reply<TReply, eSERVER_ERROR>, new()
    {
        // The widget may be gone after the wait, which !this tests. When the change did not
        // happen, the choice stays as it was.
        if (!await ItemMananger.AskToChangeWorn(request) || !this) return;
        _gem = 0;
        if (settles && _socket >= 0) StartRoutine(Settle(), waitsWhileHidden: true);
        _gemItemList.RefreshList();
        _gemItemList.Mark(0);
        Refresh();
    }

    /// <summary>
    /// Locks the widget for Time_EquippedGem seconds, 0.9 unless authored otherwise, while the
    /// socket sparkles.
    /// </summary>
    private IEnumerator Settle()
    {
        isForgeLocked = true;
        _bench.Sparkle(_socket);
        yield return Wait.Seconds(Time_EquippedGem);
        isForgeLocked = false;
    }
}
