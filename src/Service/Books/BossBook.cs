using DB.game;
using TBL.BossDictionary;

namespace Service;

/// <summary>The bosses that a character has beaten, how often, and what that was worth.</summary>
internal sealed class BossBook(PCTables tables)
{
    private const int Nothing = -1;

    /// <summary>Writes down a victory. Raids have one difficulty in the book, whatever they were played at.</summary>
    public void Note(int monster, bool isHard, int times = 1)
    {
        isHard &= !RaidBoss.Map_.ContainsKey(monster);
        if (KillSteps.Of(monster, isHard).Count == 0) return;
        var held = Find(monster);
        if (held == null) tables.boss_dictionary.Add(held = new t_boss_dictionary { id = monster, reward_level = [Nothing, Nothing] });
        held.kill_amount[ModeOf(isHard)] += times;
    }

    /// <param name="step">The one after the last that was paid.</param>
    /// <returns>The reward of the step.</returns>
    public int Claim(int monster, bool isHard, int step)
    {
        var (steps, mode) = (KillSteps.Of(monster, isHard), ModeOf(isHard));
        Need(steps.Count > 0, eSERVER_ERROR.NO_EXIST_BOSS_DICTIONARY_DATA);
        var held = Need(Find(monster), eSERVER_ERROR.NO_EXIST_BOSS_DICTIONARY_DATA);
        Need(step == held.reward_level[mode] + 1 && step < steps.Count && held.kill_amount[mode] >= steps.Kills[step]);
        held.reward_level[mode] = step;
        return steps.Rewards[step];
    }

    private static int ModeOf(bool isHard) => isHard ? 1 : 0;

    private t_boss_dictionary? Find(int monster) => tables.boss_dictionary.Find(held => held.id == monster);
}
