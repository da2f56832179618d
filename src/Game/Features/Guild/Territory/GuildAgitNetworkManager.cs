/*
 * Connects the server's pushes about the mine war to GuildManager, and carries out scene changes
 * ordered by a level's script. HearField joins or parts the handlers, depending on its flag. The
 * handlers keep no state: each passes its values on and drops the connection argument.
 * OnLevelDesignOperate is the exception, as it decides for itself where the player is sent.
 */
using LevelDesign;
using MultiGame;
using TBL.WorldMap;
using ZozivuVIR;

namespace Game;

/// <summary>Hears the servers on the grounds of a guild, and in the war for its mine.</summary>
public partial class GuildAgitNetworkManager : BattleNetworkManager
{
    protected override void HearField(ClientCallbackOverride_ field, bool on)
    {
        // The same list serves both directions, so a handler added here is also removed here. The
        // callbacks go by ref because Hear has to change the field itself.
        base.HearField(field, on);
        Pushes.Hear(on, ref field.OnGuildMineWarTeamRemainMineral_Callback__, OnGuildMineWarDefenseRemainMineral);
        Pushes.Hear(on, ref field.OnGuildMineWarBattleInfo_Callback__, OnGuildMineWarBattleInfo);
        Pushes.Hear(on, ref field.OnGuildMineWarTeamStart_Callback__, OnGuildMineWarTeamStart);
        Pushes.Hear(on, ref field.OnGuildMineWarPlayerZeroSurrenWaitTimeStart_Callback__, OnGuildMineWarPlayerZeroSurrenWaitTimeStart);
        Pushes.Hear(on, ref field.OnGuildMineWarPlayerZeroSurrenWaitTimeStop_Callback__, OnGuildMineWarPlayerZeroSurrenWaitTimeStop);
        Pushes.Hear(on, ref field.OnGuildMineWarPlayerBattleInfo_Callback__, OnGuildMineWarPlayerBattleInfo);
        Pushes.Hear(on, ref field.OnGuildMineWarJoin_Callback__, OnGuildMineWarJoin);
        Pushes.Hear(on, ref field.OnGuildMineWarEnd_Callback__, OnGuildMineWarEnd);
    }

    /// <summary>The only thing that a level's script does here beside texts: it leads elsewhere.</summary>
    protected override void OnLevelDesignOperate(LDOperateBase? operate, Current current__)
    {
        base.OnLevelDesignOperate(operate, current__);
        // Other operations have had their turn in the base call and end here.
        if (operate is not LDOperateLoadScene way) return;
        // Guild zones go through GuildPortal. For others the world type comes from the zone's row,
        // not from the operation, and an unknown zone leads nowhere.
        if (way._worldType == eWorldType.Guild) GuildPortal.GotoGuildZone(way._zoneID, way._targetWarpGateID);
        else if (Zone.Map_.TryGetValue(way._zoneID, out var zone)) Main.Instance.RequestJoinWorld(zone.WorldType, way._zoneID, way._targetWarpGateID, 0);
    }

    /// <summary>
    /// Despite its name, this passes on whichever team type arrives, so the receiver must tell the
    /// sides apart.
    /// </summary>
    private void OnGuildMineWarDefenseRemainMineral(eTeamType teamType, int remainMineral, Current _) =>
        GuildManager.OnGuildMineWarDefenseRemainMineral(teamType, remainMineral);

    private void OnGuildMineWarBattleInfo(GuildMineWarBattleInfo info, Current _) => GuildManager.OnGuildMineWarBattleInfo(info);

    private void OnGuildMineWarTeamStart(eTeamType teamType, Current _) => GuildManager.OnGuildMineWarTeamStart(teamType);

    private void OnGuildMineWarPlayerZeroSurrenWaitTimeStart(eTeamType teamType, int surrenWaitRemainTime, Current _) =>
        GuildManager.OnGuildMineWarPlayerZeroSurrenWaitTimeStart(teamType, surrenWaitRemainTime);

    private void OnGuildMineWarPlayerZeroSurrenWaitTimeStop(eTeamType teamType, int surrenWaitRemainTime, Current _) =>
        GuildManager.OnGuildMineWarPlayerZeroSurrenWaitTimeStop(teamType, surrenWaitRemainTime);

    private void OnGuildMineWarPlayerBattleInfo(GuildMineWarPlayerBattleInfo info, Current _) => GuildManager.OnGuildMineWarPlayerBattleInfo(info);

    /// <summary>
    /// Attackers come before defenders. Both lists have the same type, so swapping them would still
    /// compile and would mix up the sides.
    /// </summary>
    private void OnGuildMineWarJoin(
        GuildMineWarBattleInfo battleInfo, GuildMineWarOpponentGuildInfo opponentGuildInfo, List<GuildMineWarPlayerBattleInfo> attackers,
        List<GuildMineWarPlayerBattleInfo> defenders, Current _) => GuildManager.OnGuildMineWarJoin(battleInfo, opponentGuildInfo, attackers, defenders);

    /// <summary>
    /// The same order of attackers and defenders holds here, with the winner, the mvp and the
    /// surrender flag ahead of them.
    /// </summary>
    private void OnGuildMineWarEnd(
        eTeamType winTeamType, NetworkSceneId mvp, bool isSurrender, GuildMineWarBattleInfo battleInfo, List<GuildMineWarPlayerBattleInfo> attackers,
        List<GuildMineWarPlayerBattleInfo> defenders, Current _) =>
        GuildManager.OnGuildMineWarEnd(winTeamType, mvp, isSurrender, battleInfo, attackers, defenders);
}
