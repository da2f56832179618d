using DB;
using TBL.VIP;
using Active = TBL.PlayerSkill.Skill;
using ActiveLevel = TBL.PlayerSkillLevel.Info;
using PassiveLevel = TBL.PlayerPassive.Info;

namespace Game;

// Skills that can be learned or raised now. The buttons ask every second, so nothing here takes memory.
public static partial class GameNotificationManager
{
    public static bool ShowSkillNotification()
    {
        var wearer = RecordHost.Player.class_type;
        foreach (var skill in Active.Array_)
            if (skill.ClassType == wearer && ShowSkillNotification(skill.PlayerSkillID, true, LevelOfActive(skill.PlayerSkillID))) return true;
        foreach (var passive in PassiveLevel.Array_)
            if (passive.Level == 1 && passive.ClassType == wearer && ShowSkillNotification(passive.PassiveID, false, LevelOfPassive(passive.PassiveID))) return true;
        return false;
    }

    /// <summary>Whether a skill is open and can go one level up.</summary>
    /// <param name="skillLevel_">0 while it is not learned.</param>
    public static bool ShowSkillNotification(int skillID_, bool isActiveSkill_, int skillLevel_) =>
        (isActiveSkill_ ? IsActiveOpen(skillID_) : IsPassiveOpen(skillID_)) && _ShowSkillNotification(skillID_, isActiveSkill_, skillLevel_);

    /// <summary>Whether the character has the level and the means for a skill's next level.</summary>
    public static bool _ShowSkillNotification(int skillID_, bool isActiveSkill_, int skillLevel_)
    {
        var vip = VIPInfo.Map_.GetValueOrDefault(RecordHost.Player.vipInfo.level);
        if (isActiveSkill_)
        {
            foreach (var next in ActiveLevel.Array_)
                if (next.PlayerSkillID == skillID_ && next.Level == skillLevel_ + 1)
                    return CanLearn(next.SkillLearnLevel, next.NeedSkillPoint, next.NeedGold, vip?.PlayerSkillNeedGoldRatio);
        }
        else
        {
            foreach (var next in PassiveLevel.Array_)
                if (next.PassiveID == skillID_ && next.Level == skillLevel_ + 1)
                    return CanLearn(next.SkillLearnLevel, next.NeedSkillPoint, next.NeedGold, vip?.PlayerPassiveNeedGoldRatio);
        }
        return false;
    }

    private static bool CanLearn(int level, int points, int gold, float? goldRatio) =>
        RecordHost.Player.IsAvailableLearnSkill(level, points, (int)((goldRatio ?? 1) * gold));

    /// <summary>Some skills open when another one reaches a level.</summary>
    private static bool IsActiveOpen(int skill)
    {
        foreach (var opener in ActiveLevel.Array_)
            if (opener.OpenPlayerSkillID == skill) return LevelOfActive(opener.PlayerSkillID) >= opener.Level;
        return true;
    }

    private static bool IsPassiveOpen(int passive)
    {
        foreach (var opener in PassiveLevel.Array_)
            if (opener.OpenPassiveID == passive) return LevelOfPassive(opener.PassiveID) >= opener.Level;
        return true;
    }

    private static int LevelOfActive(int skill)
    {
        foreach (var learned in RecordHost.Player.skillList)
            if (learned.id == skill) return learned.level;
        return 0;
    }

    private static int LevelOfPassive(int passive)
    {
        foreach (var learned in RecordHost.Player.passiveList)
            if (learned.id == passive) return learned.level;
        return 0;
    }
}
