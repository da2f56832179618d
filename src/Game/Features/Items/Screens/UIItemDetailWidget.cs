using System.Numerics;
using DB.game;
using Engine.UI;

namespace Game;

/// <summary>Tells all of an item: at one side alone, at the other beside the worn one.</summary>
public sealed partial class UIItemDetailWidget : UIWidget
{
    [Authored] private ItemDetailPopup leftItemDetailPopup = null!;
    [Authored] private ItemDetailPopup rightItemDetailPopup = null!;

    /// <summary>The worn piece beside the right panel.</summary>
    [Authored] private ItemDetailPopup rightLeftItemDetailPopup = null!;
    [Authored] private UIConsumeItemSellPopup consumeSellPopup = null!;
    [Authored] private UIConsumeItemSellResultPopup consumeSellResultPopup = null!;
    [Authored] private Button closeOutSideClick = null!;
    private ItemDetailPopup.OnCloseDelegate? _leftClosed, _rightClosed, _rightLeftClosed;
    private eWearingEquipmentType _equipItemType;
    private eWearingCostumeType _equipCostumeType;
    private ItemUid _itemUID;

    public enum ItemAnchor
    {
        Left = 0,
        Right = 1,
    }

    public override bool LeavesWorldInUse => !consumeSellPopup.Owner.ActiveSelf && !consumeSellResultPopup.Owner.ActiveSelf;

    /// <param name="equipItemType">A worn piece of the same type as the one at the right is shown beside it.</param>
    /// <param name="showBtn">With what can be done with the item.</param>
    public void OpenDetailInfo(
        t_equip_item item, bool isEquipItem, eWearingEquipmentType equipItemType, bool showBtn,
        ItemDetailPopup.OnCloseDelegate? close, ItemAnchor itemPos, bool showForgeBtn)
    {
        var isBeside = IsShown(itemPos) && itemPos == ItemAnchor.Right && isEquipItem && equipItemType == _equipItemType && item.item_uid != _itemUID;
        _equipCostumeType = eWearingCostumeType.None;
        if (isBeside)
        {
            OpenBeside(close).SetDetailPopup(item, false, showBtn, OnRightLeftClosed, showForgeBtn);
            return;
        }
        var isWorn = isEquipItem && (itemPos == ItemAnchor.Left || IsShown(itemPos));
        (_equipItemType, _itemUID) = (equipItemType, item.item_uid);
        Open(itemPos, close).SetDetailPopup(item, isWorn, showBtn, ClosedAt(itemPos), showForgeBtn);
    }

    /// <inheritdoc cref="OpenDetailInfo(t_equip_item, bool, eWearingEquipmentType, bool, ItemDetailPopup.OnCloseDelegate, ItemAnchor, bool)"/>
    public void OpenDetailInfo(
        t_costume_equip_item item, bool isEquipItem, eWearingCostumeType equipItemType, bool showBtn,
        ItemDetailPopup.OnCloseDelegate? close, ItemAnchor itemPos)
    {
        var isBeside = IsShown(itemPos) && itemPos == ItemAnchor.Right && isEquipItem && equipItemType == _equipCostumeType && item.item_uid != _itemUID;
        _equipItemType = eWearingEquipmentType.None;
        if (isBeside)
        {
            OpenBeside(close).SetDetailPopup(item, true, showBtn, OnRightLeftClosed);
            return;
        }
        (_equipCostumeType, _itemUID) = (equipItemType, item.item_uid);
        Open(itemPos, close).SetDetailPopup(item, isEquipItem, showBtn, ClosedAt(itemPos));
    }

    /// <returns>The left panel, whichever shows the item.</returns>
    public ItemDetailPopup? OpenDetailInfo(
        t_consume_item item, bool showBtn, ItemDetailPopup.OnCloseDelegate? close, UIWidget? castingUI, ItemAnchor itemPos)
    {
        _itemUID = item.item_uid;
        Open(itemPos, close).SetDetailPopup(item, showBtn, ClosedAt(itemPos));
        return leftItemDetailPopup;
    }

    /// <summary>An item that nobody has.</summary>
    /// <returns>The left panel, whichever shows the item.</returns>
    public ItemDetailPopup? OpenDetailInfo(
        int itemId, bool showBtn, ItemDetailPopup.OnCloseDelegate? close, UIWidget? castingUI, ItemAnchor itemPos)
    {
        if (!IsShown(itemPos)) _equipItemType = eWearingEquipmentType.None;
        _itemUID = 0;
        Open(itemPos, null).SetDetailPopup(itemId, 0, ClosedAt(itemPos));
        return leftItemDetailPopup;
    }

    /// <summary>Counts the sets of this character, not the player's own.</summary>
    public void SetPCTables(PCTables pctable)
    {
        leftItemDetailPopup.characterPcTables = pctable;
        rightItemDetailPopup.characterPcTables = pctable;
        rightLeftItemDetailPopup.characterPcTables = pctable;
    }

    /// <summary>A press beside it closes it.</summary>
    public void SetCloseOutSideClick(bool bEnable)
    {
        closeOutSideClick.OnClick.Set(CloseItemDetailPopup);
        closeOutSideClick.Show(bEnable);
    }

    /// <summary>Does what the main button at a side would do, if there is one.</summary>
    public void DoMainDeed(ItemAnchor side) => PanelAt(side).DoMainDeed();

    public void CloseItemDetailPopup() => Global.UIManager.CloseUI(this, false);

    /// <summary>Asks how many of a stack to sell.</summary>
    public void OpenSellConsumeItem(t_consume_item item) => consumeSellPopup.Show(true, item, OnSellItemResult);

    public void OnSellItemResult(long gainGold)
    {
        consumeSellResultPopup.Show(true, gainGold);
        consumeSellPopup.Show(false, null, null);
        (Global.UIManager.GetUI(nameof(UIInventoryEquipPage)) as UIInventoryEquipPage)?.RefreshInventory(false);
    }

    /// <summary>Asks how many of a stack to use.</summary>
    public void OpenUseConsumeItem(t_consume_item item, Action<eItemUseType, int, int> onClickUseCallback_) =>
        consumeSellPopup.ShowUsePopup(true, item, onClickUseCallback_);

    public void CloseUseConsumePopup() => consumeSellPopup.Show(false, null, null);

    /// <summary>Puts the left panel at the side of the screen on which the player has not pressed.</summary>
    /// <param name="position">Of what was pressed, in the interface's world.</param>
    /// <param name="margin">What stays free at the edge.</param>
    public void SetTooltipPosition(Vector3 position, float margin)
    {
        var panel = leftItemDetailPopup.Rect;
        panel.Pivot = new Vector2(0.5f);
        var camera = Global.UIManager.uiCamera;
        if (!Rect.TryToLocal(Rect.ToScreen(position, camera), camera, out var pressed))
        {
            panel.AnchoredPosition = Vector2.Zero;
            return;
        }
        var x = (Rect.Size.X - panel.Size.X) / 2 - margin;
        panel.Position = Rect.ToWorld(new Vector3(pressed.X > 0 ? -x : x, 0, 0));
    }

    public void OnEventBackButton()
    {
        if (IsShown(ItemAnchor.Left)) leftItemDetailPopup.OnClose();
        else if (IsShown(ItemAnchor.Right)) rightItemDetailPopup.OnClose();
        else if (consumeSellPopup.Owner.ActiveSelf) consumeSellPopup.Show(false, null, null);
        else if (consumeSellResultPopup.Owner.ActiveSelf) consumeSellResultPopup.Show(false, 0);
        else if (rightLeftItemDetailPopup.Owner.ActiveSelf) rightLeftItemDetailPopup.OnClose();
    }

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        closeOutSideClick.Show(false);
        consumeSellPopup.SetCloseCallback(CloseIfEmpty);
        consumeSellResultPopup.SetCloseCallback(CloseIfEmpty);
    }

    private bool IsShown(ItemAnchor side) => PanelAt(side).Owner.ActiveSelf;

    private ItemDetailPopup PanelAt(ItemAnchor side) => side == ItemAnchor.Right ? rightItemDetailPopup : leftItemDetailPopup;

    private ItemDetailPopup.OnCloseDelegate ClosedAt(ItemAnchor side) => side == ItemAnchor.Right ? OnRightClosed : OnLeftClosed;

    /// <summary>Shows the panel of a side and closes the others; who opened the one for comparison is not told.</summary>
    private ItemDetailPopup Open(ItemAnchor side, ItemDetailPopup.OnCloseDelegate? close)
    {
        var (panel, other) = (PanelAt(side), PanelAt(side == ItemAnchor.Right ? ItemAnchor.Left : ItemAnchor.Right));
        panel.Show(true);
        if (side == ItemAnchor.Right) _rightClosed = close;
        else _leftClosed = close;
        _rightLeftClosed = null;
        if (rightLeftItemDetailPopup.Owner.ActiveSelf) rightLeftItemDetailPopup.OnClose();
        if (other.Owner.ActiveSelf) other.OnClose();
        Transform.SetAsLastSibling();
        return panel;
    }

    private ItemDetailPopup OpenBeside(ItemDetailPopup.OnCloseDelegate? close)
    {
        _rightLeftClosed = close;
        rightLeftItemDetailPopup.Show(true);
        Transform.SetAsLastSibling();
        return rightLeftItemDetailPopup;
    }

    private void OnLeftClosed() => OnPanelClosed(_leftClosed);

    /// <summary>Without the piece at the right there is nothing to compare with.</summary>
    private void OnRightClosed()
    {
        if (rightLeftItemDetailPopup.Owner.ActiveSelf) rightLeftItemDetailPopup.OnClose();
        OnPanelClosed(_rightClosed);
    }

    private void OnRightLeftClosed() => OnPanelClosed(_rightLeftClosed);

    private void OnPanelClosed(ItemDetailPopup.OnCloseDelegate? caller)
    {
        caller?.Invoke();
        CloseIfEmpty();
    }

    private void CloseIfEmpty()
    {
        UIComponent[] parts = [leftItemDetailPopup, rightItemDetailPopup, rightLeftItemDetailPopup, consumeSellPopup, consumeSellResultPopup];
        if (!Array.Exists(parts, part => part.Owner.ActiveSelf)) CloseItemDetailPopup();
    }
}
