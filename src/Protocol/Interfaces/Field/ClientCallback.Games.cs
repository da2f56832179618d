/*
 * Tells a client how the game of its channel goes: updates and ends common to the modes, then the
 * starts, scores and results of towers, daily dungeons, battles between players, guild mine wars
 * and guardian runs, and last the QTE of a boss. These messages belong to the same partial
 * interface as those about combat. Modes announce their starts with messages of their own, so
 * there is no common one to wait for.
 */
using DB.festival;
using DB.game;
using MultiGame.GuardianRun;
using OutGame;
using Shared;

namespace MultiGame;

/// <summary>How the game of the channel goes.</summary>
partial interface ClientCallback
{
    /// <summary>
    /// The parameter has a base type, so a receiver must test for the actual type to reach what
    /// belongs to one mode; OnGameEnd works the same way.
    /// </summary>
    [OneWay] void OnGameUpdate(GameUpdateBase gameUpdate);
    [OneWay] void OnGameEnd(GameEndBase game_end);
    [OneWay] void GameEndRemainCount(int remain_count);
    [Waiting("Each mode tells its own start.")]
    [OneWay] void StartGameCountDown(int count_down);
    [Waiting("Each mode tells when it ends.")]
    [OneWay] void OnRemainGamePlayingTime(TimeSpan remainTimes);

    /// <summary>
    /// Handicaps come as a list, so a level can bring several at once, or an empty list.
    /// </summary>
    [OneWay] void PVEChallengeTowerLevelStart(int levelID, int randomEntryID, List<PVEChallengeTowerHandicap> handicap_list);
    [OneWay] void PVEVelmarchLevelStart(short floor);
    [OneWay] void OnStartPVEDailyDungeon(eDailyDungeonType type, int id, int maxObjectiveQuantity, DateTime startTime);
    [OneWay] void OnPVEDailyDungeonMagicLabWarningNotify(int messageID, int durationSeconds);

    [OneWay] void OnPvPHonorStart(DateTime end_time);

    /// <summary>The round takes <paramref name="end_time"/>.</summary>
    [OneWay] void OnPvPRoundStart(int round, TimeSpan end_time);

    [Waiting("The next round and the end of the game tell it.")]
    [OneWay] void OnPvPEndOfRound(int round, List<PVPHonorTeamStat> teamStats, List<PVPHonorPlayerStat> playerStats);
    /// <summary>
    /// The score is a list because one kill can count for several events, for example Kill and
    /// FirstBlood.
    /// </summary>
    [OneWay] void OnPvPHonorCharacterKill(List<PvPHonorBattleScore> score, NetworkSceneId attackerNetworkSceneId, eTeamType attackerTeam);
    [OneWay] void OnPvPHonorCharacterDeath(NetworkSceneId target_network_scene_id, NetworkSceneId attacker_network_scene_id);
    [Waiting("There is no battle of realms.")]
    [OneWay] void OnBattleFieldTeamStatus(BattleFieldTeamStat teamStats);
    [Waiting("There is no battle of realms.")]
    [OneWay] void OnBattleFieldPlayerStatus(List<BattleFieldPlayerStat> playerStats);

    /// <summary>
    /// Gives the full state of both sides to whoever joins. The later messages about one player or
    /// one team's minerals change only parts of it, so they need this one first.
    /// </summary>
    [OneWay]
    void OnGuildMineWarJoin(GuildMineWarBattleInfo battleInfo, GuildMineWarOpponentGuildInfo opponentGuildInfo,
        List<GuildMineWarPlayerBattleInfo> attackerBattleInfoList, List<GuildMineWarPlayerBattleInfo> defenseBattleInfoList);
    [OneWay] void OnGuildMineWarTeamStart(eTeamType teamType);
    [Waiting("Who comes hears all, and then only what changes.")]
    [OneWay] void OnGuildMineWarBattleInfo(GuildMineWarBattleInfo guildMineWarBattleInfo);
    [OneWay] void OnGuildMineWarPlayerBattleInfo(GuildMineWarPlayerBattleInfo guildMineWarPlayerBattleInfo);
    [OneWay] void OnGuildMineWarTeamRemainMineral(eTeamType teamType, int remainMineral);
    [OneWay] void OnGuildMineWarPlayerZeroSurrenWaitTimeStart(eTeamType teamType, int surrenWaitRemainTime);
    /// <summary>
    /// Carries the remaining time just as the start does, so a receiver can show it without keeping
    /// a count of its own.
    /// </summary>
    [OneWay] void OnGuildMineWarPlayerZeroSurrenWaitTimeStop(eTeamType teamType, int surrenWaitRemainTime);
    /// <summary>
    /// Repeats the state of both sides in full, so the result doesn't depend on adding up earlier
    /// updates.
    /// </summary>
    [OneWay]
    void OnGuildMineWarEnd(eTeamType winTeamType, NetworkSceneId winTeamMvpNetworkSceneId, bool isSurrender,
        GuildMineWarBattleInfo battleInfo, List<GuildMineWarPlayerBattleInfo> attackerBattleInfoList,
        List<GuildMineWarPlayerBattleInfo> defenseBattleInfoList);

    [OneWay] void OnGuardianRunChannelInfoNotify(ChannelStateInfoBase channelStateInfo);
    [OneWay] void OnGuardianRunChannelInfoMemberCountNotify(int playerCount);
    [OneWay] void OnGuardianRunEncouragements(List<t_guardian_run_encouragement> runEncouragements);

    [OneWay] void OnStartQTE(NetworkSceneId boss_network_scene_id, DateTime end_time);
    /// <summary>
    /// Pairs with OnStartQTE by the id of the boss; it can end the QTE before the end_time given
    /// there.
    /// </summary>
    [OneWay] void OnEndQTE(bool bSuccess, NetworkSceneId boss_network_scene_id);
    [OneWay] void TouchSignalInQTEBrd(NetworkSceneId boss_network_scene_id, NetworkSceneId player_network_scene_id);
    [OneWay] void QTERewardNotify(RewardInfo out_reward_info, PCTables out_pc_tables);
}
