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
        imgAscendingIcon.Show(ascending);
        imgDescendingIcon.Show(!ascending);
    }

    /// <summary>The list is sorted by another key.</summary>
    public void HideOrderIcon()
    {
        imgAscendingIcon.Show(false);
        imgDescendingIcon.Show(false);
    }
}
