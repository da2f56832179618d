namespace TBL.VIP;

public sealed partial class VIPInfo
{
    /// <summary>How many skills of the automatic fight a character may choose: each level adds some.</summary>
    /// <param name="vipLevel">None for the most that anybody may.</param>
    public static int CountSkillPlaces(eSkillAutoSetType type, int? vipLevel = null)
    {
        var count = 0;
        foreach (var row in Array_)
            if (vipLevel is null || row.VIPLevel <= vipLevel) count += type == eSkillAutoSetType.PVE ? row.PVESlot : row.PVPSlot;
        return count;
    }
}
