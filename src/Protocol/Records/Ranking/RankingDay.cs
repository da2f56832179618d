namespace DB.game.ranking;

/// <summary>The day of a ranking as its rows write it: yyyymmdd.</summary>
public static class RankingDay
{
    public static int KeyOf(DateTime day) => day.Year * 10000 + day.Month * 100 + day.Day;
}
