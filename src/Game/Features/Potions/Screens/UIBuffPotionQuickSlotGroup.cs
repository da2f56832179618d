using Engine.UI;

namespace Game;

/// <summary>The row of quick places for buff potions, and the way to choose what stands in them.</summary>
public sealed partial class UIBuffPotionQuickSlotGroup : UIComponent
{
    [Authored] private UIBuffPotionQuickSlot[] quickSlots = [];
    [Authored] private Button buttonBuffPotionPopup = null!;

    public bool IsOpen => Owner.ActiveSelf;

    public void Show(bool isOpen)
    {
        if (!isOpen) Global.UIManager.GetUI<UIBuffPotionSettingPopup>()?.OnClose(true);
        Owner.SetActive(isOpen);
    }

    /// <summary>Drinks what stands in a place; an empty one asks what it should hold. One whose potion still works, or rests, stays as it is.</summary>
    public void Drink(int place)
    {
        if (IsCooling(place)) return;
        if (QuickBuffPotionManager.UseBuffItemDataArray[place] is { } held) QuickBuffPotionManager.UseBuffPotion(held.BuffItem.itemData.ID, place);
        else
        {
            OpenBuffPotionPopup();
            QuickBuffPotionManager.SelectQuickIndex(place, true);
        }
        RefreshQuickSlots();
    }

    protected override void OnCreated()
    {
        buttonBuffPotionPopup.OnClick.Set(OnClickBuffPotionPopup);
        for (var i = 0; i < quickSlots.Length; i++) quickSlots[i].Init(i, Press);
    }

    /// <summary>While the player chooses what stands where, a touch belongs to that.</summary>
    private void Press(int place)
    {
        if (!QuickBuffPotionManager.IsEditMode) Drink(place);
        else if (!IsCooling(place))
        {
            QuickBuffPotionManager.SelectQuickIndex(place, place != QuickBuffPotionManager.ChosenPlace);
            RefreshQuickSlots();
        }
    }

    private static bool IsCooling(int place) => QuickBuffPotionManager.CoolTimeBuffItemList.Any(record => record.coolSlotIndex == place);

    protected override void OnEnabled()
    {
        Listen(true);
        RefreshQuickSlots();
    }

    protected override void OnDisabled() => Listen(false);

    private void Listen(bool on)
    {
        QuickBuffPotionManager.OnRefreshBuffItem -= RefreshQuickSlots;
        QuickBuffPotionManager.OnQuickSlotsIndicate -= SetQuickSlotsIndicate;
        Global.EventTriggerManager?.Hear(on, QXEventTriggerType.UpdateInventory, OnUpdateInventory);
        if (!on) return;
        QuickBuffPotionManager.OnRefreshBuffItem += RefreshQuickSlots;
        QuickBuffPotionManager.OnQuickSlotsIndicate += SetQuickSlotsIndicate;
    }

    /// <summary>The player may just be choosing what stands where.</summary>
    private void OnUpdateInventory(object[] args)
    {
        foreach (var slot in quickSlots) slot.ShowCount();
    }

    private void RefreshQuickSlots()
    {
        foreach (var slot in quickSlots) slot.Refresh();
    }

    /// <summary>Shows where a chosen potion can go: if its kind has a place already, only there.</summary>
    private void SetQuickSlotsIndicate(bool isIndicate, int itemId, int itemBuffGroupId)
    {
        RefreshQuickSlots();
        if (!isIndicate) return;
        var hasPlace = QuickBuffPotionManager.CheckItemBuffGroup(itemBuffGroupId);
        foreach (var slot in quickSlots) slot.Indicate(!hasPlace || slot.Held is { } held && held.itemData.ID != itemId && held.buffData.ItemBuffGroup == itemBuffGroupId);
    }

    private void OnClickBuffPotionPopup()
    {
        if (Global.UIManager.GetUI<UIBuffPotionSettingPopup>() is { } popup) popup.OnClose(true);
        else OpenBuffPotionPopup();
    }

    /// <summary>A touch on the row leaves the editor open.</summary>
    private void OpenBuffPotionPopup()
    {
        if (Global.UIManager.GetUI<UIBuffPotionSettingPopup>() is null) Global.UIManager.OpenUI<UIBuffPotionSettingPopup>(false)?.SetRectBound(Rect);
    }
}
