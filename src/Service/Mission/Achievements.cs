using DB.game;
using TBL.AchievementTable;

namespace Service;

/// <summary>The achievements of a character. Their steps count on from each other, but each begins only when the last one's reward is taken.</summary>
internal sealed class Achievements(Deed deed, PCTables tables)
{
    public void Count(eAchievementType what, long count = 1, params ReadOnlySpan<int> facts)
    {
        foreach (var row in Achievement.Array_)
            if (row.AchievementType == what && (row.TypeArgument <= 0 || facts.Contains(row.TypeArgument))) Set(row, StateOf(what) ?? Find(row)?.count + count ?? count);
    }

    /// <summary>Counts what a character is, also for achievements that came into the game after it.</summary>
    public void Look()
    {
        foreach (var what in Achievement.Array_.Select(static row => row.AchievementType).Distinct())
            if (StateOf(what) != null) Count(what);
    }

    /// <param name="all">Also the rewards of later steps that are reached already; what has none is passed over.</param>
    /// <returns>The numbers of the rewards.</returns>
    public IEnumerable<int> Claim(int id, bool all)
    {
        var row = Need(Achievement.Map_.GetValueOrDefault(id), eSERVER_ERROR.NO_EXIST_ACHIEVEMENT_DATA);
        var held = Find(row);
        Need(all || held is { is_completed: true, is_reward: false });
        while (held is { is_completed: true, is_reward: false })
        {
            yield return row.RewardID[held.level];
            (held.is_reward, held.update_date) = (true, deed.Now);
            GoOn(row, held);
            if (!all) break;
        }
    }

    /// <summary>What the character is, where an achievement asks for that and not for what it does.</summary>
    private long? StateOf(eAchievementType what) => what switch
    {
        eAchievementType.Character_LevelUp => tables.character.level,
        eAchievementType.Quest_Group_Complete_Count => tables.quest_clear.Sum(static block => block.quest_id.Count(static quest => quest > 0)),
        _ => null,
    };

    private t_achievement? Find(Achievement row) => tables.achievement.Find(held => held.achievement_id == row.AchievementID);

    private void Set(Achievement row, long count)
    {
        var held = Find(row);
        if (count <= (held?.count ?? 0)) return;
        if (held == null) tables.achievement.Add(held = new t_achievement { achievement_id = row.AchievementID });
        (held.count, held.update_date) = (count, deed.Now);
        GoOn(row, held);
        held.is_completed |= held.level < row.TypeAmount.Length && count >= row.TypeAmount[held.level];
    }

    /// <summary>Begins the next step, if there is one.</summary>
    private static void GoOn(Achievement row, t_achievement held)
    {
        if (!held.is_reward || held.level + 1 >= row.TypeAmount.Length) return;
        held.level++;
        (held.is_reward, held.is_completed) = (false, held.count >= row.TypeAmount[held.level]);
    }
}
