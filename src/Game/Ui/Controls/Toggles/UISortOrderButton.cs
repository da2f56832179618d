using Engine.UI;

namespace Game;

/// <summary>Shows which way a list is sorted by one key.</summary>
public sealed partial class UISortOrderButton : UIComponent
{
    public Image? imgAscendingIcon;
    public Image? imgDescendingIcon;
    public SortOrderType orderType;
    public bool ascendingOrder;

    public void SetSortOrder(bool ascending)
    {
        ascendingOrder = ascending;
        imgAscendingIcon.SetSafeActive(ascending);
        imgDescendingIcon.SetSafeActive(!ascending);
    }

    /// <summary>The list is sorted by another key.</summary>
    public void HideOrderIcon()
    {
        imgAscendingIcon.SetSafeActive(false);
        imgDescendingIcon.SetSafeActive(false);
    }
}
