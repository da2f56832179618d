/*
 * Fills a fixed row of buttons with the sort orders of the bag's current tab and hands each press
 * back to the page. Opening rebuilds the row only if the tab differs from the one offered last. A
 * button's index is also the sort key given to the page.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>The orders that the bag offers for the tab in front. It drops down over the list and leaves the sorting to the bag.</summary>
public sealed partial class UIInventorySortingPopup : UIComponent
{
    [Authored] private UIInventorySortOrderButton[] sortOrderButtonList = [];
    private eInvenTabType _curMainTabType;

    public bool IsOpen => Owner.ActiveSelf;

    public void Open(UIInventoryEquipPage page)
    {
        if (_curMainTabType != page.MainTabType) Offer(page);
        _curMainTabType = page.MainTabType;
        Owner.SetActive(true);
    }

    public void Close() => Owner.SetActive(false);

    /// <summary>The next opening offers the orders anew.</summary>
    public void Clear() => _curMainTabType = eInvenTabType.None;

    private void Offer(UIInventoryEquipPage page)
    {
        // Init shows a button again, so those without a text stay hidden.
        foreach (var button in sortOrderButtonList) button.Owner.SetActive(false);
        var (chosen, isDescending) = page.SortOfTab;
        var texts = page.SortTexts;
        for (var key = 0; key < texts.Length; key++) Offer(page, key, texts[key]);
        // Key 0 works one way and has no arrow to restore.
        if (chosen > 0) sortOrderButtonList[chosen].CurSortingOrder = isDescending ? SortingOrder._DESCENDING : SortingOrder._ASCENDING;
    }

    private void Offer(UIInventoryEquipPage page, int key, int text)
    {
        sortOrderButtonList[key].Init(TextExtension.GetText(text), () => Sort(false), key == 0 ? null : () => Sort(true));

        void Sort(bool isDescending)
        {
            page.SortTab(key, isDescending);
            // Pressing key 2 clears the arrows of the others, so one order at most is marked.
            for (var other = 0; other < sortOrderButtonList.Length; other++)
                if (other != key) sortOrderButtonList[other].CurSortingOrder = SortingOrder._NONE;
        }
    }
}
