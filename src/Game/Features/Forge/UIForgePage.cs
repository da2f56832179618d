using DB;
using DB.game;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Where equipment is made and improved: one workshop at a time, beside the things that all of them work on.</summary>
public sealed partial class UIForgePage : UIScene
{
    private const int Room = 912000102, StillWorking = 9000041, NotFromHere = 9000090;

    /// <summary>Shown beside the workshops that ask for the player's things.</summary>
    [Authored] private SceneObject _objCommonUI = null!;
    [Authored] private UIPInvenItemSlot invenItemSlot = null!;
    [Authored] private Toggle _toggleItemInfoMode = null!;
    [Authored] private SceneObject _infoMode = null!;
    [Authored] private TextGraphic _txtInventoryItemCount = null!;
    [Authored] private SceneObject _objEmptyItemListReason = null!;
    [Authored] private TextGraphic _txtEmptyReasonDesc = null!;
    [Authored] private ItemDetailPopup _itemDetailPopup = null!;
    [Authored] private UIForgeQuickMoveToolTip _quickMoveTooltip = null!;
    [Authored] private CanvasGroup canvasGroupHeader = null!;
    [Authored] private CanvasGroup canvasGroupTabWindow = null!;

    /// <summary>Opens the forge at a workshop; none when the page cannot be opened, or is open already.</summary>
    public static T? OpenContent<T>() where T : ForgeContentWidget
    {
        if (Global.UIManager.HasUISceneHistory<UIForgePage>() || Global.UIManager.OpenUIScene<UIForgePage>() is not { } page) return null;
        var tab = Array.FindIndex(page._contentPrefabList, static template => template is T);
        if (tab >= 0) page.SetTab(tab);
        return page._content as T;
    }

    /// <summary>The workshop that is open, if it is this one.</summary>
    public static T? GetUI<T>() where T : ForgeContentWidget => (Global.UIManager.GetCurScene() as UIForgePage)?._content.Live() as T;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        Header?.SetSceneBackEvent(OnEvent_BackButton);
        _itemDetailPopup.Show(false);
        _quickMoveTooltip.Show(false);
        _quickMoveTooltip.checkQuickMovePossible = CheckQuickMove;
        _objEmptyItemListReason.Show(false);
        _toggleItemInfoMode.OnValueChanged.Set(isOn =>
        {
            if (_content.Live() is { } content) content.isItemInfoMode = isOn;
            if (!isOn) _itemDetailPopup.Show(false);
        });
        UIEquipmentItemList.ForgetCategory();
        PrepareTabs();
    }

    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        _content.Live()?.OnReturn();
    }

    /// <summary>Back out of what is open on the page, then out of the page; while something is under way, nowhere.</summary>
    public void OnEvent_BackButton()
    {
        if (_itemDetailPopup.Owner.ActiveSelf) _itemDetailPopup.Show(false);
        else if (_quickMoveTooltip.Owner.ActiveSelf) _quickMoveTooltip.Close();
        else if (_content.Live() is not { } content || content.ProcessBackButton() && !content.isForgeLocked) Global.UIManager.CloseScene(false, true);
    }

    public void SetForgeLocked(bool forgeLocked)
    {
        canvasGroupHeader.Interactable = canvasGroupTabWindow.Interactable = !forgeLocked;
        if (forgeLocked) _itemDetailPopup.Show(false);
    }

    public void SetVisibleEmptyListReason(bool visible, int textId)
    {
        _objEmptyItemListReason.Show(visible);
        if (visible) _txtEmptyReasonDesc.Text = TextExtension.GetMessageText(textId);
    }

    public void ShowItemDetailPopup(t_equip_item equipItem)
    {
        _itemDetailPopup.Show(true);
        _itemDetailPopup.SetDetailPopup(equipItem, false, false, null, false);
    }

    public void ShowConsumeItemDetailPopup(ulong consumeItemUid)
    {
        if (RecordHost.Player.consume_inventory.Find(item => item.item_uid == consumeItemUid) is not { } item) return;
        _itemDetailPopup.Show(true);
        _itemDetailPopup.SetDetailPopup(item, false, null);
    }

    /// <summary>Tells what a material is and where it is found.</summary>
    public void ShowSources(ItemSlot material) => _quickMoveTooltip.SetQuickMoveToolTip(material);

    public void UpdateInventoryItemCount() =>
        _txtInventoryItemCount.SetText(Room, RecordHost.Player.GetInventoryItemCount(), RecordHost.Player.character.MaxInventoryCount);

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Global.AnalyticsManager.SmithStart();
        Listen(true);
        Global.UIManager.FindChildHUD<UIShortcutWidget>(eHUDName.Shortcut)?.CheckIndicate();
        UpdateInventoryItemCount();
        StartRoutine(OpenFirstTab());
    }

    protected override void OnCloseComplete()
    {
        Global.AnalyticsManager.SmithEnd();
        Listen(false);
        base.OnCloseComplete();
    }

    /// <summary>A change of the world takes the page away without closing it.</summary>
    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (Global.EventTriggerManager is not null) Listen(false);
    }

    private void Listen(bool on)
    {
        var events = Global.EventTriggerManager;
        events.Hear(on, QXEventTriggerType.UpdateGoods, OnUpdateGoods);
        events.Hear(on, QXEventTriggerType.UpdateCosts, OnUpdateCosts);
        events.Hear(on, QXEventTriggerType.VIPLevelChanged, _RefreshVipEffectInfo);
    }

    /// <summary>Nobody walks away from work, and one can only walk where there are ways.</summary>
    private bool CheckQuickMove()
    {
        var obstacle = _content.Live() is { isForgeLocked: true } ? StillWorking : Global.GameManager.IngameSetting.World.IsZone ? 0 : NotFromHere;
        if (obstacle != 0) Global.UIManager.OpenMsgPopup(obstacle);
        return obstacle == 0;
    }

    private void OnUpdateGoods(object[] args) => UpdateInventoryItemCount();

    private void OnUpdateCosts(object[] args) => _content.Live()?.OnUpdateCosts();

    /// <summary>Patrons pay less.</summary>
    private void _RefreshVipEffectInfo(object[] args)
    {
        switch (_content.Live())
        {
            case UIItemMakingScene making: making.UpdateMakeCost(); break;
            case UIItemEnchantScene enchant: enchant.RefreshVipEffectInfo(); break;
            case UIItemGemEquipment gems: gems.UpdateGemEquipmentCost(); break;
        }
    }
}
