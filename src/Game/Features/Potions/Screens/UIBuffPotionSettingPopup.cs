using Engine.UI;

namespace Game;

/// <summary>
/// Lists the buff potions that the character carries. The player chooses one and a quick place, in either order; the row of places stays
/// in use beside the list.
/// </summary>
public sealed partial class UIBuffPotionSettingPopup : UIPopup
{
    [Authored] private Transform transformBuffPotionSlotParent = null!;
    [Authored] private UIBuffPotionSlot resBuffPotionSlot = null!;
    [Authored] private SceneObject objScrollView = null!;
    [Authored] private SceneObject objEmpty = null!;
    [Authored] private RectOutsideTouchDownEvent _outside = null!;

    /// <summary>Touches there do not close the window.</summary>
    public void SetRectBound(Rect rect) => _outside.AddBound(rect);

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        _outside.onFinished.Set(() => OnClose(true));
        QuickBuffPotionManager.OnRefreshBuffItem += ShowPotions;
        QuickBuffPotionManager.OnQuickUseBuffItemInventory += ShowPotions;
        QuickBuffPotionManager.SetEditMode(true);
    }

    /// <summary>As a touch beside it, a key that opens something in its place ends the choice.</summary>
    public override void OnUpdate(float deltaTime)
    {
        if (Global.UIManager.IsCoveredAtLeft(this)) OnClose(true);
    }

    /// <summary>At once: in the same frame a place may be pressed, which opens the window anew.</summary>
    protected override void OnCloseComplete()
    {
        QuickBuffPotionManager.OnRefreshBuffItem -= ShowPotions;
        QuickBuffPotionManager.OnQuickUseBuffItemInventory -= ShowPotions;
        QuickBuffPotionManager.SetEditMode(false);
        base.OnCloseComplete();
    }

    /// <summary>Those that have a place come first, in the order of the places.</summary>
    private void ShowPotions()
    {
        var places = QuickBuffPotionManager.UseBuffItemDataArray.Select(static place => place?.BuffItem).ToList();
        var potions = QuickBuffPotionManager.BuffItemDataList.OrderBy(kind => places.IndexOf(kind) is >= 0 and var place ? place : places.Count).ToList();
        objScrollView.SetActive(potions.Count > 0);
        objEmpty.SetActive(potions.Count == 0);
        using var rows = new PooledRows<UIBuffPotionSlot>(transformBuffPotionSlotParent, resBuffPotionSlot);
        foreach (var kind in potions) rows.Next().Set(kind, places.IndexOf(kind), kind.itemData.ID == QuickBuffPotionManager.ChosenItem, OnPotion);
    }

    private void OnPotion(int itemId)
    {
        QuickBuffPotionManager.SelectBuffItemId(itemId, itemId != QuickBuffPotionManager.ChosenItem);
        ShowPotions();
    }
}
