/*
 * Fills a character's lists of skills, passives and automatic skills from the static tables. Learn
 * gives what is free, CatchUp spends points on what the level allows, and Relearn empties the
 * lists and lets Learn begin anew. Learn adds without looking for what is there, so it needs empty
 * lists. ChooseAutoSkills picks from the skills learnt by then, so Learn and CatchUp call it last.
 */
using DB.game;
using TBL.PlayerSkill;
using TBL.VIP;
using Level = TBL.PlayerSkillLevel.Info;
using PassiveLevel = TBL.PlayerPassive.Info;

namespace Service;

/// <summary>What characters know before they choose for themselves.</summary>
internal static class FirstSkills
{
    /// <summary>Teaches what costs no points.</summary>
    public static void Learn(PCTables tables)
    {
        foreach (var (skill, first) in SkillsOf(tables))
            if (first is { SkillLearnLevel: <= 1, NeedSkillPoint: 0 }) tables.skillList.Add(new t_skill_info { id = skill.PlayerSkillID, level = 1 });
        foreach (var passive in PassiveLevel.Array_)
            if (passive.ClassType == tables.class_type && passive is { Level: 1, PassiveOpenSkillType: ePassiveOpenSkillType.Evade })
                tables.passiveList.Add(new t_passive_info { id = passive.PassiveID, level = 1 });
        ChooseAutoSkills(tables);
    }

    /// <summary>For a character that begins at a later level: it has learnt each skill as soon as it could.</summary>
    public static void CatchUp(PCTables tables)
    {
        foreach (var (skill, first) in SkillsOf(tables))
        {
            if (tables.skillList.Exists(learnt => learnt.id == skill.PlayerSkillID) || first.SkillLearnLevel > tables.character.level) continue;
            // Ends the pass rather than skipping: with 1 point left, a skill for 2 stops it even
            // if one for 1 follows.
            if (tables.GetRemainSkillPoint() < first.NeedSkillPoint) break;
            tables.skillList.Add(new t_skill_info { id = skill.PlayerSkillID, level = 1 });
            tables.skillPoint.use_point += (short)first.NeedSkillPoint;
        }
        // ChooseAutoSkills appends one set for each type, so sets made earlier would otherwise
        // stand there beside the new ones.
        tables.skillAutoSetInfoList.Clear();
        ChooseAutoSkills(tables);
    }

    /// <summary>Forgets everything that took points, and gives them back.</summary>
    public static void Relearn(PCTables tables)
    {
        // Has to be gathered before the lists are emptied. What is found here comes back at level
        // 1, however far it was raised.
        var free = tables.passiveList.FindAll(learnt => StatSources.FindPassive(tables.class_type, learnt.id, 1) is { NeedSkillPoint: 0 });
        tables.skillList.Clear();
        tables.passiveList.Clear();
        tables.skillAutoSetInfoList.Clear();
        Learn(tables);
        // Learn may have taught some of these already, and a passive must not be listed twice.
        foreach (var passive in free)
            if (!tables.passiveList.Exists(learnt => learnt.id == passive.id)) tables.passiveList.Add(new t_passive_info { id = passive.id, level = 1 });
        (tables.skillPoint.use_point, tables.skillPoint.etc_use_point) = (0, 0);
    }

    /// <summary>
    /// Pairs each skill of the class with its row for level 1, in table order; a skill without such
    /// a row is left out.
    /// </summary>
    private static IEnumerable<(Skill Skill, Level First)> SkillsOf(PCTables tables) =>
        from skill in Skill.Array_
        where skill.ClassType == tables.class_type
        let first = Array.Find(Level.Array_, row => row.PlayerSkillID == skill.PlayerSkillID && row.Level == 1)
        where first != null
        select (skill, first);

    /// <summary>The first ones, as many as the character has places for, until the player chooses others.</summary>
    private static void ChooseAutoSkills(PCTables tables)
    {
        var skills = SkillsOf(tables).Where(known => tables.skillList.Exists(learnt => learnt.id == known.Skill.PlayerSkillID)).Select(static known => known.First.TriggerSkillID);
        foreach (var type in (eSkillAutoSetType[])[eSkillAutoSetType.PVE, eSkillAutoSetType.PVP])
        {
            var chosen = new t_skill_auto_set_info { type = type };
            // Both bounds count: with 4 places, an array of 6 and 2 skills learnt, two triggers
            // are copied, and Hand.UseByItself later looks for a 0 among the first 4.
            skills.Take(Math.Min(VIPInfo.CountSkillPlaces(type, tables.vipInfo.level), chosen.id.Length)).ToArray().CopyTo(chosen.id, 0);
            tables.skillAutoSetInfoList.Add(chosen);
        }
    }
}
