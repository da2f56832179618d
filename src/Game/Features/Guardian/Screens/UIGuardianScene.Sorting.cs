/*
 * Orders the shared guardian list by level or quality. SetSorting and SetAwakeSorting differ only
 * in the pair of comparers they give to Sort, which sets the direction, hands the comparer to the
 * list and marks it dirty. The list's comparer is also the memory of the present order, from which
 * the popup is opened.
 */
using Engine.UI;

namespace Game;

// The order of the guardians. Where they awaken, those that can lead it.
public sealed partial class UIGuardianScene
{
    /// <summary>
    /// The comparers are kept and reused, and each holds the direction last set on it.
    /// </summary>
    private readonly GuardianLevelCompare _levelCompare = new();
    private readonly GuardianQualityCompare _qualityCompare = new();
    private readonly AwakenGuardianLevelCompare _awakenLevelCompare = new();
    private readonly AwakenGuardianQualityCompare _awakenQualityCompare = new();

    [Authored] private Button btnShowSortingPopup = null!;
    [Authored] private TextGraphic txtCurrSortingOrder = null!;
    [Authored] private SceneObject imgAscendingIcon = null!;
    [Authored] private SceneObject imgDescendingIcon = null!;

    public void SetSorting(SortOrderType orderType, bool ascendingOrder) => Sort(orderType, ascendingOrder, _levelCompare, _qualityCompare);

    /// <summary>As <see cref="SetSorting"/>, but guardians that can be awakened lead.</summary>
    public void SetAwakeSorting(SortOrderType orderType, bool ascendingOrder) => Sort(orderType, ascendingOrder, _awakenLevelCompare, _awakenQualityCompare);

    private void Sort(SortOrderType orderType, bool ascendingOrder, GuardianCompare byLevel, GuardianCompare byQuality)
    {
        // An order type other than these two leaves the list and its text alone, but the icons
        // still change and the popup closes.
        if (orderType switch { SortOrderType.Level => byLevel, SortOrderType.Quality => byQuality, _ => null } is { } order)
        {
            order.ascendingOrder = ascendingOrder;
            guardianInvenList.comparer = order;
            guardianInvenList.SetDirty(false);
            txtCurrSortingOrder.Text = order.GetOrderText();
        }
        imgAscendingIcon.Show(ascendingOrder);
        imgDescendingIcon.Show(!ascendingOrder);
        sortingPopup.Close();
    }

    private void PrepareSorting()
    {
        btnShowSortingPopup.OnClick.Set(OnClick_ToggleSortingPopup);
        // The popup uses the plain order unless a tab puts another handler here.
        sortingPopup.OnSorting = SetSorting;
        // Gives the list a comparer from the start; without one the sorting button would open
        // nothing.
        SetSorting(SortOrderType.Level, ascendingOrder: false);
    }

    private void OnClick_ToggleSortingPopup()
    {
        if (sortingPopup.Owner.ActiveSelf) sortingPopup.Close();
        else if (guardianInvenList.comparer is { } order) sortingPopup.ShowSortingPopup(order.orderType, order.ascendingOrder);
    }
}
