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

    public bool IsRewardsAchievement() => achievement.Exists(HasReward);

    public int GetRemainAchievementRewardCount() => achievement.Count(HasReward);

    private static bool HasReward(t_achievement achievement) => achievement is { is_completed: true, is_reward: false }
        && Achievement.Map_.GetValueOrDefault(achievement.achievement_id) is { IsAllClear: true };
}
