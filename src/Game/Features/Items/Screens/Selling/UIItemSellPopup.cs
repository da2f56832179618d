/*
 * Takes a list of things and the gold they bring, and sells them once the player agrees. Ask opens
 * the popup and closes it again if SetData refuses the list. Otherwise SetData keeps the ids and
 * counts in _sold, which Sell later sends as one request for equipment, or stack by stack for
 * consumables. Only when that went through does SellComplete bring the bag and the tray up to date
 * and show the result.
 */
using System.Globalization;
using DB;
using DB.game;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Asks before things are sold, and warns of those that the player may regret.</summary>
public sealed partial class UIItemSellPopup : UIPopup
{
    private const int Locked = 7002000, HoldsGem = 20070930, WholeStacks = 20070900, HighGrade = 20070051, Common = 2;

    [Authored] private Button _closeBtn = null!;
    [Authored] private Button _sellBtn = null!;
    [Authored] private TextGraphic _returnGoldText = null!;
    [Authored] private TextGraphic _sellWarnningText1 = null!;
    [Authored] private TextGraphic _sellWarnningText2 = null!;
    private readonly List<(ItemUid Uid, int Count)> _sold = [];
    private bool _isEquipItem;

    /// <summary>Asks whether to sell, unless something of it is locked.</summary>
    public static void Ask(List<t_item> itemList, long returnGold)
    {
        if (Global.UIManager.OpenUI<UIItemSellPopup>(false) is { } popup && !popup.SetData(itemList, returnGold)) Global.UIManager.CloseUI(popup, true);
    }

    /// <summary>False when something of it is locked; then the popup is of no use.</summary>
    public bool SetData(List<t_item> itemList, long returnGold)
    {
        _sold.Clear();
        // The first item decides for the whole list, so a list has to hold either equipment or
        // consumables, not both. An empty list counts as consumables.
        _isEquipItem = itemList is [t_equip_item, ..];
        if (itemList.Exists(item => item is t_equip_item { is_lock: true }))
        {
            Global.UIManager.OpenMsgPopup(Locked);
            return false;
        }
        foreach (var item in itemList) _sold.Add((item.item_uid, item is t_consume_item stack ? stack.count : 1));
        _returnGoldText.Text = returnGold.ToString("n0", CultureInfo.InvariantCulture);
        // One line serves both warnings, and stacks of more than one come before gems. 0 stands
        // for no warning and hides the line.
        Warn(_sellWarnningText1, itemList.Exists(item => item is t_consume_item { count: > 1 }) ? WholeStacks
            : itemList.Exists(item => item is t_equip_item piece && piece.GetEquipedGemCount() > 0) ? HoldsGem : 0);
        Warn(_sellWarnningText2, itemList.Exists(item => item is t_equip_item && item.GetGrade() > Common) ? HighGrade : 0);
        return true;
    }

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        _closeBtn.OnClick.Set(() => OnClose(false));
        _sellBtn.OnClick.Set(() => Sell().LeaveRunning());
    }

    private static void Warn(TextGraphic line, int message)
    {
        line.Show(message > 0);
        if (message > 0) line.Text = TextExtension.GetMessageText(message);
    }

    /// <summary>Stays open when something could not be sold.</summary>
    private async Task Sell()
    {
        // Has to be read before the request, since the gain is told as a difference: 1,000 before
        // and 1,250 after shows 250.
        var before = RecordHost.Player.GetCostType(eCostType.Gold);
        if (!await (_isEquipItem ? SellEquipment() : SellStacks())) return;
        SellComplete(before);
        Global.UIManager.CloseUI(this, false);
    }

    private Task<bool> SellEquipment() => ItemMananger.RequestSellEquipmentitemAsync(_sold.ConvertAll(static item => item.Uid));

    /// <summary>
    /// Sells what is left, but at most what was agreed: of 10 agreed with 7 left, 7 go, and a stack
    /// that is gone is skipped. The first refusal ends the loop, though the stacks before it are
    /// already sold.
    /// </summary>
    private async Task<bool> SellStacks()
    {
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        // Some may have been drunk since the question opened. What was found since is not for sale.
        foreach (var (uid, count) in _sold)
            if (RecordHost.Player.consume_inventory.Find(stack => stack.item_uid == uid) is { count: > 0 and var left } && !await ItemMananger.RequestSellConsumableItemAsync(uid, Math.Min(count, left))) return false;
        return true;
    }

    private static void SellComplete(long prevGold)
    {
        var ui = Global.UIManager;
        ui.CloseUI<UIItemDetailWidget>(false);
        ui.GetUI<UIInventoryEquipPage>().Live()?.RefreshInventory(false);
        ui.GetUI<UIItemSellWidget>().Live()?.OnClearList();
        ui.OpenUI<UIItemSellResultPopup>(false).Live()?.SetData(true, RecordHost.Player.GetCostType(eCostType.Gold) - prevGold, 0);
    }
}
