using Engine.UI;

namespace Game;

/// <summary>Chooses what the guardians are sorted by. It drops down over the list.</summary>
public sealed partial class UIGuardianSortingPopup : UIComponent
{
    [Authored] private UISortOrderButton[] sortOrderButtons = [];
    private SortOrderType _current;

    /// <summary>Told the key, and true for ascending.</summary>
    public Action<SortOrderType, bool>? OnSorting { get; set; }

    public void ShowSortingPopup(SortOrderType orderType, bool ascendingOrder)
    {
        _current = orderType;
        foreach (var button in sortOrderButtons)
        {
            if (button.orderType == orderType) button.SetSortOrder(ascendingOrder);
            else button.HideOrderIcon();
        }
        this.Show(true);
    }

    /// <summary>The key that is chosen already turns round; another one keeps its last direction.</summary>
    public void OnClick_SortOrder(UISortOrderButton button)
    {
        OnSorting?.Invoke(button.orderType, button.ascendingOrder ^ button.orderType == _current);
        this.Show(false);
    }

    public void Close() => this.Show(false);

    protected override void OnCreated()
    {
        foreach (var button in sortOrderButtons) button.GetComponent<Button>()!.OnClick.Set(() => OnClick_SortOrder(button));
    }
}
