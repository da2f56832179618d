using TBL.ItemOptionOpen;

/// <summary>The experience that opens the option lines of a piece.</summary>
public static class TBLOptionExpInfo
{
    public static int GetMaxExp(this OpenExpInfo tblOpenExpInfo) => tblOpenExpInfo.OpenNeedEXP.Sum();

    /// <summary>How many lines the experience opens.</summary>
    public static int GetOptionCount(this OpenExpInfo tblOpenExpInfo, int accumulatedExp)
    {
        var (count, needed) = (0, 0);
        foreach (var exp in tblOpenExpInfo.OpenNeedEXP)
        {
            needed += exp;
            if (needed <= accumulatedExp) count++;
        }
        return count;
    }

    /// <summary>Whether the experience suffices for the first line that has no option yet.</summary>
    public static bool CheckOpenOptionNeedExp(this OpenExpInfo tblOpenExpInfo, int equipItemAccumulatedExp, int[]? optionId)
    {
        var needed = 0;
        var lines = Math.Min(tblOpenExpInfo.OpenNeedEXP.Length, optionId?.Length ?? 0);
        for (var line = 0; line < lines; line++)
        {
            needed += tblOpenExpInfo.OpenNeedEXP[line];
            if (optionId![line] <= 0) return needed <= equipItemAccumulatedExp;
        }
        return false;
    }

    /// <summary>The experience that a piece gives when it is used up for another.</summary>
    public static int GetGiveExp(this OpenExpInfo tblOpenExpInfo, int accumulatedExp) =>
        (int)MathF.Ceiling(tblOpenExpInfo.GiveEXPPercentage * accumulatedExp) + tblOpenExpInfo.GiveBasicEXP;
}
