using DB.game;
using MultiGame;
using TBL.RewardTable;

namespace Service;

/// <summary>What points and ranks of player battles pay by mail, each once.</summary>
internal static class PvpRewards
{
    /// <summary>Adds to the points of the day. Whoever reaches a tier is paid for it.</summary>
    public static IEnumerable<PvPGameEndRewardNotify> AddPoints(Hand hand, ePVPType mode, int points, eMailType mail, IEnumerable<(int Id, int Points, int Reward)> tiers)
    {
        var earlier = hand.Tables.UsedCount(eResetDateType.PvPDailyPoint, (int)mode);
        if (points > 0) hand.Count(eResetDateType.PvPDailyPoint, hand.Deed.Now.Date.AddDays(1), (int)mode, points);
        return Pay(hand, mail, ePvPRewardType.PointReward, tiers.Where(tier => earlier < tier.Points && tier.Points <= earlier + points));
    }

    /// <summary>Notes a rank. Whoever is among so many for the first time is paid for it.</summary>
    public static IEnumerable<PvPGameEndRewardNotify> Reach(Hand hand, eContentsInfoType kind, int rank, eMailType mail, IEnumerable<(int Id, int Rank, int Reward)> tiers)
    {
        var known = hand.Tables.contents_info.Find(known => known.type == kind);
        if (known == null) hand.Tables.contents_info.Add(known = new t_contents_info { type = kind });
        var best = known.value > 0 ? known.value : int.MaxValue;
        if (rank >= best) return [];
        known.value = rank;
        return Pay(hand, mail, ePvPRewardType.FirstRankReward, tiers.Where(tier => rank <= tier.Rank && tier.Rank < best));
    }

    /// <summary>Counts a victory for quests and for what can be achieved.</summary>
    public static void Praise(Hand winner, int mode, eCharacterClassType fallen)
    {
        winner.GoOnWithBattles();
        winner.Advance(eQuestObjectiveTargetType.PvP_Total_Kill_Quantity);
        winner.Tally(eAchievementType.PvP_GameMode_Kill_Quantity, 1, mode);
        winner.Advance(eQuestObjectiveTargetType.PvP_ClassType_Kill_Quantity, (int)fallen);
    }

    private static PvPGameEndRewardNotify[] Pay(Hand hand, eMailType mail, ePvPRewardType kind, IEnumerable<(int Id, int, int Reward)> reached)
    {
        var told = new List<PvPGameEndRewardNotify>();
        foreach (var tier in reached)
        {
            if (!FixedReward.Map_.TryGetValue(tier.Reward, out var reward)) continue;
            hand.Send(mail, reward);
            told.Add(new PvPGameEndRewardNotify { RewardType = kind, ID = tier.Id });
        }
        return [.. told];
    }
}
