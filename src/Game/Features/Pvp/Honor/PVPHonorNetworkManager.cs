/*
 * Passes the pushes of an honor battle on to PVPHonorGameManager, which does the counting and
 * showing. HearField joins or leaves the callbacks, and each handler looks the manager up at that
 * moment, so a push without a level or manager is dropped.
 */
using MultiGame;
using ZozivuVIR;

namespace Game;

/// <summary>Hears the servers in honor battles.</summary>
public partial class PVPHonorNetworkManager : BattleNetworkManager
{
    private static new PVPHonorGameManager? GameMgr => Level.Instance.Live()?.GetGameMgr<PVPHonorGameManager>();

    protected override void HearField(ClientCallbackOverride_ field, bool on)
    {
        base.HearField(field, on);
        Pushes.Hear(on, ref field.OnPvPHonorStart_Callback__, OnPvPHonorStart);
        Pushes.Hear(on, ref field.OnPvPHonorCharacterDeath_Callback__, OnPvPHonorCharacterDeath);
        Pushes.Hear(on, ref field.OnPvPHonorCharacterKill_Callback__, OnPvPHonorCharacterKill);
        Pushes.Hear(on, ref field.OnPropAbilityState_Callback__, OnPropAbilityState);
    }

    protected override void OnGameEnd(GameEndBase end)
    {
        // Only the result type of this mode is passed on; another kind of end is ignored.
        if (end is PvPHonorGameEnd result) GameMgr?.OnGameResult(result);
    }

    private void OnPvPHonorStart(DateTime end_time, Current _) => GameMgr?.SetStartGame(end_time);

    private void OnPvPHonorCharacterDeath(NetworkSceneId target, NetworkSceneId attacker, Current _) => GameMgr?.OnPvPHonorCharacterDeath(target, attacker);

    /// <summary>
    /// A missing list becomes an empty one, which adds no points.
    /// </summary>
    private void OnPvPHonorCharacterKill(List<PvPHonorBattleScore>? score, NetworkSceneId attacker, eTeamType attackerTeam, Current _) =>
        GameMgr?.OnPvPHonorCharacterKill(score ?? [], attacker, attackerTeam);

    /// <summary>Somebody has taken a thing that strengthens. It is gone for all.</summary>
    private void OnPropAbilityState(NetworkSceneId id, NetworkSceneId operatorNetworkSceneId, ePropState out_state, Current _)
    {
        // The object is needed for its table id, so it is looked up and announced before it is
        // removed. An unknown id ends here, with nothing announced or removed.
        if (NetworkObjects.Find(known => known.networkSceneID == id) is not { } thing) return;
        GameMgr?.OnPropAbilityState(thing, operatorNetworkSceneId, out_state);
        GameMgr?.OnNetRemove(id, true);
        RemovePeerInfo(id);
    }
}
