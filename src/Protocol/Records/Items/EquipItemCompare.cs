using DB.game;

/// <summary>The order of equipment in lists. It goes by what <see cref="ItemCompareUtility"/> has filled in before.</summary>
public sealed class EquipItemCompare : Comparer<t_equip_item>
{
    /// <summary>Asked first; the rest decides where it finds no difference.</summary>
    public Comparison<t_equip_item>? preCompare;

    /// <summary>Worn equipment stands before all other.</summary>
    public bool equipitemOnlyFirstOrder;

    public bool levelDescending;

    public override int Compare(t_equip_item? a, t_equip_item? b)
    {
        if (a == b || a == null || b == null) return (a == null).CompareTo(b == null);
        if (preCompare?.Invoke(a, b) is { } order and not 0) return order;

        ref readonly var first = ref a.cacheCompareInfo;
        ref readonly var second = ref b.cacheCompareInfo;
        if (equipitemOnlyFirstOrder && first.equipment != second.equipment) return first.equipment ? -1 : 1;
        if (first.equipItemLevel != second.equipItemLevel) return first.equipItemLevel > second.equipItemLevel == levelDescending ? -1 : 1;
        return Higher(a.GetGrade(), b.GetGrade())
            ?? Higher(a.GetEquipSlot(), b.GetEquipSlot())
            ?? Higher(first.battlePower, second.battlePower)
            ?? Higher(a.enchant_level, b.enchant_level)
            ?? b.item_uid.CompareTo(a.item_uid);
    }

    /// <summary>The higher value first; no answer for equal ones.</summary>
    private static int? Higher<T>(T a, T b) where T : struct => Comparer<T>.Default.Compare(b, a) is var order and not 0 ? order : null;
}
