using DB.game;
using TBL.PlayerSkill;
using TBL.PlayerSkillLevel;
using TBL.VIP;
using PassiveLevel = TBL.PlayerPassive.Info;

namespace Service;

// What a character learns, and the order in which it uses it by itself.
internal sealed partial class Hand
{
    /// <summary>Learns a skill of the own class, or its next level, and pays for it.</summary>
    public void RaiseSkill(int id)
    {
        Need(Skill.Map_.TryGetValue(id, out var skill) && skill.ClassType == Tables.class_type);
        var learnt = Tables.skillList.Find(learnt => learnt.id == id);
        var next = Need(Array.Find(Info.Array_, row => row.PlayerSkillID == id && row.Level == (learnt?.level ?? 0) + 1));
        var opener = Array.Find(Info.Array_, row => row.OpenPlayerSkillID == id);
        Need(opener == null || Tables.skillList.Exists(other => other.id == opener.PlayerSkillID && other.level >= opener.Level));
        PayForSkill(next.SkillLearnLevel, next.NeedSkillPoint, Tables.GetSkillGold(next));
        if (learnt == null)
        {
            Tables.skillList.Add(learnt = new t_skill_info { id = id });
            UseByItself(next.TriggerSkillID);
        }
        learnt.level++;
    }

    /// <summary>The same of what works by itself.</summary>
    public void RaisePassive(int id)
    {
        var learnt = Tables.passiveList.Find(learnt => learnt.id == id);
        var next = Need(Array.Find(PassiveLevel.Array_, row => row.PassiveID == id && row.ClassType == Tables.class_type && row.Level == (learnt?.level ?? 0) + 1));
        var opener = Array.Find(PassiveLevel.Array_, row => row.OpenPassiveID == id);
        Need(opener == null || Tables.passiveList.Exists(other => other.id == opener.PassiveID && other.level >= opener.Level));
        PayForSkill(next.SkillLearnLevel, next.NeedSkillPoint, Tables.GetSkillGold(next));
        if (learnt == null) Tables.passiveList.Add(learnt = new t_passive_info { id = id });
        learnt.level++;
    }

    /// <param name="skills">As many as the character has places for, each of them learnt. One may stand there several times.</param>
    public void ChooseAutoSkills(eSkillAutoSetType type, List<int> skills)
    {
        Need(type is eSkillAutoSetType.PVE or eSkillAutoSetType.PVP && skills.Count <= VIPInfo.CountSkillPlaces(type, Tables.vipInfo.level));
        Need(skills.TrueForAll(trigger => Array.Exists(Info.Array_, row => row.TriggerSkillID == trigger && Tables.skillList.Exists(learnt => learnt.id == row.PlayerSkillID && learnt.level >= row.Level))));
        var chosen = Tables.skillAutoSetInfoList.Find(set => set.type == type);
        if (chosen == null) Tables.skillAutoSetInfoList.Add(chosen = new t_skill_auto_set_info { type = type });
        Need(skills.Count <= chosen.id.Length);
        Array.Clear(chosen.id);
        skills.CopyTo(chosen.id);
    }

    /// <summary>As long as the automatic fight has places left, nobody has to tell it what he has learnt.</summary>
    private void UseByItself(int trigger)
    {
        foreach (var set in Tables.skillAutoSetInfoList)
        {
            var places = Math.Min(VIPInfo.CountSkillPlaces(set.type, Tables.vipInfo.level), set.id.Length);
            if (Array.IndexOf(set.id, 0, 0, places) is >= 0 and var free) set.id[free] = trigger;
        }
    }

    private void PayForSkill(int level, int points, int gold)
    {
        Need(Tables.character.level >= level && Tables.GetRemainSkillPoint() >= points);
        Tables.skillPoint.use_point += (short)points;
        Pay(eCostType.Gold, gold);
    }
}
