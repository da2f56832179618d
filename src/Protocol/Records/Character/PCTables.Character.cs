using TBL.AchievementTable;

namespace DB.game;

public partial class PCTables
{
    public t_character CurrentCharacter => character;
    public ulong character_uid => character.character_uid;
    public eCharacterClassType class_type => character.class_type;
    public string name => character_name.name;

    /// <summary>The balance in a currency.</summary>
    public long GetCostType(eCostType type)
    {
        foreach (var balance in cost)
            if (balance.type == type) return balance.value;
        return 0;
    }

    /// <summary>Every lock in the world and on the screens asks for this, so it takes no memory.</summary>
    public bool ClearQuest(int questID)
    {
        foreach (var active in quest)
            if (active.id == questID && active.completed) return true;
        foreach (var block in quest_clear)
            if (block.quest_id.Contains(questID)) return true;
        return false;
    }

    /// <summary>
    /// The quest that leads to a person, if he still has something to say on it. Of several, main quests come before events and these
    /// before sub-quests. Both sides ask this, so it does not depend on the order of the rows.
    /// </summary>
    public t_quest? FindQuestOf(int person)
    {
        t_quest? found = null;
        foreach (var held in quest)
        {
            if (held is not { completed: false, tbl_quest: { } group, tbl_questTask: { TargetType: eQuestTargetType.Npc } task } || task.TargetID != person) continue;
            if (task.ObjectiveType == eQuestObjectiveTargetType.NPC_Conversation && held.IsTaskComplete) continue;
            if (found is null || (group.QuestType, held.id).CompareTo((found.tbl_quest!.QuestType, found.id)) < 0) found = held;
        }
        return found;
    }

    public bool IsRewardsAchievement() => achievement.Exists(HasReward);

    public int GetRemainAchievementRewardCount() => achievement.Count(HasReward);

    private static bool HasReward(t_achievement achievement) => achievement is { is_completed: true, is_reward: false }
        && Achievement.Map_.GetValueOrDefault(achievement.achievement_id) is { IsAllClear: true };
}
