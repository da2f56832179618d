/*
 * Translates between the enums in which quests, missions and achievements name the same events.
 * ForMissions reads a dictionary that is built once by matching enum names, with s_otherNames
 * supplying those that differ, while ForAchievements is a plain switch. Hand.Tally uses the former
 * to count one event for missions and achievements alike.
 */
namespace Service;

/// <summary>Quests, missions and achievements count the same things, each with names of their own.</summary>
internal static class MissionKinds
{
    /// <summary>
    /// Must stay above s_missions: static fields are set in the order they are written, and the
    /// other would find null here. Each value is what follows "Mission_" in the mission's enum.
    /// </summary>
    private static readonly Dictionary<eAchievementType, string> s_otherNames = new()
    {
        [eAchievementType.Entrance_GameMode_Count] = "GameMode_Entrance",
        [eAchievementType.CompleteGame_GameMode_Count] = "GameMode_Complete_Count",
        [eAchievementType.WinGame_GameMode_Count] = "GameMode_Win_Count",
        [eAchievementType.GuardianEquip] = "Guardian_Equip",
        [eAchievementType.GuardianLevelUp] = "Guardian_Level_Up",
        [eAchievementType.GuardianGradeUp] = "Guardian_Grade_Up",
        [eAchievementType.GuardianEnchant] = "Guardian_Enchant",
    };

    /// <summary>
    /// GuardianEquip is looked for as "Mission_Guardian_Equip", and Dungeon_Clear, which has no
    /// other name, as "Mission_Dungeon_Clear". A name that does not parse gives the enum's default
    /// without an error, so a misspelt one goes unnoticed. Two achievement types of equal value
    /// would make ToDictionary throw.
    /// </summary>
    private static readonly Dictionary<eAchievementType, eMissionObjectType> s_missions = Enum.GetValues<eAchievementType>()
        .ToDictionary(static what => what, static what => Enum.TryParse("Mission_" + s_otherNames.GetValueOrDefault(what, what.ToString()), out eMissionObjectType found) ? found : default);

    /// <summary>What missions call it; none when no mission counts it.</summary>
    public static eMissionObjectType ForMissions(eAchievementType what) => s_missions.GetValueOrDefault(what);

    /// <summary>What achievements call the task of a quest; none for hunts, talks and ways, which are told apart where they happen.</summary>
    public static eAchievementType ForAchievements(eQuestObjectiveTargetType what) => what switch
    {
        eQuestObjectiveTargetType.DungeonClear => eAchievementType.Dungeon_Clear,
        eQuestObjectiveTargetType.ItemMake => eAchievementType.Item_Make_Item_Count,
        eQuestObjectiveTargetType.ItemEnchant => eAchievementType.Item_Enchant_Count,
        eQuestObjectiveTargetType.ItemLevelup => eAchievementType.Item_LevelUp_Count,
        eQuestObjectiveTargetType.ItemGemEquip => eAchievementType.Item_Equip_Gem_Count,
        eQuestObjectiveTargetType.ItemGemSocketChange => eAchievementType.Item_Gem_Type_Change_Count,
        eQuestObjectiveTargetType.ItemOptionOpen => eAchievementType.Item_Option_Open_Count,
        eQuestObjectiveTargetType.GuardianEquipment => eAchievementType.GuardianEquip,
        eQuestObjectiveTargetType.GuardianLevelUp => eAchievementType.GuardianLevelUp,
        eQuestObjectiveTargetType.GuardianGradeUp => eAchievementType.GuardianGradeUp,
        eQuestObjectiveTargetType.GuardianEnchant => eAchievementType.GuardianEnchant,
        eQuestObjectiveTargetType.PvP_Total_Kill_Quantity => eAchievementType.PvP_Total_Kill_Quantity,
        eQuestObjectiveTargetType.PvP_ClassType_Kill_Quantity => eAchievementType.PvP_ClassType_Kill_Quantity,
        _ => eAchievementType.NONE,
    };
}
