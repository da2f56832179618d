using MultiGame;

namespace Game;

// The mine war as the servers of the guild's territory tell it.
public static partial class GuildManager
{
    /// <summary>The player arrives in a war.</summary>
    public static void OnGuildMineWarJoin(
        GuildMineWarBattleInfo battleInfo, GuildMineWarOpponentGuildInfo opponentGuildInfo,
        List<GuildMineWarPlayerBattleInfo> attackerBattleInfoList, List<GuildMineWarPlayerBattleInfo> defenseBattleInfoList) => Unbuilt.Tell();

    public static void OnGuildMineWarBattleInfo(GuildMineWarBattleInfo battleInfo) => Unbuilt.Tell();

    /// <summary>What is left for a side, whichever it is.</summary>
    public static void OnGuildMineWarDefenseRemainMineral(eTeamType teamType, int mineral) => Unbuilt.Tell();

    public static void OnGuildMineWarTeamStart(eTeamType teamType) => Unbuilt.Tell();

    /// <summary>A side has nobody left, and gives up after so many seconds.</summary>
    public static void OnGuildMineWarPlayerZeroSurrenWaitTimeStart(eTeamType teamType, int surrenWaitRemainTime) => Unbuilt.Tell();

    public static void OnGuildMineWarPlayerZeroSurrenWaitTimeStop(eTeamType teamType, int surrenWaitRemainTime) => Unbuilt.Tell();

    public static void OnGuildMineWarPlayerBattleInfo(GuildMineWarPlayerBattleInfo info) => Unbuilt.Tell();

    public static void OnGuildMineWarEnd(
        eTeamType winTeamType, int winTeamMvpNetworkSceneId, bool isSurrender, GuildMineWarBattleInfo battleInfo,
        List<GuildMineWarPlayerBattleInfo> attackers, List<GuildMineWarPlayerBattleInfo> defenders) => Unbuilt.Tell();
}
