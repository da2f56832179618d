using DB;
using DB.game;
using Engine.UI;
using TBL.EnumStat;
using TBL.ItemOptionOpen;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>What all screens with options of equipment have in common.</summary>
public static class ItemOpenOptionUtility
{
    private const int NoStonesForThis = 10000005, NoStoneChosen = 10000006, AllLocked = 10000007, TooFewStones = 10000008;

    /// <summary>Writes an option as it is on a line; false, and nothing written, when there is none.</summary>
    public static bool SetOption(int optionId, int index, TextGraphic? txtName, TextGraphic? txtValue)
    {
        if (optionId < 1 || !OptionValue.Map_.TryGetValue(optionId, out var option) || !Info.Map_.TryGetValue(option.OptionType, out var stat)) return false;
        txtName.SetText(stat.GetStatName());
        txtValue.SetText(stat.GetStatValue(option.LineValue.ElementAtOrDefault(index)));
        txtValue.SetColor(Utility.HexToColor(option.TextColor));
        return true;
    }

    /// <summary>Whether options can be changed with these stones while some lines are kept; tells the player why not.</summary>
    public static bool CheckChangeOption(t_equip_item? equipItem, ContentsUseLink? tblStoneContentsUseLink, int optionLockCount)
    {
        if (equipItem is null) return false;
        var obstacle = FindObstacle(equipItem, tblStoneContentsUseLink, optionLockCount);
        if (obstacle > 0) Global.UIManager.OpenMsgPopup(obstacle);
        return obstacle == 0;
    }

    private static int FindObstacle(t_equip_item piece, ContentsUseLink? stone, int locked)
    {
        if (!OpenStoneInfo.Map_.TryGetValue(piece.GetGrade(), out var stones)) return NoStonesForThis;
        if (stone is null) return NoStoneChosen;
        var kind = stones.GetStoneItemIndex(stone.GetDisplayItemId());
        if (kind < 0) return NoStonesForThis;
        if (locked >= piece.option_open_value_id.Length) return AllLocked;
        var held = RecordHost.Player.consume_inventory.Where(stack => stone.Contains(stack.item_id)).Sum(stack => (long)stack.count);
        return held < stones.GetNeedStoneCount(kind, locked) ? TooFewStones : 0;
    }
}
