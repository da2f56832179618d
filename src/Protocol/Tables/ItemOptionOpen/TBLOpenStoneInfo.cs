using TBL.ItemOptionOpen;
using TBL.ItemTable;

/// <summary>The stones that changing the options of a piece takes.</summary>
public static class TBLOpenStoneInfo
{
    /// <summary>How many stones of a kind a change takes that keeps some lines.</summary>
    public static int GetNeedStoneCount(this OpenStoneInfo tblOpenStoneInfo, int index, int optionLockCount)
    {
        var count = tblOpenStoneInfo.DefaultNeedCount.ElementAtOrDefault(index);
        if (count < 1) return 0;
        return count + optionLockCount switch
        {
            1 => tblOpenStoneInfo.One_LockAddNeedCount.ElementAtOrDefault(index),
            2 => tblOpenStoneInfo.Two_LockAddCount.ElementAtOrDefault(index),
            _ => 0,
        };
    }

    /// <summary>The kind of stone that an item counts as, or -1.</summary>
    public static int GetStoneItemIndex(this OpenStoneInfo? tblOpenStoneInfo, int displayStoneItemId)
    {
        var kinds = tblOpenStoneInfo?.DefaultNeedRequireContentsUseLinkID ?? [];
        for (var i = 0; i < kinds.Length; i++)
            if (ContentsUseLink.Map_.TryGetValue(kinds[i], out var material) && material.Contains(displayStoneItemId)) return i;
        return -1;
    }
}
