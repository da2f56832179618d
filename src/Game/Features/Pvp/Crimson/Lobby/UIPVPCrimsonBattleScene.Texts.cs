using UIExtension;

namespace Game;

// How all screens of battles and rankings write ranks.
public partial class UIPVPCrimsonBattleScene
{
    private const int Unranked = 40000080, Rank = 130253, OneRank = 40000001, RankRange = 40000002;

    public static string GetRankText(int rank) => rank == RankManager.NoRank ? TextExtension.GetText(Unranked) : TextExtension.GetText(Rank, rank);

    public static string GetRankTextOnlyNumber(int rank) => rank == RankManager.NoRank ? "-" : rank.ToString();

    /// <summary>The last range is open: everybody else is in it.</summary>
    public static string GetRankRangeText(int minRank, int maxRank) => minRank == maxRank ? TextExtension.GetText(OneRank, minRank)
        : TextExtension.GetText(RankRange, Bound(minRank), Bound(maxRank));

    private static string Bound(int rank) => rank == RankManager.NoRank ? "" : rank.ToString();
}
