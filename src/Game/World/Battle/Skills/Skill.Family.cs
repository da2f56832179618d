using SkillRow = TBL.PlayerSkill.Skill;

namespace Game;

// How skills hang together: links of a chain share a button, and some skills gather points for another.
public sealed partial class Skill
{
    /// <summary>What other skills have gathered for this one.</summary>
    public int StackPoint { get; private set; }

    /// <summary>0 when it has not been learnt.</summary>
    public int GetFirstSkillID() => Row is { PlayerSkillFamilyID: var family } && FindLink(family, 1) is { } first
        ? LearntSkills.LevelOf(Owner, first.PlayerSkillID)?.TriggerSkillID ?? 0
        : 0;

    /// <summary>The next link of the chain; after the last one that has been learnt comes the first. −1 when there is no chain.</summary>
    public int GetNextSkillID()
    {
        if (Row is not { PlayerSkillFamilyID: var family, SkillLinkCount: var link }) return -1;
        var links = CountLearnt(family);
        if (links <= 1 || FindLink(family, link % links + 1) is not { } next) return -1;
        return LearntSkills.LevelOf(Owner, next.PlayerSkillID)?.TriggerSkillID ?? -1;
    }

    /// <summary>Others gather points for it.</summary>
    public bool IsUsingStackPoint() => Row is { } row && row.StackID == row.PlayerSkillID;

    public void AddStackPoint(int point)
    {
        if (IsUsingStackPoint()) StackPoint = Math.Min(Row!.StackPoint, StackPoint + point);
    }

    /// <summary>Enough has been gathered, or it needs nothing.</summary>
    public bool CheckStackPoint() => !IsUsingStackPoint() || StackPoint >= Row!.StackPoint;

    public void UseStackPoint()
    {
        if (IsUsingStackPoint()) StackPoint = 0;
    }

    private static SkillRow? FindLink(short family, int link)
    {
        foreach (var row in SkillRow.Array_)
            if (row.PlayerSkillFamilyID == family && row.SkillLinkCount == link) return row;
        return null;
    }

    private int CountLearnt(short family)
    {
        var count = 0;
        foreach (var learnt in LearntSkills.Of(Owner))
            if (learnt.level > 0 && SkillRow.Map_.TryGetValue(learnt.id, out var row) && row.PlayerSkillFamilyID == family) count++;
        return count;
    }
}
