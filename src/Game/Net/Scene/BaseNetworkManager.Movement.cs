/*
 * Routes movement and animation messages to the code that plays them. Transforms, point-to-point
 * moves, directional moves and path moves go to static handlers of NetworkSceneTransform, which
 * get the character's id inside the data; animation state and speed go through the level's game
 * manager and are dropped without one. Lists are unpacked in their own order and use the same
 * handlers as single messages.
 */
using MultiGame;
using ZozivuVIR;

namespace Game;

public partial class BaseNetworkManager
{
    private void OnTransform(TransformInfo transform, Current _) => NetworkSceneTransform.HandleTransform(transform.network_scene_id, transform);

    private void TransformList(TransformInfo[]? transforms, Current current__)
    {
        foreach (var transform in transforms ?? []) OnTransform(transform, current__);
    }

    private void PointToPointMove(PointToPointTransform transform, int animHash, Current _) =>
        NetworkSceneTransform.HandleProcessPointToPoint(transform, animHash);

    private void DirectionalMove(TransformInfo transform, int animHash, Current _) => NetworkSceneTransform.HandleDirectionalMove(transform, animHash);

    private void NaviPathListMove(PathListTranform transform, Current _) => NetworkSceneTransform.HandleProcessPathListMove(transform);

    private void OnNetActionList(List<NetActionBase>? actionList, Current current__)
    {
        foreach (var action in actionList ?? []) OnNetAction(action, current__);
    }

    /// <summary>
    /// Chooses by the runtime type of the action and unpacks it for the handler of the matching
    /// single message, so both ways in behave alike. Null or any other type matches no case and is
    /// passed over without a word.
    /// </summary>
    private void OnNetAction(NetActionBase? action, Current current__)
    {
        switch (action)
        {
            case NetDirectionalMove move: DirectionalMove(move.transform, move.animHash, current__); break;
            case NetPointToPointMove move: PointToPointMove(move.transform, move.animHash, current__); break;
            case NetNaviPathMove move: NaviPathListMove(move.transform, current__); break;
        }
    }

    private void AnimState(AnimStateInfo info, Current _) =>
        GameMgr?.HandleAnimState(info.networkSceneId, info.stateHash, info.normalizedTime, info.position, info.radY);

    private void ChangeAnimSpeed(NetworkSceneId network_scene_id, float speed, Current _) => GameMgr?.ChangeAnimSpeed(network_scene_id, speed);
}
