/*
 * Turns what the servers push in the tower into calls on the live ChallengeTowerGameManager, or,
 * for warps, on the character's QXChallengeTowerComponent. HearField ties the handlers for warps
 * and level starts to the callbacks, while stage clears and level design operations come in
 * through overrides. Without a live manager, level starts, clears and holds are dropped.
 */
using LevelDesign;
using Maths;
using MultiGame;
using ZozivuVIR;

namespace Game;

/// <summary>Hears the servers in the challenge tower.</summary>
public partial class ChallengeTowerNetworkManager : BattleNetworkManager
{
    private static new ChallengeTowerGameManager? GameMgr => Level.Instance.Live()?.GetGameMgr<ChallengeTowerGameManager>();

    protected override void HearField(ClientCallbackOverride_ field, bool on)
    {
        base.HearField(field, on);
        Pushes.Hear(on, ref field.Warp_Callback__, Warp);
        Pushes.Hear(on, ref field.PVEChallengeTowerLevelStart_Callback__, OnLevelStart);
    }

    protected override bool ReactsTo(LDOperateBase operate) => operate is LDOperateActiveObject;

    protected override void OnGameEnd(GameEndBase end)
    {
        if (end is ChallengeTowerStageClear clear) GameMgr?.OnStageClear(clear);
    }

    protected override void OnLevelDesignOperate(LDOperateBase? operate, Current current__)
    {
        // Hold also remembers the state, so a hold or release that comes before OnGameStartFinal
        // still counts there.
        if (operate is LDOperatePlayerFreezing hold) GameMgr?.Hold(hold._isFreeze);
        else base.OnLevelDesignOperate(operate, current__);
    }

    private static void Warp(List<PlayerWarpInfo>? warp_info_list, bool useMotion, Current _)
    {
        // Characters that are not found are passed over and the rest still go. The angle comes in
        // radians and Warp wants degrees: half of pi becomes 90.
        foreach (var way in warp_info_list ?? [])
            Find<Commander>(way.network_scene_id)?.FindQXComponent<QXChallengeTowerComponent>()?.Warp(way.Position, way.radY * Rotation.Degrees);
    }

    /// <summary>
    /// SetHandicap walks the stored list, so null must become an empty one here.
    /// </summary>
    private void OnLevelStart(int levelID, int randomEntryID, List<PVEChallengeTowerHandicap>? handicap_list, Current _) =>
        GameMgr?.OnOpenIntro(levelID, randomEntryID, handicap_list ?? []);
}
