using ZozivuVIR;

namespace Game;

// Companions help those up who have fallen. The channel counts how long.
public partial class DungeonNetworkManager
{
    protected override void HearField(MultiGame.ClientCallbackOverride_ field, bool on)
    {
        base.HearField(field, on);
        Pushes.Hear(on, ref field.CharacterRevivalReset_Callback__, CharacterRevivalReset);
    }

    /// <summary>Somebody has stepped up to who lies there.</summary>
    public void RevivalEnter(Commander commander, int OwnerNetworkSceneID) => Report(commander, async (channel, helper, place) =>
        await channel.CharacterRevivalAreaEnter(helper, OwnerNetworkSceneID, place));

    public void RevivalLeave(Commander commander, int OwnerNetworkSceneID) => Report(commander, async (channel, helper, place) =>
        await channel.CharacterRevivalAreaLeave(helper, OwnerNetworkSceneID, place));

    private void Report(Commander helper, Func<MultiGame.ServerPrx, NetworkSceneId, System.Numerics.Vector3, Task> report)
    {
        if (MultiGameProxy is { } channel) report(channel, helper.NetworkSceneId, helper.GetPosition()).LeaveRunning();
    }

    private void CharacterRevivalReset(NetworkSceneId network_scene_id, NetworkSceneId helper_network_scene_id, float remainSeconds, Current _) =>
        Level.Instance.Live()?.GetGameMgr<DungeonGameManager>()?.OnNetPlayerReviveReset(network_scene_id, helper_network_scene_id, remainSeconds);
}
