namespace Game;

/// <summary>A step of a list of rewards.</summary>
/// <param name="Reward">A row of the fixed rewards.</param>
/// <param name="IsReached">The player has been here, or is.</param>
/// <param name="IsPresent">It is the one that counts for him now.</param>
public readonly record struct PvpReward(string Heading, int Reward, bool IsReached = false, bool IsPresent = false)
{
    /// <summary>For points, the more the better: of all that are reached, the last one counts.</summary>
    public static PvpReward[] ForPoints(IEnumerable<(int Points, int Reward)> steps, int points, Func<int, string> write)
    {
        PvpReward[] rows = [.. steps.Select(step => new PvpReward(write(step.Points), step.Reward, points >= step.Points))];
        return Mark(rows, Array.FindLastIndex(rows, static row => row.IsReached));
    }

    /// <summary>For the best rank ever: of all that are reached, the first one counts.</summary>
    public static PvpReward[] ForFirstRanks(IEnumerable<(int Rank, int Reward)> steps, int best, Func<int, string> write)
    {
        PvpReward[] rows = [.. steps.Select(step => new PvpReward(write(step.Rank), step.Reward, step.Rank >= best))];
        return Mark(rows, Array.FindIndex(rows, static row => row.IsReached));
    }

    /// <summary>For a rank as it is now.</summary>
    public static PvpReward[] ForRanks(IEnumerable<(int Min, int Max, int Reward)> steps, int? rank) =>
        [.. steps.Select(step => new PvpReward(UIPVPCrimsonBattleScene.GetRankRangeText(step.Min, step.Max), step.Reward, IsPresent: step.Min <= rank && rank <= step.Max))];

    private static PvpReward[] Mark(PvpReward[] rows, int present)
    {
        if (present >= 0) rows[present] = rows[present] with { IsPresent = true };
        return rows;
    }
}
