/*
 * Answers the skill pages' questions about cast skills from the level table and the player's
 * learnt list. RowOf is the shared lookup behind StepOf, Describe, DescribeGain and TriggerOf, and
 * Read turns a found row into a SkillStep. Nothing is cached here, so an answer reflects the
 * player record at the moment of the call.
 */
using DB;
using TBL.PlayerSkillLevel;
using UIExtension;
using SkillRow = TBL.PlayerSkill.Skill;

namespace Game;

internal sealed class ActiveSkills : ISkillSource
{
    public int HeldLevel(int skill)
    {
        foreach (var learnt in RecordHost.Player.skillList)
            if (learnt.id == skill) return learnt.level;
        return 0;
    }

    /// <summary>
    /// Counts rows, so it equals the highest level only while a skill's levels run from 1 without
    /// gaps.
    /// </summary>
    public int MostLevel(int skill) => Info.Array_.Count(row => row.PlayerSkillID == skill);

    /// <summary>
    /// The skill's first row in table order supplies the trigger for name and icon, whatever level
    /// is held.
    /// </summary>
    public SkillLook? LookOf(int skill) =>
        Array.Find(Info.Array_, row => row.PlayerSkillID == skill) is { } first && TBL.Skill.SkillInfo.Map_.TryGetValue(first.TriggerSkillID, out var info)
            ? new SkillLook(TextExtension.GetText(info.SkillName), info.skillIconResourcePath, SkillRow.Map_.GetValueOrDefault(skill)?.SkillLinkIconID ?? 0)
            : null;

    public SkillStep? StepOf(int skill, int level) => RowOf(skill, level) is { } row ? Read(row) : null;

    public SkillStep? OpenerOf(int skill)
    {
        foreach (var row in Info.Array_)
            if (row.OpenPlayerSkillID == skill) return Read(row);
        return null;
    }

    public string Describe(int skill, int level) =>
        RowOf(skill, level) is { } row ? TextExtension.GetText(row.SkillDetailDesc, SkillValues.Of(row)) : "";

    /// <summary>
    /// Without a row one level below, as at the first level, the gain is measured against an empty
    /// list.
    /// </summary>
    public string DescribeGain(int skill, int level) => RowOf(skill, level) is { } row
        ? TextExtension.GetText(row.SkillEnchantDesc, SkillValues.Gain(SkillValues.Added(row), RowOf(skill, level - 1) is { } below ? SkillValues.Added(below) : []))
        : "";

    /// <summary>What casts the skill as the character knows it: sets of the automatic fight are kept so. 0 for none.</summary>
    public static int TriggerOf(int skill) => RowOf(skill, Math.Max(1, ISkillSource.Active.HeldLevel(skill)))?.TriggerSkillID ?? 0;

    private static Info? RowOf(int skill, int level)
    {
        foreach (var row in Info.Array_)
            if (row.PlayerSkillID == skill && row.Level == level) return row;
        return null;
    }

    private static SkillStep Read(Info row) =>
        new(row.PlayerSkillID, row.Level, row.SkillLearnLevel, row.OpenPlayerSkillID, row.NeedSkillPoint, RecordHost.Player.GetSkillGold(row), row.SmallskillIconPath);
}
