/*
 * Passes on samples that NetworkSceneTransform has already taken; it measures nothing itself.
 * Update first checks that the game, level and channel are ready, then asks each reported
 * character for its waiting sample.
 */
using MultiGame;

namespace Game;

/// <summary>Reports to the channel where the characters of this client go.</summary>
public class NetworkScene
{
    /// <summary>Sends the samples that the characters took in the last frame.</summary>
    public void Update()
    {
        // Reading a sample does not clear it, only the character's next look at itself does, so a
        // second call before then sends it again.
        if (!Global.IsInGame || Global.IsTransitionScene || Level.Instance.Live() is not { } level) return;
        if (level.GetGameMgr<BaseGameManager>().Live() is not { IsChannelLoadingComplete: true }) return;
        if (level.GetNetworkMgr<BaseNetworkManager>().Live()?.MultiGameProxy is not { Transceiver: { Adapter: not null, IsConnected: true } } channel) return;
        foreach (var character in level.CommanderMgr.Live()?.GetContainer(EPlayerKind.None) ?? [])
            if (IsReported(character) && character.NetworkSceneObject.Live()?.NetworkSceneTransform.ForSendServer(out var sample) == true)
                channel.Transform(sample);
    }

    public void Init() { }

    public void OnReconnected(int networkSceneId) { }

    /// <summary>
    /// The dead are left out; NetworkSceneTransform forces a sample once they rise.
    /// </summary>
    private static bool IsReported(Commander character) =>
        character.IsActiveSceneObject() && !character.IsNPC && character.Stat.HasAuthority && character.Anim
        && !character.Battle.IsDeathState;
}
