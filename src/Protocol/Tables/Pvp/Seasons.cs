namespace TBL.Pvp;

/// <summary>Finds the season that a nation is in. Client and service ask here alike.</summary>
public static class Seasons
{
    /// <summary>The one that runs, or else the last that has ended; null for a nation without seasons.</summary>
    public static T? At<T>(T[] rows, int national, DateTime now) where T : class, ISeasonRow =>
        Array.Find(rows, row => row.National == national && row.Start < now && now < row.End) ?? Before(rows, national, now);

    /// <summary>The last one that has ended.</summary>
    public static T? Before<T>(T[] rows, int national, DateTime now) where T : class, ISeasonRow =>
        rows.Where(row => row.National == national && row.End <= now).MaxBy(static row => row.End);

    internal static int RewardOf(int rank, int[] from, int[] to, int[] rewards)
    {
        for (var i = 0; i < rewards.Length; i++)
            if (from[i] <= rank && rank <= to[i]) return rewards[i];
        return 0;
    }
}
