/*
 * Drives one popup in two modes, selling and using, told apart by whether a use callback is
 * stored. Both entry points store the stack and its callbacks first and then call Ask, which reads
 * them to fill the texts, the counter and the buttons. The sell button sends the request, waits
 * and closes the popup; the use button only hands type, id and count to the caller and leaves
 * closing to others.
 */
using System.Globalization;
using DB;
using DB.game;
using Engine.UI;
using TBL.ClientOnlyTable;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>Asks how many of a stack are to be sold or used.</summary>
public sealed partial class UIConsumeItemSellPopup : UIComponent
{
    private const int HowMany = 200137, HowManyToUse = 60061000, Price = 200088;

    [Authored] private Button _btnClose = null!;
    [Authored] private TextGraphic _titleText = null!;
    [Authored] private ItemSlot _itemSlot = null!;
    [Authored] private TextGraphic _tmpItemName = null!;
    [Authored] private TextGraphic _tmpItemDesc = null!;
    [Authored] private UICountController _counter = null!;
    [Authored] private Button _btnSell = null!;
    [Authored] private TextGraphic _tmpSellPrice = null!;
    [Authored] private Button _btnUse = null!;
    [Authored] private TextGraphic _useButtonText = null!;
    private t_consume_item? _item;
    private Action<long>? _resultAction;
    private Action<eItemUseType, int, int>? _onClickUseCallback;
    private Action? _onCloseCallback;

    /// <summary>Asks how many to sell, or closes.</summary>
    /// <param name="resultAction">Gets the gold that the player gained.</param>
    public void Show(bool show, t_consume_item? item, Action<long>? resultAction)
    {
        (_item, _resultAction, _onClickUseCallback) = (item, resultAction, null);
        Owner.SetActive(show);
        // The item may be null only when closing; opening reads its count.
        if (show) Ask(HowMany, item!.count, first: 1);
        else _onCloseCallback?.Invoke();
    }

    /// <summary>Asks how many to use at once.</summary>
    public void ShowUsePopup(bool show, t_consume_item item, Action<eItemUseType, int, int> onClickUseCallback)
    {
        (_item, _resultAction, _onClickUseCallback) = (item, null, onClickUseCallback);
        Owner.SetActive(show);
        // The inner Max keeps the upper bound at 1 or more, since Math.Clamp throws when it lies
        // below the lower one. A box that allows 10 at once with 4 in the stack gives 4.
        var most = Math.Clamp(MostAtOnce(item), 1, Math.Max(1, item.count));
        if (ItemUseFunction.Map_.TryGetValue(item.GetItemUseType(), out var use)) _useButtonText.Text = TextExtension.GetText(use.ButtonText);
        Ask(HowManyToUse, most, first: most);
    }

    public void SetCloseCallback(Action onClose) => _onCloseCallback = onClose;

    /// <summary>The popup stays until the server has answered, and no result is told after it was closed.</summary>
    public async Task SendSellItem()
    {
        // The local copy outlives the wait, during which closing the popup sets the field to null.
        if (_item is not { } item) return;
        // The gain is the gold after the answer less this amount. Closing clears the result
        // callback, so a late answer finds nobody to tell.
        var before = RecordHost.Player.GetCostType(eCostType.Gold);
        // Some may have been drunk since the player was asked.
        if (await ItemMananger.RequestSellConsumableItemAsync(item.item_uid, Math.Min(_counter.count, item.count)))
            _resultAction?.Invoke(RecordHost.Player.GetCostType(eCostType.Gold) - before);
        // A popup that was closed during the wait must not run its close callback twice.
        if (this.Live() is not null && Owner.ActiveSelf) Show(false, null, null);
    }

    protected override void OnCreated()
    {
        _btnClose.OnClick.Set(() => Show(false, null, null));
        _btnSell.OnClick.Set(() => SendSellItem().LeaveRunning());
        _btnUse.OnClick.Set(() => _onClickUseCallback?.Invoke(_item!.GetItemUseType(), _item.item_id, _counter.count));
        _counter.OnChangeCount = ShowPrice;
    }

    /// <summary>
    /// Kinds other than the two boxes, and boxes without a table row, go one at a time.
    /// </summary>
    private static int MostAtOnce(t_consume_item item) => item.GetItemUseType() switch
    {
        eItemUseType.RandomNormalBox => RandomNormalBox.Map_.GetValueOrDefault(item.item_id)?.AdjustMax ?? 1,
        eItemUseType.RandomGuardianBox => RandomGuardianBox.Map_.GetValueOrDefault(item.item_id)?.AdjustMax ?? 1,
        _ => 1,
    };

    private void Ask(int title, int most, int first)
    {
        var isSale = _onClickUseCallback is null;
        _titleText.Text = TextExtension.GetText(title);
        _itemSlot.SetItemSloatData(_item!, false, null);
        _tmpItemName.Text = TextExtension.GetText(_item!.GetName());
        _tmpItemName.Color = Const.ItemGradeColor.GetGraedColor(_item.GetGrade());
        _tmpItemDesc.Text = TextExtension.GetItemDesc(_item.tbl_item);
        (_counter.min, _counter.max, _counter.count) = (1, most, first);
        _counter.Show(_item.GetStack() > 1);
        _btnSell.Show(isSale);
        _btnUse.Show(!isSale);
        _tmpSellPrice.Show(isSale);
        ShowPrice(first);
    }

    /// <summary>
    /// The count is widened before multiplying so that the product is not cut to 32 bits. Without
    /// an item the price is 0.
    /// </summary>
    private void ShowPrice(int count) =>
        _tmpSellPrice.SetText(Price, ((long)count * (_item?.GetSellCostGold() ?? 0)).ToString("N0", CultureInfo.InvariantCulture));
}
