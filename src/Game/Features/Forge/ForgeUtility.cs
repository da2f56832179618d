using System.Text;
using DB;
using DB.game;
using UIExtension;

namespace Game;

/// <summary>What workshops that use equipment up have in common: they take nothing precious by themselves, and warn of it.</summary>
public static class ForgeUtility
{
    private const int Warning = 20070184;

    /// <summary>The grade from which pieces of a kind are chosen by hand only; -1 for all.</summary>
    public static int FindGrade_AutoSelectExclusive(eWearingEquipmentType equipmentType) => SharedProcess.GetWearingEquipmentGroupType(equipmentType) switch
    {
        eWearingEquipmentGroupType.Weapon => eConstValue.Weapon_itemAutoSelection_Exclusive.GetConstValue(),
        eWearingEquipmentGroupType.Armor => eConstValue.Armor_itemAutoSelection_Exclusive.GetConstValue(),
        eWearingEquipmentGroupType.Accessory => eConstValue.Accessories_itemAutoSelection_Exclusive.GetConstValue(),
        eWearingEquipmentGroupType.Jewel => eConstValue.Jewel_itemAutoSelection_Exclusive.GetConstValue(),
        _ => -1,
    };

    public static bool IsValidGarde_AutoSelect(t_equip_item? equipItem) =>
        equipItem is not null && FindGrade_AutoSelectExclusive(equipItem.GetEquipSlot()) is >= 0 and var limit && equipItem.GetGrade() < limit;

    /// <summary>The popup when there is no such piece.</summary>
    public const int NothingSpare = 7001030;

    /// <summary>What of these pieces a workshop takes by itself, the least worth first.</summary>
    public static IEnumerable<t_equip_item> FindSpare(IEnumerable<t_equip_item> pieces)
    {
        var spare = pieces.Where(static piece => !piece.is_lock && IsValidGarde_AutoSelect(piece)
            && !RecordHost.Player.equipment.Contains(piece) && !ItemMananger.CheckItemOptionOpenPending(piece.item_uid, false)).ToList();
        ItemMananger.SetInventorySort(spare, true, true, null);
        spare.Reverse();
        return spare;
    }

    /// <summary>Shows a piece that is to be used up, and marks it if its owner has put something into it.</summary>
    /// <param name="piece">None leaves the place empty.</param>
    public static void ShowUsedUp(this ItemSlot place, t_equip_item? piece, Action<ItemSlot> onTap)
    {
        place.Show(piece is not null);
        if (piece is null) return;
        place.SetItemSloatData(piece, false, (slot, _) => onTap(slot));
        place.SetImportant(piece.IsImportant());
    }

    /// <summary>Of pieces that serve alike the one that the player will miss least: one that he cannot sell, if there is any.</summary>
    public static t_equip_item FindLeastMissed(List<t_equip_item> pieces)
    {
        ItemMananger.SetInventorySort(pieces, true, true, null);
        return pieces.FindLast(static piece => !piece.IsTradeable()) ?? pieces[^1];
    }

    /// <summary>
    /// Begins work that pieces go into. Gems come back from them, but opened options do not, and an enchantment only where what is made takes it
    /// over: then the player is asked first.
    /// </summary>
    public static void UseUp(IEnumerable<t_equip_item?> pieces, bool keepsEnchantment, Action work)
    {
        const int LosesOptions = 912000004, LosesEnchantment = 912000005;
        if (pieces.Any(static piece => piece is { accumulatedExp: > 0 })) Global.UIManager.OpenMsgPopup(LosesOptions, null, work);
        else if (!keepsEnchantment && pieces.Any(static piece => piece is { enchant_level: > 0 })) Global.UIManager.OpenMsgPopup(LosesEnchantment, null, work);
        else work();
    }

    /// <summary>What among these pieces one may not want to lose; empty when there is nothing.</summary>
    public static string GetWarningMsg(IEnumerable<t_equip_item> pieces)
    {
        var lowest = new SortedDictionary<eWearingEquipmentGroupType, int>();
        foreach (var piece in pieces)
        {
            if (FindGrade_AutoSelectExclusive(piece.GetEquipSlot()) is not (>= 0 and var limit) || piece.GetGrade() < limit) continue;
            var group = SharedProcess.GetWearingEquipmentGroupType(piece.GetEquipSlot());
            lowest[group] = Math.Min(lowest.GetValueOrDefault(group, int.MaxValue), piece.GetGrade());
        }
        return MakeWarningText(lowest);
    }

    /// <param name="dict">The lowest grade of each kind, in the order of the kinds.</param>
    public static string MakeWarningText(SortedDictionary<eWearingEquipmentGroupType, int> dict)
    {
        if (dict.Count == 0) return "";
        var text = new StringBuilder("\n\n").Append(TextExtension.GetMessageText(Warning));
        foreach (var (group, grade) in dict)
            text.Append('\n').Append(TextExtension.GetMessageText(GetGradeWarningMsgId(grade), group.GetText()));
        return text.ToString();
    }

    public static int GetGradeWarningMsgId(int grade) => grade switch
    {
        0 => 20070180,
        1 => 20070181,
        2 => 20070182,
        3 => 20070063,
        4 => 20070064,
        _ => 20070183,
    };
}
