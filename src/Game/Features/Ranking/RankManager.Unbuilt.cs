namespace Game;

/// <summary>The rankings of players.</summary>
public static partial class RankManager
{
    /// <summary>Marks the rankings when a new day has begun since they were looked at.</summary>
    public static void UpdateRenewDayRankingRedDot() => Unbuilt.Tell();

    /// <summary>A new day has begun since the rankings were looked at.</summary>
    public static bool IsRenewDayRankingRedDot => Unbuilt.Answer(false);

    /// <summary>Today's place of the player's guild by its points; the highest number for none.</summary>
    public static int MyGuildPointRank => Unbuilt.Answer(int.MaxValue);

    /// <param name="okAction">Runs when the answer is there, not after a refusal.</param>
    public static void RecvMyGuildTotalRanking(eTotalGuildRankingType rankType, Action? okAction) => Unbuilt.Tell();
}
