using TBL.Guardian;

namespace Game;

/// <summary>A guardian's skill as screens show it.</summary>
public class UIGuardianSkillData
{
    /// <summary>0 when the skill has no row.</summary>
    public int nameTxtId;

    /// <summary>0 when the guardian has not learnt it.</summary>
    public int skillLevel;
    public int maxSkillLevel;
    public bool isActiveSkill = true;
    public string iconName = "";

    /// <summary>Of a guardian that nobody has.</summary>
    public bool isPreview;
    public Active? tblActive;
    public Passive? tblPassive;

    public bool isLearn => skillLevel > 0;

    public static UIGuardianSkillData MakeActiveSkillData(int activeId)
    {
        var row = Active.Map_.GetValueOrDefault(activeId);
        return new UIGuardianSkillData { skillLevel = 1, maxSkillLevel = 1, tblActive = row, nameTxtId = row?.ActiveName ?? 0, iconName = row?.ActiveIconResourcePath ?? "" };
    }

    /// <param name="skillLevel">At 0 it looks as it will at level 1.</param>
    public static UIGuardianSkillData MakePassiveSkillData(int passiveGroupId, int skillLevel)
    {
        var row = Passive.Map_.GetValueOrDefault(passiveGroupId + Math.Max(skillLevel, 1));
        return new UIGuardianSkillData
        {
            isActiveSkill = false,
            skillLevel = skillLevel,
            maxSkillLevel = Passive.GePassiveMaxLevel(passiveGroupId),
            tblPassive = row,
            nameTxtId = row?.PassiveName ?? 0,
            iconName = row?.PassiveIconResourcePath ?? "",
        };
    }
}
