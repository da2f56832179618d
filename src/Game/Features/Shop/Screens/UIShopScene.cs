/*
 * Runs the two rows of shop tabs and shows either the goods page or the daily reward page.
 * RefreshTab builds the main tabs, SelectCategory the group tabs under the chosen one, and
 * choosing a group leads to SelectGroup, which gives the page its group and the purchase callback.
 * selectCategory and _selectedGroup record where the player is, and refreshes and marks go by
 * them. Events heard between opening and destruction redraw the page or the marks but don't
 * rebuild the tabs.
 */
using DB;
using Engine.UI;
using TBL.Shop;
using static Game.QXEventTriggerType;

namespace Game;

/// <summary>The shop: a tab for each kind of goods, within it one for each group.</summary>
public sealed partial class UIShopScene : UIScene
{
    [Authored] private Transform _mainTabs = null!;
    [Authored] private Transform _subTabs = null!;
    [Authored] private UIShopGoodsPage _goodsPage = null!;
    [Authored] private UIShopDailyRewardPage _dailyPage = null!;
    [Authored] private SceneObject _welcome = null!;
    [Authored] private UIShopBanners _banners = null!;
    [Authored] private ShopUISlot _keeper = null!;
    [Authored] private Slider _mileage = null!;
    [Authored] private TextGraphic txtMileagePoint = null!;

    /// <summary>
    /// Holds only categories that had at least one group when the tabs were built. SelectCategory
    /// relies on this when it takes the first group without checking.
    /// </summary>
    private readonly List<(eCashShopCategoryType Category, ShopTab Tab)> _categories = [];
    /// <summary>
    /// The groups of selectCategory alone, refilled whenever the category changes.
    /// </summary>
    private readonly List<(int Group, ShopTab Tab)> _groups = [];
    private eCashShopCategoryType selectCategory;
    private int _selectedGroup;

    private bool IsMonthly => selectCategory == eCashShopCategoryType.MonthlyAmountShop;

    /// <summary>Shows a tab, and a group of it; the first one when it has no such group.</summary>
    public void SelectShopMenu(eCashShopCategoryType shopCategoryType_, int shopSubGroupId_)
    {
        SelectCategory(shopCategoryType_);
        // SelectCategory ignores a category without a tab. _groups then still belongs to the old
        // one, and choosing from it would open the wrong page.
        if (selectCategory != shopCategoryType_) return;
        // FindIndex gives -1 for an unknown group, which Math.Max turns into 0, the first tab.
        _groups[Math.Max(0, _groups.FindIndex(group => group.Group == shopSubGroupId_))].Tab.Choose();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _banners.Choose = SelectCategory;
        RefreshTab();
        // Listening starts last, so that events find the tabs already built and a page selected.
        Listen(true);
    }

    protected override void OnDestroyed()
    {
        Listen(false);
        base.OnDestroyed();
    }

    /// <summary>The groups of a category. Of packages that pay every day only those that one can buy or still has.</summary>
    private static IEnumerable<CashShopCategoryInfo> GroupsOf(eCashShopCategoryType category) => CashShopCategoryInfo.Array_.Where(row => row.ShopCategory == category
        && (category != eCashShopCategoryType.MonthlyAmountShop || Array.Find(MonthlyAmountShop.Array_, package => package.ShopSubGroupID == row.ShopSubGroupID) is { } package
            && (package.IsOnSale || ShopUtility.GetDailyRewardState(package.MonthlyAmountShopID) is eMonthlyAmountState.GetReward or eMonthlyAmountState.AlreadyGetReward)));

    /// <summary>
    /// One list serves for both binding and unbinding, so an event added here is also released in
    /// OnDestroyed.
    /// </summary>
    private void Listen(bool on)
    {
        if (Global.EventTriggerManager is not { } bus) return;
        bus.Hear(on, UpdateGoods, OnUpdateGoods);
        bus.Hear(on, DateChanged, OnUpdateGoods);
        bus.Hear(on, VIPLevelChanged, OnUpdateGoods);
        bus.Hear(on, ShopNotificationUpdate, OnShopNotificationUpdate);
    }

    private void OnUpdateGoods(object[] args)
    {
        UpdateMileagePoint();
        RefreshPage();
    }

    private void OnShopNotificationUpdate(object[] args) => UpdateMarks();

    /// <summary>Builds the tabs anew, and stays where one was as long as that exists.</summary>
    private void RefreshTab()
    {
        _categories.Clear();
        using (var tabs = new PooledRows<ShopTab>(_mainTabs))
            foreach (var category in CashShopCategoryInfo.Array_.Select(static row => row.ShopCategory).Distinct())
            {
                // A category whose groups are all filtered out gets no tab, as happens when no
                // daily package is on sale or still paying.
                if (GroupsOf(category).FirstOrDefault() is not { } first) continue;
                var tab = tabs.Next();
                tab.Fill(first.CategoryName, Global.UIManager.GetIconSprite(first.EventIconPath, true), () => SelectCategory(category));
                _categories.Add((category, tab));
            }
        // Remembered first, because selecting anything below overwrites both fields.
        var (wasCategory, wasGroup) = (selectCategory, _selectedGroup);
        // SelectCategory returns at once for the category already selected. Without this reset,
        // staying in the same category would keep the old group tabs.
        selectCategory = eCashShopCategoryType.None;
        if (_categories.Exists(tab => tab.Category == wasCategory)) SelectShopMenu(wasCategory, wasGroup);
        else if (_categories.Count > 0) SelectCategory(_categories[0].Category);
        UpdateMileagePoint();
    }

    private void SelectCategory(eCashShopCategoryType category)
    {
        if (category == selectCategory || !_categories.Exists(tab => tab.Category == category)) return;
        // Set before the tab is chosen: Choose can call back into SelectCategory, and the check
        // above then ends that inner call.
        selectCategory = category;
        var chosen = _categories.Find(tab => tab.Category == category).Tab;
        if (!chosen.IsOn) chosen.Choose();
        _groups.Clear();
        using (var tabs = new PooledRows<ShopTab>(_subTabs))
            foreach (var row in GroupsOf(category))
            {
                var tab = tabs.Next();
                tab.Fill(row.ShopSubCategoryName, null, () => SelectGroup(row.ShopSubGroupID));
                _groups.Add((row.ShopSubGroupID, tab));
            }
        // A single group needs no row of tabs, but its tab is still chosen below, since that is
        // what fills the page.
        _subTabs.Show(_groups.Count > 1);
        UpdateMarks();
        _groups[0].Tab.Choose();
    }

    private void SelectGroup(int group)
    {
        _selectedGroup = group;
        Global.UIManager.CloseUI<UIItemDetailWidget>(true);
        _welcome.Show(selectCategory == eCashShopCategoryType.HotAndNew);
        _goodsPage.Show(!IsMonthly);
        _dailyPage.Show(IsMonthly);
        // RefreshTab is called when a package has ended. GroupsOf leaves out packages that are off
        // sale and in the states where ShowState reports an end, so the rebuilt tabs don't lead
        // back to it.
        if (IsMonthly) _dailyPage.SelectTab(group, TryPurchaseItem, RefreshTab);
        else _goodsPage.SelectTab(selectCategory, group, TryPurchaseItem);
    }

    private void RefreshPage()
    {
        if (IsMonthly) _dailyPage.RefreshPage();
        else _goodsPage.RefreshPage();
    }

    private void UpdateMarks()
    {
        // A category counts as new as soon as one of its groups is. _groups needs no filter here,
        // as it holds those of the selected category.
        foreach (var (category, tab) in _categories)
            tab.ShowMark(GameNotificationManager.ShowShopNotification(category), GroupsOf(category).Any(row => ShopUtility.IsNew(category, row.ShopSubGroupID)));
        foreach (var (group, tab) in _groups) tab.ShowMark(GameNotificationManager.ShowShopNotification(selectCategory, group, 0), ShopUtility.IsNew(selectCategory, group));
    }

    private void UpdateMileagePoint()
    {
        // A limit of 0 still gives the slider a range of 1, while the text shows the real 0.
        var (most, balance) = (RecordHost.Player.vipInfo.ShopMileageMax, RecordHost.Player.GetCostType(eCostType.ShopMileage));
        (_mileage.Max, _mileage.Value) = (Math.Max(1, most), balance);
        txtMileagePoint.Text = $"{balance:n0} / {most:n0}";
    }
}
