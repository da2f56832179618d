/*
 * Lets Seasons search these rows by nation and date.
 */
using TBL.Pvp;

namespace TBL.PvpCrimsonBattle;

public sealed partial class SeasonReward : ISeasonRow
{
    int ISeasonRow.Number => ID;

    int ISeasonRow.National => National;

    DateTime ISeasonRow.Start => StartDate;

    DateTime ISeasonRow.End => EndDate;

    /// <summary>
    /// The first band holding the rank wins; 0 without one.
    /// </summary>
    int ISeasonRow.RewardOf(int rank) => Seasons.RewardOf(rank, RankingMin, RankingMax, RewardID);
}
