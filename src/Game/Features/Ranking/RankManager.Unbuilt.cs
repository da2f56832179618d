namespace Game;

/// <summary>The rankings of players.</summary>
public static partial class RankManager
{
    /// <summary>Marks the rankings when a new day has begun since they were looked at.</summary>
    public static void UpdateRenewDayRankingRedDot() => Unbuilt.Tell();

    /// <summary>A new day has begun since the rankings were looked at.</summary>
    public static bool IsRenewDayRankingRedDot => Unbuilt.Answer(false);
}
