using System.Globalization;
using DB;
using DB.game;
using Game;
using TBL.ItemEnchantEffect;

namespace UIExtension.Table;

/// <summary>Look-ups that screens share.</summary>
public static class TableExtension
{
    private const int PercentWord = 130039;

    /// <summary>The effect on a weapon that is enchanted so far; empty for none.</summary>
    public static string FindEnchantEffectPath(int itemId, int enchantLevel) => ItemEnchantEffect.FindPath(itemId, enchantLevel);

    /// <summary>A line that compares a stat with what it would become; none when it is 0 and stays so.</summary>
    public static string GetStatusStringCompare(float curr_Status, int TextTableIndex, float Target_Status)
    {
        if (curr_Status == 0 && Target_Status == 0) return "";
        var change = Target_Status - curr_Status;
        var line = (curr_Status, Target_Status) switch
        {
            (0, _) => $"0<color=#00FF2BFF>(+{Show(Target_Status)})</color>",
            (_, 0) => $"0<color=red>({Show(curr_Status)})</color>",
            _ when change == 0 => Show(Target_Status),
            _ when change > 0 => $"{Show(Target_Status)}<color=#00FF2BFF>(+{Show(change)})</color>",
            _ => $"{Show(Target_Status)}<color=red>({Show(change)})</color>",
        };
        return $"{TextExtension.GetText(TextTableIndex)} {line}{(TextTableIndex == PercentWord ? "%" : "")}\n";

        static string Show(float value) => value.ToString("n0", CultureInfo.InvariantCulture);
    }

    /// <summary>Equipment in the bag of the character in play.</summary>
    public static t_equip_item? GetInventory(ItemUid invenuid) =>
        RecordHost.Player.inventory.Find(item => item.item_uid == invenuid);

    public static TBL.MonsterTable.Monster? GetMonsterTableData(int MonsterId) => TBL.MonsterTable.Monster.Map_.GetValueOrDefault(MonsterId);

    public static TBL.ItemTable.Item? GetItemTableData(int itemid) => TBL.ItemTable.Item.Map_.GetValueOrDefault(itemid);
}
