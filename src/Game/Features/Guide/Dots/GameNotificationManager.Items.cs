/*
 * Keeps the lists of unseen items in New.Items, one for each tab, in step with the bag.
 * UpdateInventoryInfo compares the records, already changed, with snapshots taken before:
 * MarkPieces handles equipment and costumes, MarkStacks splits the consumables into gems and
 * others. Each returns a TabChange that decides which events go out and whether the open page is
 * redrawn. The Remove methods take marks away once the player has looked.
 */
using DB;
using DB.game;
using TBL.ItemTable;
using static Game.QXEventTriggerType;
using Tab = Game.GameNotificationManager.GameNotificationInvenTabType;

namespace Game;

// New things in the bag. The tabs of equipment and costumes hold single pieces, the others stacks, which are new again when they grow.
public static partial class GameNotificationManager
{
    /// <summary>Marks what has come into the bag since its rows were last looked at, and forgets what has left it.</summary>
    public static void UpdateInventoryInfo(
        List<ItemUid> prevItemUIDList_, List<ItemUid> prevEquipItemUIDList_, List<ItemUid> prevCostumeUIDList_, List<ItemUid> prevEquipCostumeUIDList_,
        Dictionary<ItemUid, int> consumeItemCountList_)
    {
        var bag = Global.UIManager.GetUI<UIInventoryEquipPage>();
        // Without a bag page the tab is None, which matches no change below.
        var openTab = bag ? bag.GetOpenTabType() : Tab.None;
        var player = RecordHost.Player;
        var equipment = MarkPieces(Tab.EquipItem, player.inventory, prevItemUIDList_, prevEquipItemUIDList_);
        var costumes = MarkPieces(Tab.Costume, player.costume_inventory, prevCostumeUIDList_, prevEquipCostumeUIDList_);
        var (gems, others) = MarkStacks(player.consume_inventory, consumeItemCountList_);
        // One event serves all four tabs, and only when a dot came or went. A third mark in a tab
        // that had two flips nothing, though HasNew still redraws the open tab.
        if (equipment.IsFlipped || costumes.IsFlipped || gems.IsFlipped || others.IsFlipped) Tell(InventoryNotificationUpdate);
        if (!bag) return;
        if (IsOtherEquipment(player.inventory, prevItemUIDList_)) Tell(AutoEquipInfoUpdate);
        var shown = openTab switch { Tab.EquipItem => equipment, Tab.Costume => costumes, Tab.Gem => gems, Tab.ConsumeItem => others, _ => default };
        if (shown.HasNew) bag.RefreshInventory(false);
    }

    /// <summary>One item in the bag.</summary>
    public static bool ShowNewItemNotification(ItemUid itemUId_)
    {
        // The uid alone does not tell its tab, so each list is searched.
        foreach (var tab in New.Items)
            if (tab.Contains(itemUId_)) return true;
        return false;
    }

    /// <summary>The player has seen an item.</summary>
    public static void RemoveNewItemInfo(Tab invenTabType_, ItemUid itemUid_)
    {
        // For None there is no list; the result is then null, not true, and no event goes out.
        if (ItemsOf(invenTabType_)?.Remove(itemUid_) == true) Tell(InventoryNotificationUpdate);
    }

    /// <summary>The player has seen a whole tab of the bag.</summary>
    public static void RemoveInventoryInfo(Tab invenTabType_)
    {
        if (ItemsOf(invenTabType_) is not { Count: > 0 } items) return;
        items.Clear();
        Tell(InventoryNotificationUpdate);
    }

    public static Tab _ConvertConsumeItemInvenItemTypeToInvenTabType(eInvenItemType invenItemType) =>
        invenItemType == eInvenItemType.Gem ? Tab.Gem : Tab.ConsumeItem;

    /// <summary>
    /// The tab's number is its index in New.Items. None lies past the end and gets null.
    /// </summary>
    private static List<ItemUid>? ItemsOf(Tab tab) => tab is >= Tab.EquipItem and <= Tab.ConsumeItem ? New.Items[(int)tab] : null;

    private static TabChange MarkPieces<T>(Tab tab, List<T> pieces, List<ItemUid> before, List<ItemUid> wornBefore) where T : t_item
    {
        var items = New.Items[(int)tab];
        var hadNew = items.Count > 0;
        var hasNew = false;
        // Runs after hadNew is read, so that losing the last mark counts as a flip.
        DropGone(items, pieces);
        var known = new KnownItems(before);
        foreach (var piece in pieces)
        {
            // A piece worn before and now taken off is not new. The lookup in known stands first
            // so that it runs for each piece and its position keeps pace with the bag.
            if (known.Has(piece.item_uid) || wornBefore.Contains(piece.item_uid) || items.Contains(piece.item_uid)) continue;
            items.Add(piece.item_uid);
            hasNew = true;
        }
        return new TabChange(hasNew, hadNew != items.Count > 0);
    }

    /// <summary>
    /// Compares counts. For a stack that held 5, 7 marks it, 3 removes its mark, and 5 leaves the
    /// mark as it was. A stack without an earlier count is new; one whose item has no table row is
    /// skipped.
    /// </summary>
    private static (TabChange Gems, TabChange Others) MarkStacks(List<t_consume_item> stacks, Dictionary<ItemUid, int> before)
    {
        var (gems, others) = (New.Items[(int)Tab.Gem], New.Items[(int)Tab.ConsumeItem]);
        var (hadGems, hadOthers, newGems, newOthers) = (gems.Count > 0, others.Count > 0, false, false);
        DropGone(gems, stacks);
        DropGone(others, stacks);
        foreach (var stack in stacks)
        {
            var hadCount = before.TryGetValue(stack.item_uid, out var count);
            if (hadCount && stack.count == count || !Item.Map_.TryGetValue(stack.item_id, out var row)) continue;
            var isGem = _ConvertConsumeItemInvenItemTypeToInvenTabType(row.InventoryType) == Tab.Gem;
            var items = isGem ? gems : others;
            if (hadCount && stack.count < count)
            {
                items.Remove(stack.item_uid);
                continue;
            }
            // A stack already marked is not added twice, but its growth still sets the flag below,
            // so the open tab is redrawn.
            if (!items.Contains(stack.item_uid)) items.Add(stack.item_uid);
            if (isGem) newGems = true;
            else newOthers = true;
        }
        return (new TabChange(newGems, hadGems != gems.Count > 0), new TabChange(newOthers, hadOthers != others.Count > 0));
    }

    private static void DropGone<T>(List<ItemUid> marked, List<T> held) where T : t_item
    {
        // Goes backwards, because RemoveAt shifts the entries behind it.
        for (var i = marked.Count - 1; i >= 0; i--)
            if (!Holds(held, marked[i])) marked.RemoveAt(i);
    }

    private static bool Holds<T>(List<T> items, ItemUid uid) where T : t_item
    {
        foreach (var item in items)
            if (item.item_uid == uid) return true;
        return false;
    }

    private static bool IsOtherEquipment(List<t_equip_item> now, List<ItemUid> before)
    {
        // A piece that has left shows only in the count, since the loop below looks just for
        // pieces that were not there before. Mere reordering is no change.
        if (now.Count != before.Count) return true;
        var known = new KnownItems(before);
        foreach (var piece in now)
            if (!known.Has(piece.item_uid)) return true;
        return false;
    }

    /// <param name="HasNew">Something has come that its slot should tell.</param>
    /// <param name="IsFlipped">The tab's dot has come or gone.</param>
    private readonly record struct TabChange(bool HasNew, bool IsFlipped);

    /// <summary>Looks items up in the order in which they lie in the bag, which hardly changes, so that a full bag costs no more than its length.</summary>
    private struct KnownItems(List<ItemUid> items)
    {
        /// <summary>
        /// Index after the last hit, where the next search starts. It belongs to this copy of the
        /// struct, and the list must not shrink between calls.
        /// </summary>
        private int _next;

        public bool Has(ItemUid uid)
        {
            // Searches to the end, then wraps to the part before _next. After a hit on the last
            // entry _next equals Count, which IndexOf accepts. A miss reads the whole list and
            // leaves _next alone.
            var found = items.IndexOf(uid, _next);
            if (found < 0) found = items.IndexOf(uid, 0, _next);
            if (found >= 0) _next = found + 1;
            return found >= 0;
        }
    }
}
