/*
 * Carries word of help for the fallen both ways between this client and the channel. The public
 * methods report through MultiGameProxy what happens here, and RevivalEnter and RevivalLeave share
 * Report for it. The private methods that take a Current are callbacks, joined to the channel in
 * HearField, and they pass its messages on to DungeonGameManager. Without a proxy nothing is sent,
 * and without a game manager a message is dropped.
 */
using MultiGame;
using ZozivuVIR;

namespace Game;

// Companions help those up who have fallen. The channel counts how long.
public partial class DungeonNetworkManager
{
    /// <summary>Tells that somebody fills the gauge of who lies there, or no longer does.</summary>
    public void SendCharacterReviveHelpGauge(Commander commander, bool isReviveHelpGaugeIncrease)
    {
        // A missing Battle fails this pattern too, so nothing goes out before the channel has
        // loaded.
        if (Battle is not { IsChannelLoadingComplete: true } || MultiGameProxy is not { } channel) return;
        if (isReviveHelpGaugeIncrease) channel.CharacterReviveIncrease(commander.NetworkSceneId);
        else channel.CharacterReviveDecrease(commander.NetworkSceneId);
    }

    /// <summary>Somebody has stepped up to who lies there.</summary>
    public void RevivalEnter(Commander commander, int OwnerNetworkSceneID) => Report(commander, async (channel, helper, place) =>
        await channel.CharacterRevivalAreaEnter(helper, OwnerNetworkSceneID, place));

    public void RevivalLeave(Commander commander, int OwnerNetworkSceneID) => Report(commander, async (channel, helper, place) =>
        await channel.CharacterRevivalAreaLeave(helper, OwnerNetworkSceneID, place));

    private void Report(Commander helper, Func<ServerPrx, NetworkSceneId, System.Numerics.Vector3, Task> report)
    {
        // The task is not awaited, so the caller goes on at once; the helper's position is read
        // now, not when the channel answers.
        if (MultiGameProxy is { } channel) report(channel, helper.NetworkSceneId, helper.GetPosition()).LeaveRunning();
    }

    private void CharacterReviveIncrease(NetworkSceneId network_scene_id, Current _) => GameMgr?.OnNetPlayerReviveIncrease(network_scene_id);

    private void CharacterReviveDecrease(NetworkSceneId network_scene_id, Current _) => GameMgr?.OnNetPlayerReviveDecrease(network_scene_id);

    private void CharacterRevivalReset(NetworkSceneId network_scene_id, NetworkSceneId helper_network_scene_id, float remainSeconds, Current _) =>
        GameMgr?.OnNetPlayerReviveReset(network_scene_id, helper_network_scene_id, remainSeconds);
}
