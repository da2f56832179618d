/*
 * Builds a commander's skill list from the tables. Both list-building overloads empty
 * owner.Battle.skills, turn each id into a SkillInfo through the single-id Create, and wrap it in
 * a Skill with Bind. ApplySkillInfo does the lookups and overwrites the info in place, so it can
 * also refresh one that is already in use.
 */
using AI;
using CharacterSystem;
using TBL.BattleConditionTable;
using TBL.Skill;
using UIExtension;
using LevelRow = TBL.PlayerSkillLevel.Info;
using PlayerSkillRow = TBL.PlayerSkill.Skill;
using SkillRow = TBL.Skill.SkillInfo;

namespace Game;

/// <summary>Gives characters their skills.</summary>
public static class SkillInfoHelper
{
    /// <summary>None when the tables lack the skill.</summary>
    public static SkillInfo? Create(Commander? owner, int tableIDX)
    {
        if (!SkillRow.Map_.ContainsKey(tableIDX)) return null;
        var info = new SkillInfo { TableIDX = tableIDX };
        // With a null owner this returns at once, and the info comes back with nothing but its
        // TableIDX set.
        ApplySkillInfo(owner, info);
        return info;
    }

    /// <summary>The skills of these rows. One that a negative number names is kept free, so that the others keep their places.</summary>
    public static void Create(Commander owner, IReadOnlyList<int> tableIDXs)
    {
        owner.Battle.skills.Clear();
        // An unknown id that is not negative adds no entry, so later skills move up. If 101 and
        // 102 are in the tables, [101, -1, 102] gives three entries; were 101 missing, it would
        // give two.
        foreach (var id in tableIDXs)
            if (Create(owner, id) is { } info) owner.Battle.skills.Add(Bind(owner, info));
            else if (id < 0) owner.Battle.skills.Add(new Skill());
    }

    /// <summary>All skills of a class, for a posture.</summary>
    public static void Create(Commander owner, eCharacterClassType classType, eCharacterPostureType posture)
    {
        // The posture filters nothing here: the class's rows are added whatever their posture, and
        // Skill.CheckPostureType compares each with this field later.
        owner.characterPosture = posture;
        owner.Battle.skills.Clear();
        if (classType == eCharacterClassType.None)
        {
            Log.Error($"{owner.Name} has no class, so it has no skills.");
            return;
        }
        foreach (var row in SkillRow.Array_)
            if (row.ClassType == classType && Create(owner, row.Skill_ID) is { } info) owner.Battle.skills.Add(Bind(owner, info));
    }

    /// <summary>Reads the rows of a skill anew.</summary>
    public static void ApplySkillInfo(Commander? owner, SkillInfo? skillInfo)
    {
        if (owner == null || skillInfo is null || !SkillRow.Map_.TryGetValue(skillInfo.TableIDX, out var row)) return;
        skillInfo._tblSkill = row;
        // Without a trigger, and likewise without an icon path below, the earlier values stay when
        // an info is applied a second time.
        if (row.Trigger_ID > 0)
        {
            var trigger = TriggerName.Of(row.triggerName);
            (skillInfo.TriggerNameHash, skillInfo.triggerIndex) = (TextHash.Of(trigger.Letters), trigger.Number);
        }
        if (row.skillIconResourcePath.Length > 0)
            skillInfo.skillIcon = Global.UIManager.GetIconSpriteAtlas(Const.Atlas.Hud, row.skillIconResourcePath, pooling: true);
        skillInfo.skillName = TextExtension.GetText(row.SkillName);
        skillInfo.desc = TextExtension.GetMessageText(row.SkillDesc);
        ReadConditions(skillInfo, row);
        skillInfo._tblSummon = row.Summon_ID > 0 ? Summon.Map_.GetValueOrDefault(row.Summon_ID) : null;
        skillInfo.isSummonSkill = skillInfo._tblSummon is not null;
        skillInfo._tbleIndicator = row.IndicatorType == eIndicatorType.None ? null : Indicator.Map_.GetValueOrDefault(row.Skill_ID);
        // A player's skill is found by way of its levels: the first level row that triggers this
        // skill names the player row. Without such a level the field is left as it was.
        if (Array.Find(LevelRow.Array_, level => level.TriggerSkillID == row.Skill_ID) is { } level)
            skillInfo._tblPlayerSkill = PlayerSkillRow.Map_.GetValueOrDefault(level.PlayerSkillID);
    }

    private static void ReadConditions(SkillInfo skillInfo, SkillRow row)
    {
        // Emptied first, or reading the rows anew would list each condition twice. An unknown
        // group leaves the list empty.
        skillInfo.battleConditionList.Clear();
        if (!BattleConditionInfoGroup.Map_.TryGetValue(row.BattleConditionInfoGroup, out var group)) return;
        foreach (var id in group.battleCondition_Info)
            if (BattleConditionInfo.Map_.TryGetValue(id, out var condition))
                skillInfo.battleConditionList.Add(new BattleCondition
                {
                    conditionType = condition.conditionType,
                    compareType = condition.compareType,
                    compareValue = condition.compareValue,
                });
    }

    private static Skill Bind(Commander owner, SkillInfo info)
    {
        var skill = new Skill();
        // The info must be filled by now: applying it runs Skill.Reset, which finds the attack by
        // the row's trigger name and takes the number of charges from the player row.
        skill.ApplyActionTask(owner, info);
        return skill;
    }
}
