/// <summary>What ends a step of the tutorial.</summary>
public enum eTutorialConditionType : byte
{
    None = 0,
    OpenUI = 1,
    CloseUI = 2,
    QuestActive = 3,
    QuestComplete = 4,
    TouchTutorial = 5,
    OpenContentsUI = 6,
    SelectGuardianSlot = 7,
    UseGuardian = 8,
    SelectSkillSlot = 9,
    SkillLevelUp = 10,
    /// <summary>
    /// No member has the value 11, nor 18 or 19, so adding one to a condition does not always give
    /// another condition.
    /// </summary>
    SkillEquipPageOpen = 12,
    SelectAutoSkillSlot = 13,
    SetAutoSkill = 14,
    SaveAutoSkill = 15,
    GuardianGrowthPageOpen = 16,
    SelectMakeItem = 17,
    SelectEtcMakeCategory = 20,
    SelectQuestSlot = 21,
}
