/*
 * Builds one toggle for each main category and keeps what is chosen as a pair of indexes. A tab
 * without parts is chosen at once; one with parts opens them as a list, and the choice is made
 * there. Choose writes category and part into the search but loads nothing, so the click handlers
 * call ShowItemList after it. Which toggle is lit is decided in UpdateMainTab alone, from
 * _openTab, _shown and _chosen.
 */
using Engine.UI;
using TBL.Trade;
using UIExtension;

namespace Game;

// The tabs, each of which may have parts.
public sealed partial class UITradeScene_Purchase
{
    [Authored] private Transform _mainTabList_Trans = null!;

    /// <summary>What is listed.</summary>
    [Authored] private TextGraphic _kindName = null!;

    /// <summary>
    /// In the order of MainCategory.Array_, so one index serves both.
    /// </summary>
    private readonly List<QXToggle> _tabs = [];
    private (int Main, int Sub) _chosen;

    /// <summary>The tab whose parts hang open; −1 for none.</summary>
    private int _openTab = -1;

    /// <summary>
    /// Empty for a category without parts, which callers take as the sign to list it directly.
    /// </summary>
    private static SubCategory[] PartsOf(MainCategory category) =>
        category.UseSubCategory ? Array.FindAll(SubCategory.Array_, row => row.SubCategoryGroupID == category.SubCategoryGroupID) : [];

    private void InitTab()
    {
        _tabs.Clear();
        using (var tabs = new PooledRows<QXToggle>(_mainTabList_Trans))
            foreach (var category in MainCategory.Array_)
            {
                // The index is a new variable in each round, so each handler keeps its own.
                var (tab, index) = (tabs.Next(), _tabs.Count);
                tab.SetText(TextExtension.GetText(category.MainCategoryName));
                // The handler does the work and returns false; the lit toggle is set by
                // UpdateMainTab instead.
                tab.onPrePointerClick = _ =>
                {
                    OnClick_MainTab(index);
                    return false;
                };
                _tabs.Add(tab);
            }
        // Needs at least one category, which Init checks before it calls this.
        Choose(0, 0);
    }

    private void OnClick_MainTab(int index)
    {
        var parts = PartsOf(MainCategory.Array_[index]);
        if (parts.Length == 0)
        {
            // Parts of another tab may still hang open and would otherwise keep that tab lit.
            _choices.Close();
            Choose(index, 0);
            ShowItemList();
        }
        else if (_openTab == index) _choices.Close();
        else ShowSubTab(index, parts);
    }

    /// <summary>What is listed stays until a part is chosen.</summary>
    private void ShowSubTab(int index, SubCategory[] parts)
    {
        _choices.Open(
            _tabs[index].Rect, (Rect)_mainTabList_Trans,
            [.. parts.Select((part, number) => new TradeChoice(TextExtension.GetText(part.SubCategoryName), () => OnClick_SubTab(index, number), _chosen == (index, number)))],
            beside: true, OnPartsClosed);
        // Set after Open: should Open close an earlier list first, OnPartsClosed would reset it to
        // −1.
        _openTab = index;
        UpdateMainTab();
    }

    private void OnPartsClosed()
    {
        _openTab = -1;
        UpdateMainTab();
    }

    private void OnClick_SubTab(int main, int sub)
    {
        Choose(main, sub);
        ShowItemList();
    }

    private void Choose(int main, int sub)
    {
        _chosen = (main, sub);
        var category = MainCategory.Array_[main];
        // Null when the category has no parts; the search is then given the category alone.
        var part = PartsOf(category).ElementAtOrDefault(sub);
        Search.Choose(category, part);
        ShowFilter();
    }

    private void ShowHeading()
    {
        var category = Search.Category;
        // The thing whose offers are in sight comes first, then the chosen part, then the
        // category.
        var name = _shown?.Name ?? PartsOf(category).ElementAtOrDefault(_chosen.Sub)?.SubCategoryName ?? category.MainCategoryName;
        _kindName.Text = TextExtension.GetText(name);
    }

    /// <summary>Points out the tab whose parts are open, or that holds the offers in sight, or that was chosen.</summary>
    private void UpdateMainTab()
    {
        // With tab 0 chosen and an item of tab 2 found by name, tab 2 is lit; if the parts of tab
        // 1 are opened, tab 1 is lit until they close. A kind that no tab lists falls back to the
        // chosen one.
        var shown = _openTab >= 0 ? _openTab : _shown is { } thing && TabOf(thing.Kind) is >= 0 and var tab ? tab : _chosen.Main;
        _tabs[shown].SetSilently(true);
    }

    /// <summary>The tab that lists a kind; −1 for none.</summary>
    private static int TabOf(eInvenItemType kind) =>
        Array.FindIndex(MainCategory.Array_, category => category.UseSubCategory ? PartsOf(category).Any(part => part.ViewItemType.Contains(kind)) : category.ViewItemType == kind);
}
