using Engine.UI;

namespace Game;

/// <summary>Chooses what the guardians are sorted by.</summary>
public partial class UIGuardianSortingPopup : UIComponent
{
    /// <summary>Told the key, and true for ascending.</summary>
    public Action<SortOrderType, bool>? OnSorting { get; set; }

    public void ShowSortingPopup(SortOrderType orderType, bool ascendingOrder) => Unbuilt.Tell();
}
