/*
 * Shows the quick-time event as the channel tells of it. OnStartQTE opens its UI scene; signals
 * and the end reach that scene through QuickTime and are dropped once another scene is current.
 * The reward and the remaining count do not need it.
 */
using DB.game;
using OutGame;
using ZozivuVIR;

namespace Game;

// The moments in which all have to press at once.
public partial class BattleNetworkManager
{
    private static UIQTEScene? QuickTime => Global.UIManager.GetCurScene() as UIQTEScene;

    private void OnStartQTE(NetworkSceneId boss_network_scene_id, DateTime end_time, Current _) =>
        Global.UIManager.OpenUIScene<UIQTEScene>(statckDelete: true)?.OnStartQTE(boss_network_scene_id, end_time);

    private void OnEndQTE(bool bSuccess, NetworkSceneId boss_network_scene_id, Current _) => QuickTime?.OnEndQTE(bSuccess);

    private void OnTouchSignalInQTE(NetworkSceneId boss_network_scene_id, NetworkSceneId player_network_scene_id, Current _) =>
        QuickTime?.OnSignaled(player_network_scene_id);

    /// <summary>The records come by themselves.</summary>
    private void OnQTERewardNotify(RewardInfo? out_reward_info, PCTables out_pc_tables, Current _)
    {
        // A null reward fails the pattern too, so what follows has a reward of the right reason,
        // in a dungeon. The list needs a live level; the auto-repeat reward is added even without
        // one.
        if (out_reward_info is not { rewardType: eRewardReasonType.DungeonQTESuccess }
            || Global.GameManager.IngameSetting.WorldType != eWorldType.Dungeon) return;
        Level.Instance.Live()?.GetGameMgr<DungeonGameManager>()?._qteRewardList.Add(out_reward_info);
        DungeonGameManager.AddAutoRepeatReward(out_reward_info);
    }

    /// <summary>Who presses and who lies dead both see how long it still goes.</summary>
    private void OnGameEndRemainCount(int remain_count, Current _)
    {
        if (QuickTime is { } scene) scene.SetResultCount(remain_count);
        else Global.UIManager.FindChildHUD<UIReviveWidget>(eHUDName.Revive)?.SetResultCount(remain_count);
    }
}
