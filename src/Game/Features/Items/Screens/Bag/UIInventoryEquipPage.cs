using DB;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>What the character carries, at the right edge; one plays on beside it.</summary>
public sealed partial class UIInventoryEquipPage : UIWidget
{
    private const int NothingHere = 170040, PiecesAFrame = 250;

    [Authored] private UIPInvenItemSlot invenItemSlot = null!;

    /// <summary>The template of the grid's rows, which says how many cells they have.</summary>
    [Authored] private ItemSlotListItem itemSlotSmallList = null!;
    [Authored] private SceneObject objEmptyListReason = null!;
    [Authored] private TextGraphic txtEmptyListReasonDesc = null!;
    [Authored] private TextGraphic currentSlotCount = null!;
    [Authored] private TextGraphic maxSlotCount = null!;
    [Authored] private SceneObject addSlotImage = null!;
    [Authored] private Button slotSizeButton = null!;
    [Authored] private Button detailInfoButton = null!;
    [Authored] private SceneObject objShowBasicItemInfo = null!;
    [Authored] private SceneObject objShowDetailItemInfo = null!;
    [Authored] private UIGoods goldGoods = null!;
    [Authored] private UIGoods gemGoods = null!;
    private Action? _onCloseCallback;

    /// <summary>What is carried has changed since it was shown.</summary>
    private bool _isStale;

    private int _weighed;

    /// <summary>Whether better equipment is carried takes a moment to find out.</summary>
    private bool _isDotStale;

    /// <summary>The tab in front, as the dots know it.</summary>
    public GameNotificationManager.GameNotificationInvenTabType GetOpenTabType() => DotOf(MainTabType);

    /// <summary>Shows what has changed against the earlier values of the worn items.</summary>
    public void ChangeStat(float[] preEquipItemOptValue)
    {
        RefreshInventory(true);
        if (Global.UIManager.GetUI(nameof(UIInventoryCharPage)) == null) OnItemDetailPopupClose();
    }

    /// <param name="closeCallback">Runs instead of closing when the player leaves the page.</param>
    public void SetCloseCallback(Action? closeCallback, bool closeBtnHide)
    {
        _onCloseCallback = closeCallback;
        if (closeBtnHide) closeButton.Show(false);
    }

    /// <summary>The player leaves what lies in front: the orders, or the page.</summary>
    public void OnTapClose()
    {
        if (inventorySortingPopup.IsOpen) inventorySortingPopup.Close();
        else if (_onCloseCallback is { } instead) instead();
        else Global.UIManager.CloseUI(this, false);
    }

    public override void OnClose(bool RightNow)
    {
        base.OnClose(RightNow);
        Global.UIManager.CloseUI<UIItemDetailWidget>(false);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        goldGoods.Init(eCostType.Gold);
        gemGoods.Init(eCostType.Cash);
        txtEmptyListReasonDesc.SetText(NothingHere);
        _sorts.Load();
        BindTabs();
        BindDeeds();
        detailInfoButton.OnClick.Set(OnClick_ToggleDetailInfo);
        ShowDetailInfo(false);
        invenItemSlot.SetSlotDataCallback = OnEvent_SetSlotData;
        invenItemSlot.Init(itemSlotSmallList.SlotCount, [], [], OnClick_ItemSlot, true, true, true);
        OnChangeInvenType(eInvenTabType.EquipAll, false);
        // The list comes with the next frame: the page alone is enough for one.
        _isStale = true;
        Transform.SetAsFirstSibling();
        Listen(true);
    }

    protected override void OnCloseComplete()
    {
        Listen(false);
        GameNotificationManager.RemoveInventoryInfo(GetOpenTabType());
        base.OnCloseComplete();
        var ui = Global.UIManager;
        ui.CloseUI<UIItemSellWidget>(false);
        ui.CloseUI(ui.GetUI("UIGuildShopWidget"), false);
    }

    protected override void OnDisabled() => _sorts.Save();

    protected override void OnFrame()
    {
        if (_isStale && Weigh()) RefreshInventory(false);
        else if (_isDotStale) _SetAutoEquipNotiObj();
        FollowPointer();
    }

    private void Listen(bool on)
    {
        var events = Global.EventTriggerManager;
        events.Hear(on, QXEventTriggerType.InventoryNotificationUpdate, _SetMainTabNotiObj);
        events.Hear(on, QXEventTriggerType.AutoEquipInfoUpdate, _SetAutoEquipNotiObj);
        events.Hear(on, QXEventTriggerType.UpdateInventory, OnInventoryChanged);
        events.Hear(on, QXEventTriggerType.PlayerLevelup, OnInventoryChanged);
        if (on) QuickBuffPotionManager.OnRefreshBuffItem += RefreshComsumeInven;
        else QuickBuffPotionManager.OnRefreshBuffItem -= RefreshComsumeInven;
        if (on) _SetMainTabNotiObj();
    }

    /// <summary>Works out what the pieces are worth before they are sorted by it; hundreds at once would hold up a frame.</summary>
    private bool Weigh()
    {
        var pieces = RecordHost.Player.inventory;
        for (var end = Math.Min(_weighed + PiecesAFrame, pieces.Count); _weighed < end; _weighed++) _ = pieces[_weighed].itemStatus;
        return _weighed >= pieces.Count;
    }

    private void OnInventoryChanged(params object[] args) => _isStale = true;

    private void RefreshComsumeInven()
    {
        if (MainTabType != eInvenTabType.ConsumeAll) return;
        RefreshInventory(false);
        OnItemDetailPopupClose();
    }

    private void OnClick_ToggleDetailInfo() => ShowDetailInfo(!invenItemSlot.ShowsLevels);

    private void ShowDetailInfo(bool isShown)
    {
        invenItemSlot.ShowsLevels = isShown;
        objShowDetailItemInfo.Show(!isShown);
        objShowBasicItemInfo.Show(isShown);
    }

    /// <summary>Costumes take no room in the bag.</summary>
    private void ShowRoom()
    {
        var player = RecordHost.Player;
        var isLimited = MainTabType != eInvenTabType.CostumeAll;
        currentSlotCount.Text = (isLimited ? player.GetInventoryItemCount() : player.costume_inventory.Count).ToString();
        maxSlotCount.Text = isLimited ? player.character.MaxInventoryCount.ToString() : "∞";
        slotSizeButton.Interactable = isLimited;
        addSlotImage.Show(isLimited);
    }
}
