using Engine.UI;

namespace Game;

/// <summary>An order in which the bag can be shown. Another press turns it round, unless it works one way only.</summary>
public sealed partial class UIInventorySortOrderButton : UIComponent
{
    [Authored] private SceneObject imgAscendingIcon = null!;
    [Authored] private SceneObject imgDescendingIcon = null!;
    [Authored] private TextGraphic txtOrderText = null!;
    [Authored] private Button btnSorting = null!;
    private SortingOrder _order;
    private Action? _ascending;
    private Action? _descending;

    public SortingOrder CurSortingOrder
    {
        get => _order;
        set
        {
            _order = value;
            imgAscendingIcon.Show(value == SortingOrder._ASCENDING);
            imgDescendingIcon.Show(value == SortingOrder._DESCENDING);
        }
    }

    /// <param name="descending">None for an order that works one way only.</param>
    public void Init(string text, Action ascending, Action? descending)
    {
        (_ascending, _descending) = (ascending, descending);
        txtOrderText.Text = text;
        CurSortingOrder = SortingOrder._NONE;
        btnSorting.OnClick.Set(OnClickSorting);
        Owner.SetActive(true);
    }

    public void OnClickSorting()
    {
        if (_descending is null) _ascending?.Invoke();
        else if (_order == SortingOrder._ASCENDING) Turn(SortingOrder._DESCENDING, _descending);
        else Turn(SortingOrder._ASCENDING, _ascending!);
    }

    private void Turn(SortingOrder order, Action action)
    {
        CurSortingOrder = order;
        action();
    }
}
