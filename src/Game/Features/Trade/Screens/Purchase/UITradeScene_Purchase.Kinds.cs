/*
 * Loads the lowest prices for the chosen tab and turns them into rows. ShowItemList empties the
 * view at once and starts ShowItemListAsync, which has ItemTradeManager update a summary, joins it
 * with the table rows that the search lets through and gives the result to ShowKinds. A pressed
 * row leads on to the offers of that thing. Both lists count their requests in _loads, so a newer
 * request for either makes an older answer void.
 */
using DB.trade.Summary;
using Engine.UI;
using TBL.ItemTable;

namespace Game;

// Everything of the chosen tab, with its lowest prices.
public sealed partial class UITradeScene_Purchase
{
    [Authored] private SceneObject _itemList_Obj = null!;
    [Authored] private ListView _itemList = null!;
    [Authored] private SceneObject emptyItemListMessage_Obj = null!;
    [Authored] private TradeRefresh _refreshItemList_Btn = null!;

    private List<TradeKind> _kinds = [];

    /// <summary>Grows with each list that is asked for: an answer that comes after the next question is of no use.</summary>
    private int _loads;

    public void ShowItemList()
    {
        TradeDetails.Close();
        // Cleared before the next two calls, since both the marked tab and the heading depend on
        // _shown.
        _shown = null;
        UpdateMainTab();
        ShowHeading();
        ShowKinds([]);
        // ShowKinds has just shown this message for the empty list; it has to go again while the
        // answer is still on its way.
        emptyItemListMessage_Obj.Show(false);
        ShowItemListAsync().LeaveRunning();
    }

    /// <summary>Shows again what is in sight, from its start.</summary>
    private void ShowAgain()
    {
        if (_shown is { } thing) ShowOffers(thing, 0, true);
        else ShowItemList();
    }

    private async Task ShowItemListAsync()
    {
        var load = ++_loads;
        var search = Search;
        List<TradeKind> kinds;
        if (search.IsForGuardians)
        {
            await ItemTradeManager.UpdateTradeGuardianSummary();
            kinds = ListGuardians(search);
        }
        else
        {
            List<TBL.ItemTable.Item> rows = [.. TBL.ItemTable.Item.Array_.Where(search.Lists).OrderBy(static row => row.ItemLevel)];
            // The first kind alone decides which summary is updated, so the search needs at least
            // one. A kind of neither group updates nothing.
            var group = Array.Find(ItemGroup.Array_, row => row.InventoryType.Contains(search.Kinds[0]))?.GroupID;
            if (group == eItemGroupType.Equipment) await ItemTradeManager.UpdateTradeEquipItemSummary([.. rows.Select(static row => row.ID)], search.Bounds);
            else if (group == eItemGroupType.Consume) await ItemTradeManager.UpdateTradeConsumeItemSummary();
            kinds = ListItems(rows);
        }
        if (!this || load != _loads) return;
        if (search.ShowRegistItemOnly) kinds.RemoveAll(static kind => kind.Count == 0);
        ShowKinds(kinds);
        _refreshItemList_Btn.Wait();
    }

    private void ShowKinds(List<TradeKind> kinds)
    {
        // Set before the list is shown, because the rows read _kinds by index when they are
        // filled.
        _kinds = kinds;
        _itemList_Obj.Show(true);
        _tradeList_Obj.Show(false);
        _itemList.Show<TradeKindRow>(kinds.Count, (row, index) => row.Fill(_kinds[index], OpenKind), fromTop: true);
        emptyItemListMessage_Obj.Show(kinds.Count == 0);
    }

    private void OpenKind(TradeKind kind)
    {
        if (kind.Guardian is { } guardian) ShowTradeGuardianList(guardian.GroupID, 0, true);
        else ShowTradeItemList(kind.Item!.ID, 0, true);
    }

    private static List<TradeKind> ListItems(List<TBL.ItemTable.Item> rows)
    {
        // Equipment goes in first, and the first entry of an id wins. Entries whose id is not
        // among the rows are simply not looked up.
        var offered = new Dictionary<int, DB.trade.Summary.Item>();
        foreach (var summary in (ItemArray[])[ItemTradeManager.SummaryEquipmentItems, ItemTradeManager.SummaryConsumeItems])
            foreach (var entry in summary.Items ?? []) offered.TryAdd(entry.ItemId, entry);
        return [.. rows.Select(row => offered.GetValueOrDefault(row.ID) is var entry ? new TradeKind(row, null, entry.LowCost, entry.Count) : default)];
    }

    /// <summary>Offers are found by the guardians' group, so each of them shows what the group has.</summary>
    private static List<TradeKind> ListGuardians(TradeSearch search)
    {
        // Two entries of one group, 2 offers from 300 and 1 offer from 250, become a lowest price
        // of 250 and a count of 3. Guardians missing from the table gather under group 0.
        var groups = (ItemTradeManager.SummaryGuardians.Guardians ?? []).Where(static entry => entry.Count > 0)
            .GroupBy(static entry => TBL.Guardian.Guardian.Map_.GetValueOrDefault(entry.GuardianId)?.GroupID ?? 0)
            .ToDictionary(static group => group.Key, static group => (Lowest: group.Min(static entry => entry.LowCost), Count: group.Sum(static entry => entry.Count)));
        // A group without offers gives the default pair, so price 0 and count 0. The pattern with
        // var matches whatever comes and only names the value.
        return [.. TBL.Guardian.Guardian.Array_.Where(search.Lists).OrderBy(static row => row.Quality)
            .Select(row => groups.GetValueOrDefault(row.GroupID) is var group ? new TradeKind(null, row, group.Lowest, group.Count) : default)];
    }
}
