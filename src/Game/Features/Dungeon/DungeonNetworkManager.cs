/*
 * Turns what the channel pushes into changes of the running dungeon. HearField joins or parts the
 * callbacks according to its flag, after the base class has dealt with its own. Warps move
 * characters directly or through their DungeonWaitProcess, a reset replaces the peers, and news of
 * revival, owner and banishment goes on to DungeonGameManager.
 */
using LevelDesign;
using Maths;
using MultiGame;
using ZozivuVIR;

namespace Game;

/// <summary>Hears the servers in dungeons, raids and hunting fields. Who is gone is passed over.</summary>
public partial class DungeonNetworkManager : BattleNetworkManager
{
    /// <summary>
    /// Looked up at each use and not kept, so a message that comes when no level is alive finds
    /// null and has no effect.
    /// </summary>
    private static new DungeonGameManager? GameMgr => Level.Instance.Live()?.GetGameMgr<DungeonGameManager>();

    protected override void HearField(ClientCallbackOverride_ field, bool on)
    {
        base.HearField(field, on);
        Pushes.Hear(on, ref field.Warp_Callback__, Warp);
        Pushes.Hear(on, ref field.BossWarp_Callback__, BossWarp);
        Pushes.Hear(on, ref field.ResetGame_Callback__, ResetGame);
        Pushes.Hear(on, ref field.CharacterReviveIncrease_Callback__, CharacterReviveIncrease);
        Pushes.Hear(on, ref field.CharacterReviveDecrease_Callback__, CharacterReviveDecrease);
        Pushes.Hear(on, ref field.CharacterRevivalReset_Callback__, CharacterRevivalReset);
        Pushes.Hear(on, ref field.OnChangeOwner_Callback__, OnChangeOwner);
        Pushes.Hear(on, ref field.OnBanFromOwner_Callback__, OnBanFromOwner);
    }

    protected override bool ReactsTo(LDOperateBase operate) => operate is not (LDOperateHudText or LDOperatePlayerFreezing or LDOperateLoadScene);

    protected override void OnGameEnd(GameEndBase end)
    {
        // Other kinds of ending are passed over here.
        if (end is DungeonGameEnd over) Battle?.GameOver(over.elapsed, over.result, over.out_reward_info_list, over.out_game_result_stat, over.out_restart_date);
    }

    private void Warp(List<PlayerWarpInfo>? warp_info_list, bool useMotion, Current _)
    {
        foreach (var way in warp_info_list ?? [])
        {
            // With motion the process bars fighting and plays the arrival; without it the
            // character is simply set down. Both want degrees, so a radY of about 1.57 is handed
            // on as 90.
            if (!useMotion) Place(way);
            else Find<Commander>(way.network_scene_id)?.FindQXComponentInStack<DungeonWaitProcess>()?.Warp(way.Position, way.radY * Rotation.Degrees);
        }
    }

    private void BossWarp(List<PlayerWarpInfo>? warp_info_list, Current _)
    {
        // All are set down before the camera is reset, so that it starts from the new positions.
        foreach (var way in warp_info_list ?? []) Place(way);
        if (Battle?.FollowCamera is not { } camera) return;
        camera.ResetCamera();
        camera.ResetLookAt();
    }

    private void ResetGame(List<NetObject>? objects, Current _)
    {
        Log.Error("The channel has begun anew.");
        // The old peers go first, so that none of them stays among those the channel now names.
        ResetPeers();
        SetPeers(objects);
    }

    private void OnChangeOwner(NetworkSceneId networkSceneId, Current _) => GameMgr?.OnChangeOwner(networkSceneId);

    private void OnBanFromOwner(Current _) => GameMgr?.OnBanFromOwner();

    private static void Place(PlayerWarpInfo way) =>
        Find<Commander>(way.network_scene_id)?.NetworkSceneObject.Live()?.NetworkSceneTransform.ResetTransform(way.Position, way.radY * Rotation.Degrees);
}
