using System.Numerics;
using MultiGame;

namespace Game;

// What the channel tells of the movement of characters that others drive.
public partial class NetworkSceneTransform
{
    private const int KeepAnimation = -1;

    /// <summary>The animation of the last movement.</summary>
    private int prevAnimHash;

    public static void HandleTransform(int networkSceneId, TransformInfo transInfo) => Find(networkSceneId)?.ProcessTransform(transInfo);

    public static void HandleDirectionalMove(TransformInfo transInfo, int animHash)
    {
        if (Find(transInfo.network_scene_id) is not { } receiver) return;
        receiver.ProcessAnimStateInMove(animHash);
        receiver.ProcessDirectionalMove(transInfo);
    }

    public static void HandleProcessPointToPoint(PointToPointTransform transInfo, int animHash)
    {
        if (Find(transInfo.NetworkSceneId) is not { } receiver) return;
        receiver.ProcessAnimStateInMove(animHash);
        receiver.ProcessPointToPoint(transInfo);
    }

    public static void HandleProcessPathListMove(PathListTranform transInfo)
    {
        if (Find(transInfo.NetworkSceneId) is not { } receiver) return;
        receiver.ProcessAnimStateInMove(transInfo.animHash);
        receiver.ProcessPathList(transInfo);
    }

    public void ProcessTransform(TransformInfo transInfo) => recvData.ProcessTransform(transInfo);

    public void ProcessDirectionalMove(TransformInfo transInfo) => recvData.ProcessDirectionalMove(transInfo);

    public void ProcessPointToPoint(PointToPointTransform transInfo) => recvData.ProcessPointToPoint(transInfo);

    public void ProcessPathList(PathListTranform transInfo) => recvData.ProcessPathList(transInfo);

    /// <summary>A monster began to act somewhere: it is there at once.</summary>
    /// <param name="eulerY">The heading in degrees.</param>
    public void ProcessAnimState(int stateHash, float normalizedTime, Vector3 pos, float eulerY)
    {
        prevAnimHash = stateHash;
        recvData.ProcessAnimState(stateHash, normalizedTime, pos, eulerY);
        Place(pos, eulerY);
    }

    /// <summary>The body's height over the ground changed.</summary>
    public void ProcessAirborne(float positionY) => airborneData.ProcessAirborne(positionY);

    /// <summary>Moves the character for a frame.</summary>
    public void InterpolateTransform()
    {
        var (position, rotation) = (recvData.NowPosition, recvData.NowRotation);
        recvData.Interpolate(commander!.Battle.IsDeathState);
        if (!recvData.NowPosition.Near(position) || recvData.NowRotation != rotation) Place(Ground.At(recvData.NowPosition), recvData.NowRotation);
        if (airborneData.Interpolate()) commander!.SetLocalPosition(airborneData.PositionY);
    }

    /// <summary>Who is gone, dead or driven by this client is not moved by others.</summary>
    private static NetworkSceneTransform? Find(int networkSceneId) =>
        Global.ObjectManager.FindByNID<Commander>(networkSceneId).Live() is { Stat.HasAuthority: false, Battle.IsDeathState: false } character
            ? character.NetworkSceneObject.Live()?.NetworkSceneTransform
            : null;

    /// <summary>Plays the animation of a movement. One that acts goes on acting when the movement brings none.</summary>
    private void ProcessAnimStateInMove(int animHash)
    {
        if (animHash == KeepAnimation)
        {
            if (NetworkAnimStateRecv.IsNetworkAnimState(prevAnimHash)) return;
            animHash = CharacterAnimatorHash.Idle;
        }
        if (animHash != 0 && animHash != prevAnimHash) commander!.Anim.Live()?.PlayAnimState(animHash, 0);
        prevAnimHash = animHash;
    }

    private void Place(Vector3 position, float rotation) => commander!.SetPositionAndRotation(position, Rotation.FromEuler(0, rotation));
}
