/*
 * Answers the same questions as ActiveSkills for passive skills, with levels and costs from Info,
 * name and icon from UIInfo, and held levels from the player's passiveList. RowOf finds the row of
 * a level and Read turns it into a SkillStep.
 */
using DB;
using TBL.PlayerPassive;
using UIExtension;

namespace Game;

internal sealed class PassiveSkills : ISkillSource
{
    public int HeldLevel(int skill)
    {
        foreach (var learnt in RecordHost.Player.passiveList)
            if (learnt.id == skill) return learnt.level;
        return 0;
    }

    /// <summary>Their rows begin with level 0.</summary>
    public int MostLevel(int skill) => Info.Array_.Count(row => row.PassiveID == skill) - 1;

    /// <summary>
    /// Looks are keyed by the skill itself, so no level row is needed to find one.
    /// </summary>
    public SkillLook? LookOf(int skill) =>
        UIInfo.Map_.TryGetValue(skill, out var row) ? new SkillLook(TextExtension.GetText(row.SkillName), row.skillIconResourcePath, row.SkillLinkIconID) : null;

    public SkillStep? StepOf(int skill, int level) => RowOf(skill, level) is { } row ? Read(row) : null;

    public SkillStep? OpenerOf(int skill)
    {
        foreach (var row in Info.Array_)
            if (row.OpenPassiveID == skill) return Read(row);
        return null;
    }

    public string Describe(int skill, int level) =>
        RowOf(skill, level) is { } row ? TextExtension.GetText(row.PassiveDetailDesc, SkillValues.Of(row)) : "";

    /// <summary>
    /// Level 1 is compared with the row of level 0; only a level without a row below it is compared
    /// with an empty list.
    /// </summary>
    public string DescribeGain(int skill, int level) => RowOf(skill, level) is { } row
        ? TextExtension.GetText(row.PassiveEnchantDesc, SkillValues.Gain(SkillValues.Added(row), RowOf(skill, level - 1) is { } below ? SkillValues.Added(below) : []))
        : "";

    private static Info? RowOf(int skill, int level)
    {
        foreach (var row in Info.Array_)
            if (row.PassiveID == skill && row.Level == level) return row;
        return null;
    }

    /// <summary>
    /// The icon path stays empty, so a passive level shows no mark.
    /// </summary>
    private static SkillStep Read(Info row) =>
        new(row.PassiveID, row.Level, row.SkillLearnLevel, row.OpenPassiveID, row.NeedSkillPoint, RecordHost.Player.GetSkillGold(row), "");
}
