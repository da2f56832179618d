using TBL.ItemOptionOpen;

namespace DB.game;

public partial class t_equip_item
{
    private OpenExpInfo? _tbl_OpenExpInfo;

    /// <summary>What opening options costs at the item's grade.</summary>
    public OpenExpInfo? tblOpenExpInfo => OpenExpInfo.Find(GetGrade(), ref _tbl_OpenExpInfo);

    /// <summary>The experience in the item: spent on its open lines and gathered for the next.</summary>
    public int accumulatedExp
    {
        get
        {
            var exp = option_open_exp;
            ReadOnlySpan<int> needed = tblOpenExpInfo?.OpenNeedEXP;
            foreach (var line in needed[..Math.Min(GetOpenOptionCount(), needed.Length)]) exp += line;
            return exp;
        }
    }

    /// <summary>The experience that the item gives when it is used up for another.</summary>
    public int giveExp => tblOpenExpInfo?.GetGiveExp(accumulatedExp) ?? 0;

    public int GetOpenOptionCount()
    {
        var closed = Array.FindIndex(option_open_value_id, option => option <= 0);
        return closed < 0 ? option_open_value_id.Length : closed;
    }

    public bool IsPossibleOpenOption() => tbl_equip is { LineOptionGroup.Length: > 0 } && tblOpenExpInfo is { OpenNeedEXP.Length: > 0 };

    /// <summary>Options can be exchanged once all lines are open.</summary>
    public bool IsPossibleOptionChange() => tbl_equip is { UseOptionChange: true }
        && option_open_value_id.Length > 0 && Array.TrueForAll(option_open_value_id, option => option > 0);
}
