using TBL.AchievementTable;

namespace DB.game;

public partial class PCTables
{
    public t_character CurrentCharacter => character;
    public ulong character_uid => character.character_uid;
    public eCharacterClassType class_type => character.class_type;
    public string name => character_name.name;

    /// <summary>The balance in a currency.</summary>
    public long GetCostType(eCostType type) => cost.Find(balance => balance.type == type)?.value ?? 0;

    public bool ClearQuest(int questID) =>
        quest.Exists(active => active.id == questID && active.completed) || quest_clear.Exists(block => block.quest_id.Contains(questID));

    public bool IsRewardsAchievement() => achievement.Exists(HasReward);

    public int GetRemainAchievementRewardCount() => achievement.Count(HasReward);

    private static bool HasReward(t_achievement achievement) => achievement is { is_completed: true, is_reward: false }
        && Achievement.Map_.GetValueOrDefault(achievement.achievement_id) is { IsAllClear: true };
}
