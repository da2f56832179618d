/*
 * Puts a fallen player back into play on the channel's word. State, health and place are settled
 * first, then the camera returns if it is the own character, and last CharacterCreated is raised
 * for listeners.
 */
using System.Numerics;

namespace Game;

public partial class BattleGameManager
{
    /// <summary>A player stands up again, where it fell or elsewhere.</summary>
    /// <param name="radY">The heading in radians.</param>
    public virtual void OnNetPlayerRevive(
        int sceneId, CharacterState state, HealthPoint remainHealthPoint, bool isChangePosition, Vector3 position, float radY)
    {
        if (Find<Player>(sceneId) is not { } player) return;
        player._peerInfo!.state = state;
        player.Battle.Revive();
        // Follows Revive so that the health sent has the last word.
        player.Battle.HealthPoint = remainHealthPoint;
        if (isChangePosition) Place(player, position, radY * Rotation.Degrees);
        if (player == LocalPlayer)
        {
            SetViewMode(false);
            ResetCameraTarget(player);
        }
        // The event carries the player's peer, so it is left out without a network manager or
        // peers.
        if (Network is { Peers.Count: > 0 } network) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.CharacterCreated, player, network.GetPeer(sceneId)!);
    }

    /// <summary>All movement counts from there.</summary>
    private static void Place(Commander character, Vector3 position, float heading)
    {
        if (character.NetworkSceneObject.Live() is { } network) network.NetworkSceneTransform.ResetTransform(position, heading);
        else character.SetPositionAndRotation(position, Rotation.FromEuler(0, heading));
    }
}
