/*
 * Declares the questions about battles between players and about rankings, and two requests that
 * reset a search or refill the count of joins. The answers are lists of rows in out parameters.
 * Where looks are included, equipment, customizing and costumes come as lists of their own beside
 * the ranking, so a caller has to match them to the players and must not rely on equal positions.
 */
using DB.game;
using DB.game.ranking;
using Shared;

namespace MultiGame;

/// <summary>Battles between players, and all rankings.</summary>
partial interface Server
{
    eSERVER_ERROR GetPVPHonorRankings(out List<t_pvp_honor_ranking> outPvPHonorRanking);
    /// <summary>
    /// Chooses between two past seasons: if season 5 is running, false asks for season 4 and true
    /// for season 3.
    /// </summary>
    eSERVER_ERROR GetPVPHonorPreviousSeasonRankings(bool twoSeasonPrevious, out List<t_pvp_honor_ranking> out_pvp_ranking);
    eSERVER_ERROR GetMyPVPHonorRanking(out t_pvp_honor_ranking outPvPHonorRanking);
    eSERVER_ERROR GetPVPHonorResult(out List<t_pvp_honor_result> outBattleResults);

    /// <summary>
    /// Both values of the flag give rows of the same type, so a caller has to remember which
    /// ranking it asked for.
    /// </summary>
    eSERVER_ERROR GetPVPCrimsonBattleRankings(bool isSeasonRanking, out List<t_pvp_crimson_battle> out_pvp_ranking);
    eSERVER_ERROR GetPVPCrimsonBattlePreviousSeasonRankings(out List<t_pvp_crimson_battle> out_pvp_ranking);

    /// <summary>The opponents to choose from, and how they look.</summary>
    eSERVER_ERROR GetPVPCrimsonBattleRelativeRankings(out List<t_pvp_crimson_battle> out_pvp_ranking,
        out List<t_equip_item> outEquipmentList, out List<t_customizing> outCustomizingList,
        out List<t_costume_equip_item> outCostumeEquipItemList);

    /// <summary>The best of the season, and how they look.</summary>
    eSERVER_ERROR GetPVPCrimsonBattleTOPRankings(out List<t_pvp_crimson_battle> out_pvp_ranking, out List<t_equip_item> outEquipmentList,
        out List<t_customizing> outCustomizingList, out List<t_costume_equip_item> outCostumeEquipItemList);

    eSERVER_ERROR GetPVPCrimsonBattleResult(out List<t_pvp_crimson_battle_result> outBattleResults);
    /// <summary>
    /// Returns only the error, so a caller that shows the waiting time has to renew it after
    /// success.
    /// </summary>
    eSERVER_ERROR PvPRankingSearchCoolTimeReset(ePVPType pvpType);

    eSERVER_ERROR GetPVPThumbnail(out List<PVPThumbnail> out_pvp_thumbnail);
    eSERVER_ERROR PvPRechargeJoinCount(ePVPType pvpType);

    eSERVER_ERROR GetTotalRanking(eTotalRankingType rankingType, out List<t_total_ranking> outRankingList);
    /// <summary>
    /// Gives rows of t_total_ranking without the lists of looks that GetPVPCrimsonBattleTOPRankings
    /// adds.
    /// </summary>
    eSERVER_ERROR GetPVPCrimsonBattleTotalTOPRankings(out List<t_total_ranking> out_pvp_ranking);
    /// <summary>
    /// Rankings and records are two lists with rows of different types.
    /// </summary>
    eSERVER_ERROR GetEventRankingList(out List<t_event_ranking> out_event_list, out List<t_event_record> out_event_record_list);

    [Waiting("GetPVPThumbnail tells it.")]
    eSERVER_ERROR GetPVPDetail(ePVPType ePvp_type, out PVPThumbnail out_pvp_detail);
    [Waiting("GetPVPCrimsonBattleTotalTOPRankings tells it.")]
    eSERVER_ERROR GetPVPCrimsonBattleTOPTotalRankings(out List<t_pvp_crimson_battle> out_pvp_ranking);
    [Waiting("The end of the game tells it.")]
    eSERVER_ERROR GetPvPHonorStatList(out List<PVPHonorPlayerStat> player_stats, out List<PVPHonorTeamStat> team_stats);
    [Waiting("There is no battle of realms.")]
    eSERVER_ERROR GetBattleFieldStatList(out List<BattleFieldPlayerStat> player_stats, out List<BattleFieldTeamStat> team_stats);
}
