using TBL.Buff;
using BuffRow = TBL.Buff.BuffInfo;

namespace Game;

/// <summary>A buff, or one that stands for its whole group.</summary>
internal readonly record struct ShownBuff(BuffRow Row, BuffInfo Info, Buff Buff, int Group)
{
    /// <summary>What is to be seen on a character: of each group that acts as one the buff that lasts longest, then all others.</summary>
    public static List<ShownBuff> Of(Commander character)
    {
        var groups = new List<ShownBuff>();
        var others = new List<ShownBuff>();
        foreach (var (info, buff) in character.Battle.BuffList)
        {
            if (info is null || buff is null || !BuffRow.Map_.TryGetValue(info.TableIDX, out var row) || row.BuffInfo_UI != eBuffInfoType.Default) continue;
            if (!BuffGroupInfo.Map_.TryGetValue(row.GroupID, out var group) || !group.isGroupInfoUse)
            {
                others.Add(new ShownBuff(row, info, buff, 0));
                continue;
            }
            var shown = new ShownBuff(row, info, buff, row.GroupID);
            var known = groups.FindIndex(other => other.Group == row.GroupID);
            if (known < 0) groups.Add(shown);
            else if (info.endTime > groups[known].Info.endTime) groups[known] = shown;
        }
        groups.AddRange(others);
        return groups;
    }
}
