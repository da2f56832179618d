/*
 * Sorts copies of item lists by a key that the player has chosen for a tab. Each GetSort overload
 * turns its enum value into a comparison, most of them built by By from a few int values, and
 * hands it to Sort, which copies the list and applies it. A value without a comparison gives null,
 * and so a plain copy in the incoming order. Results run from low to high; the page reverses them
 * afterwards for a descending order.
 */
using System.Globalization;
using DB.game;
using TBL.ItemGemSocket;
using UIExtension;

namespace Game;

/// <summary>
/// The orders in which the bag can be shown, by what the tables say of an item. Each goes by one value and tells equal ones apart by others.
/// </summary>
public static class InventorySortData
{
    /// <summary>
    /// RefreshInventory casts the stored key of a tab straight to this enum, so a changed number
    /// changes what a stored key sorts by.
    /// </summary>
    public enum EquipType
    {
        _NONE = 0,
        _LEVEL = 1,
        _GRADE = 2,
        _PARTS = 3,
        _ATTACK = 4,
        _DEFENSE = 5,
        _HP = 6,
    }

    public enum CostumeType
    {
        _NONE = 0,
        _PARTS = 1,
        _NAME = 2,
    }

    public enum GemType
    {
        _NONE = 0,
        _COLOR = 1,
        _GRADE = 2,
    }

    public enum ConsumeType
    {
        _NONE = 0,
        _TYPE = 1,
        _SELL = 2,
    }

    /// <summary>A sorted copy. Without an order, the records stay as they are; so with all kinds.</summary>
    public static List<t_equip_item> GetSort(List<t_equip_item> list, EquipType type) => Sort(list, type switch
    {
        EquipType._LEVEL => By<t_equip_item>(piece => piece.GetBaseItemLevel(), piece => piece.GetGrade()),
        EquipType._GRADE => By<t_equip_item>(piece => piece.GetGrade(), piece => piece.item_id),
        EquipType._PARTS => By<t_equip_item>(piece => (int)piece.GetEquipSlot(), piece => piece.GetGrade()),
        EquipType._ATTACK => By<t_equip_item>(piece => piece.GetAttackPower(), piece => piece.GetGrade()),
        EquipType._DEFENSE => By<t_equip_item>(piece => piece.GetDefensePower(), piece => piece.GetGrade()),
        EquipType._HP => By<t_equip_item>(piece => piece.GetHP(), piece => piece.GetGrade()),
        _ => null,
    });

    public static List<t_costume_equip_item> GetSort(List<t_costume_equip_item> list, CostumeType type) => Sort(list, type switch
    {
        CostumeType._PARTS => By<t_costume_equip_item>(costume => (int)costume.GetInventoryType(), costume => costume.item_id),
        CostumeType._NAME => CompareNames,
        _ => null,
    });

    /// <summary>
    /// Gems and other consumables are the same record type, so the enum argument alone picks
    /// between this overload and the next. A gem without a row counts as grade 0.
    /// </summary>
    public static List<t_consume_item> GetSort(List<t_consume_item> list, GemType type) => Sort(list, type switch
    {
        GemType._COLOR => CompareColors,
        GemType._GRADE => By<t_consume_item>(gem => GemInfo.Map_.GetValueOrDefault(gem.item_id)?.GemGrade ?? 0, gem => gem.item_id),
        _ => null,
    });

    public static List<t_consume_item> GetSort(List<t_consume_item> list, ConsumeType type) => Sort(list, type switch
    {
        ConsumeType._TYPE => By<t_consume_item>(stack => (int)stack.GetInventoryType(), stack => stack.GetGrade(), stack => stack.item_id),
        ConsumeType._SELL => By<t_consume_item>(stack => stack.GetSellCostGold(), stack => stack.GetGrade(), stack => stack.item_id),
        _ => null,
    });

    private static List<T> Sort<T>(List<T> list, Comparison<T>? order)
    {
        // The copy keeps the caller's list in its order, and lets the page reverse the result in
        // place.
        List<T> sorted = [.. list];
        // List.Sort may swap equal elements. A stable sort leaves them as they came, so an order
        // set beforehand still decides between them.
        if (order is not null) sorted.SortStably(order);
        return sorted;
    }

    /// <summary>
    /// Compares value by value until one differs. By _LEVEL, pieces of level 10 with grades 3 and 5
    /// tie on the first value, then 3 against 5 puts the grade 3 piece in front.
    /// </summary>
    private static Comparison<T> By<T>(params Func<T, int>[] values) => (one, other) =>
    {
        foreach (var value in values)
            if (value(one).CompareTo(value(other)) is var order and not 0) return order;
        return 0;
    };

    /// <summary>
    /// The invariant culture gives the same order under any system locale. Names that compare equal
    /// go by item_id.
    /// </summary>
    private static int CompareNames(t_costume_equip_item one, t_costume_equip_item other) =>
        CultureInfo.InvariantCulture.CompareInfo.Compare(TextExtension.GetText(one.GetName()), TextExtension.GetText(other.GetName())) is var order and not 0
            ? order : ((int)one.item_id).CompareTo(other.item_id);

    /// <summary>A gem without a row has no colour to compare.</summary>
    private static int CompareColors(t_consume_item one, t_consume_item other)
    {
        if (!GemInfo.Map_.TryGetValue(one.item_id, out var first) || !GemInfo.Map_.TryGetValue(other.item_id, out var second)) return 0;
        return first.ColorType.CompareTo(second.ColorType) is var order and not 0 ? order : ((int)one.item_id).CompareTo(other.item_id);
    }
}
