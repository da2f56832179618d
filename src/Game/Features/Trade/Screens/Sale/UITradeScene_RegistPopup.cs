/*
 * Prepares the offer of a piece of equipment, a stack or part of it, or a guardian. Open stores
 * the thing and its count and clears the price; Show then draws everything from these fields, and
 * both number pads write to them and call Show again. The lowest price of others loads alongside
 * and appears when it arrives. OnClick_Sale checks price and locks, sends the request that fits
 * the thing, and OnRegistered hides the window with the result.
 */
using System.Globalization;
using DB;
using DB.game;
using Engine.UI;
using UIExtension;
using ZozivuVIR;

namespace Game;

/// <summary>Sets how many of something are offered, and at which price for all of them.</summary>
public sealed partial class UITradeScene_RegistPopup : TradeWindow
{
    private const int BeyondBounds = 11000000, PieceLocked = 7002000, GuardianLocked = 113424;

    private const int HowMuch = 64900008, HowMany = 64900009;

    [Authored] private TradeThing _thing = null!;
    [Authored] private SceneObject _count_Obj = null!;
    [Authored] private TextGraphic _registCountValue_Text = null!;
    [Authored] private Button _registCount_Btn = null!;
    [Authored] private Button _registPrice_Btn = null!;
    [Authored] private TradePrice _price_Obj = null!;
    [Authored] private SceneObject _priceInputMessage_Obj = null!;
    [Authored] private SceneObject _unitPrice_Obj = null!;
    [Authored] private TradePrice _unitPrice = null!;
    [Authored] private SceneObject _othersPrice_Obj = null!;
    [Authored] private TradePrice _othersPrice = null!;
    [Authored] private Button _regist_Btn = null!;

    /// <summary>
    /// One of these two is set and the other is null, as the public Open overloads see to; a null
    /// _item therefore means that a guardian is offered.
    /// </summary>
    private t_item? _item;
    private t_guardian? _guardian;
    private int _count;

    /// <summary>For all of it; none until the player has set it, or how many.</summary>
    private int? _price;

    /// <summary>
    /// Gives 0 while no price is set, for places that need a number. Whether the price or the
    /// prompt to enter one is shown depends on _price itself.
    /// </summary>
    private int Price => _price ?? 0;

    public void Open(t_item item, int count) => Open(item, null, count);

    public void Open(t_guardian guardian) => Open(null, guardian, 1);

    protected override void OnCreated()
    {
        base.OnCreated();
        _registCount_Btn.OnClick.Set(OnClick_ChangeCount);
        _registPrice_Btn.OnClick.Set(OnClick_ChangeSellPrice);
        _regist_Btn.OnClick.Set(() => OnClick_Sale().LeaveRunning());
    }

    private void Open(t_item? item, t_guardian? guardian, int count)
    {
        (_item, _guardian, _count, _price) = (item, guardian, count, null);
        Owner.SetActive(true);
        _count_Obj.Show(item is t_consume_item);
        // This looks at the count of the stack in the bag, not at the chosen _count, so who chose
        // 1 of 20 can still change it.
        _registCount_Btn.Show(item is t_consume_item { count: > 1 });
        Show();
        ShowPriceOfOthers().LeaveRunning();
    }

    /// <summary>Who has never sold one has nothing else to go by.</summary>
    private async Task ShowPriceOfOthers()
    {
        _othersPrice_Obj.Show(false);
        // Kept to tell, after the wait, whether the window still shows the same thing. Without the
        // comparison below, a late answer for something opened earlier would appear as the price
        // of the present one.
        var (item, guardian) = (_item, _guardian);
        if (await ItemTradeManager.FindLowestPrice(item, guardian) is not { } price || !this || (item, guardian) != (_item, _guardian)) return;
        _othersPrice_Obj.Show(true);
        if (item is t_consume_item) _othersPrice.ShowForOne(price);
        else _othersPrice.Show((long)price);
    }

    /// <summary>The stack in the bag stays as it is; what is shown is a copy.</summary>
    private void Show()
    {
        var shown = _item;
        if (_item is t_consume_item stack)
        {
            var part = stack.CopyTable()!;
            part.count = _count;
            shown = part;
        }
        _thing.Show(new TradeGoods(default, Price, default, shown, _guardian));
        _registCountValue_Text.Text = _count.ToString("n0", CultureInfo.InvariantCulture);
        _price_Obj.Show(_price is not null);
        _price_Obj.Show(Price);
        _priceInputMessage_Obj.Show(_price is null);
        _unitPrice_Obj.Show(_count > 1);
        // A price of 10 for 4 pieces shows as 2.50; without the cast, the division of whole
        // numbers would give 2. The count is above 0 here, since both pads turn down a 0.
        _unitPrice.ShowForOne((float)Price / _count);
    }

    private void OnClick_ChangeSellPrice() => Global.UIManager.OpenUI<UINumberPadPopup>(false)?.SetValueInfo(
        TextExtension.GetText(HowMuch), Price, 0, int.MaxValue, showMaxBtn: false, selectedStatus: false, price =>
        {
            // Leaving before the pad is closed keeps it open under the message, so that a price
            // out of bounds can be entered again.
            if (!CheckPrice(price)) return;
            Global.UIManager.CloseUI<UINumberPadPopup>(false);
            _price = price;
            if (this) Show();
        });

    /// <summary>
    /// The cast holds because the button is shown just for a stack of more than one; equipment and
    /// guardians never show it.
    /// </summary>
    private void OnClick_ChangeCount() => Global.UIManager.OpenUI<UINumberPadPopup>(false)?.SetValueInfo(
        TextExtension.GetText(HowMany), _count, 0, ((t_consume_item)_item!).count, showMaxBtn: true, selectedStatus: true, count =>
        {
            Global.UIManager.CloseUI<UINumberPadPopup>(false);
            // A 0 leaves the earlier count. Any other count keeps the total price, so 100 for 10
            // pieces becomes 100 for 20, or 5.00 each. A price not yet set turns into 0, and Show
            // then displays that 0 instead of the prompt.
            if (count == 0 || !this) return;
            (_count, _price) = (count, Price);
            Show();
        });

    /// <summary>Tells between which bounds a price must lie.</summary>
    private static bool CheckPrice(int price)
    {
        var (least, most) = (ItemTradeManager.GetMinSaleValue(), ItemTradeManager.GetMaxSaleValue());
        if (price >= least && price <= most) return true;
        Global.UIManager.OpenMsgPopup(BeyondBounds, null, null, least.ToString("n0", CultureInfo.InvariantCulture), most.ToString("n0", CultureInfo.InvariantCulture));
        return false;
    }

    private bool CheckLock()
    {
        // The value 0 stands for no obstacle. Stacks have no lock that is looked at here.
        var obstacle = _guardian is { is_lock: true } ? GuardianLocked : _item is t_equip_item { is_lock: true } ? PieceLocked : 0;
        if (obstacle != 0) Global.UIManager.OpenMsgPopup(obstacle);
        return obstacle == 0;
    }

    private async Task OnClick_Sale()
    {
        // The checks run from left to right and the first that fails ends the sale, so at most one
        // of them reports. A price never set is checked as 0. The question about pending options
        // concerns equipment alone.
        if (!CheckPrice(Price) || _item is t_equip_item piece && ItemMananger.CheckItemOptionOpenPending(piece.item_uid, true) || !CheckLock()) return;
        // The switch picks the task to await. The arm for stacks must stand before the last one,
        // which takes every other item for equipment; a stack is also the one kind that sends its
        // count.
        await (_item switch
        {
            null => ItemTradeManager.RegistGuardian(_guardian!.guardian_uid, Price, OnRegistered),
            t_consume_item => ItemTradeManager.RegistConsumeItem(_item.item_uid, _count, Price, OnRegistered),
            _ => ItemTradeManager.RegistEquipItem(_item.item_uid, Price, OnRegistered),
        });
    }

    private void OnRegistered(bool isSuccess)
    {
        // Stands outside the check below, so a successful offer is logged even if the window is
        // gone by then.
        if (isSuccess) AppsFlyerController.Ins.Live()?.SendEventLog(AppsFlyerController.CONTENTS_TRADE_UPDATE);
        if (this) Hide(isSuccess);
    }
}
