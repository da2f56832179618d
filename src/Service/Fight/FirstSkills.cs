using DB.game;
using TBL.VIP;
using Level = TBL.PlayerSkillLevel.Info;

namespace Service;

/// <summary>What every character of a class knows before anybody teaches it more.</summary>
internal static class FirstSkills
{
    public static void Learn(PCTables tables)
    {
        // Nobody teaches the later ones yet.
        foreach (var skill in TBL.PlayerSkill.Skill.Array_.Where(skill => skill.ClassType == tables.class_type))
            tables.skillList.Add(new t_skill_info { id = skill.PlayerSkillID, level = 1 });
        ChooseAutoSkills(tables);
        foreach (var passive in TBL.PlayerPassive.Info.Array_.Where(row => row.ClassType == tables.class_type && row is { Level: 1, PassiveOpenSkillType: ePassiveOpenSkillType.Evade }))
            tables.passiveList.Add(new t_passive_info { id = passive.PassiveID, level = 1 });
    }

    /// <summary>Forgets everything that took points, and gives them back.</summary>
    public static void Relearn(PCTables tables)
    {
        tables.skillList.Clear();
        tables.passiveList.Clear();
        tables.skillAutoSetInfoList.Clear();
        Learn(tables);
        (tables.skillPoint.use_point, tables.skillPoint.etc_use_point) = (0, 0);
    }

    /// <summary>No screen lets players choose yet which skills a character uses by itself: these are the first ones, as many as everybody may.</summary>
    private static void ChooseAutoSkills(PCTables tables)
    {
        if (!VIPInfo.Map_.TryGetValue(0, out var places)) return;
        var skills = tables.skillList.Select(static learnt => Array.Find(Level.Array_, row => row.PlayerSkillID == learnt.id && row.Level == learnt.level)?.TriggerSkillID ?? 0);
        foreach (var (type, count) in ((eSkillAutoSetType, int)[])[(eSkillAutoSetType.PVE, places.PVESlot), (eSkillAutoSetType.PVP, places.PVPSlot)])
        {
            var chosen = new t_skill_auto_set_info { type = type };
            skills.Take(Math.Min(count, chosen.id.Length)).ToArray().CopyTo(chosen.id, 0);
            tables.skillAutoSetInfoList.Add(chosen);
        }
    }
}
