/*
 * Sells a piece its used tries back. OnOpenPopup sets the piece and draws it with its price; the
 * price button asks for confirmation and then sends the request. SetCostInfo draws the price again
 * when the discount changes. After a success the enchant scene gets the piece anew and the window
 * closes; after an error it stays open.
 */
using DB;
using DB.game;
using Engine.UI;
using UIExtension;
using ZozivuVIR;

namespace Game;

/// <summary>Gives a piece its used attempts back, for pearls.</summary>
public sealed partial class UIEnchantReducePopup : UIComponent
{
    private const int LevelText = 150031, AttemptsText = 150032, Question = 7101000;

    [Authored] private Button closeBtn = null!;
    [Authored] private ItemSlot itemSlot = null!;
    [Authored] private TextGraphic enchantCount = null!;
    [Authored] private TextGraphic remainCount = null!;
    [Authored] private UICostButton _price = null!;
    [Authored] private UICostDiscountEvent costDiscountEvent = null!;

    private t_equip_item? _item;

    /// <summary>
    /// The discounted price counts once for each try used, and at least once: at 20 pearls, 3 tries
    /// cost 60 and 0 tries cost 20. Without a piece or its group the cost is 0.
    /// </summary>
    private int Cost => _item?.tblItemEnchantGroup is { } group ? costDiscountEvent.GetDiscountCost(group.RequireCountDownBonusCash) * Math.Max((short)1, _item.enchant_count) : 0;

    public void OnOpenPopup(t_equip_item item)
    {
        this.Show(true);
        if (item.tblItemEnchantGroup is not { } group) return;
        _item = item.CopyTable();
        itemSlot.SetItemSloatData(item, false, null);
        enchantCount.SetText(LevelText, item.enchant_level, group.MaxEnchantLevel);
        remainCount.SetText(AttemptsText, group.MaxEnchantTryCount - item.enchant_count, group.MaxEnchantTryCount);
        SetCostInfo();
    }

    public void SetCostInfo()
    {
        // The discount can report a change before a piece has been set.
        if (_item is not null) _price.ShowPrice(eCostType.BonusCash, Cost);
    }

    protected override void OnCreated()
    {
        closeBtn.OnClick.Set(() => this.Show(false));
        _price.onClickCallBack = _ => OnReduceBtn();
        costDiscountEvent.Init(eCostValueDiscountContentsType.ItemEnchantCountResetCost, SetCostInfo);
    }

    private void OnReduceBtn()
    {
        // Kept for the question below, since Cost is worked out anew at each reading.
        var cost = Cost;
        if (_item is not { } item || !ShopUtility.CanPay(eCostType.BonusCash, cost)) return;
        Global.UIManager.OpenMsgPopup(Question, null, () =>
        {
            // A discount that has ended meanwhile shows on the button: nobody pays more than he has read.
            if (Cost <= cost) OnRequestEnchatCountReset(item.item_uid, item.enchant_count).LeaveRunning();
        });
    }

    private async Task OnRequestEnchatCountReset(ItemUid uid, short count)
    {
        var code = await ItemMananger.RequestEnchatCountReset(uid, count);
        if (NetworkException.PacketErrCheck(code)) return;
        // Done before the test for this window, because the list needs the new state even if the
        // window is gone.
        UIForgePage.GetUI<UIItemEnchantScene>()?.OnRefreshList(RecordHost.Player.FindEquipItem(uid));
        if (this) this.Show(false);
    }
}
