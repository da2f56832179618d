using DB;
using Active = TBL.PlayerSkill.Skill;
using PassiveLevel = TBL.PlayerPassive.Info;

namespace Game;

public static partial class GameNotificationManager
{
    /// <summary>Whether a skill can be learned or raised now. The buttons ask every second, so nothing here takes memory.</summary>
    public static bool ShowSkillNotification()
    {
        var wearer = RecordHost.Player.class_type;
        foreach (var skill in Active.Array_)
            if (skill.ClassType == wearer && ISkillSource.Active.CanRaise(skill.PlayerSkillID)) return true;
        foreach (var passive in PassiveLevel.Array_)
            if (passive.Level == 1 && passive.ClassType == wearer && ISkillSource.Passive.CanRaise(passive.PassiveID)) return true;
        return false;
    }
}
