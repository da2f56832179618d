/*
 * Takes the movements a client reports, judges them and passes them on to the other members of the
 * channel. Messages with a place go through MoveTo, which checks owner, heading and distance and
 * then stores the new place; those without one only ask IsMine. What is refused is dropped without
 * an answer, except in TeleportWarp, which reports an unknown portal.
 */
using System.Numerics;
using MultiGame;

namespace Service;

// Clients move their own character and those that have no client of their own; all others are told.
internal sealed partial class FieldSession
{
    private const int MostMoves = 64, NoAnimation = -1;

    /// <summary>What the others see the character do, and who comes later has to see, too.</summary>
    private int _animation = NoAnimation;

    public override void Transform(TransformInfo transform, Current current__)
    {
        // The speed is judged first, because MoveTo already stores the place when it agrees.
        if (!Places.IsSpeed(transform.moveSpeed) || !MoveTo(transform.network_scene_id, transform.position, transform.radY)) return;
        foreach (var member in _channel.Members)
            if (member != this) member.Client!.Transform(transform);
    }

    public override void TransformList(TransformInfo[]? transforms, Current current__)
    {
        // Each entry is measured from where the one before it led. Of 70 entries the last 6 are
        // ignored.
        foreach (var transform in (transforms ?? []).Take(MostMoves)) Transform(transform, current__);
    }

    public override void PointToPointMove(PointToPointTransform pointToPointTransform, Current current__)
    {
        var (id, place) = (pointToPointTransform.NetworkSceneId, pointToPointTransform.ArrivalPosition);
        // IsStep judges the soundness of its second argument only, here the departure; MoveTo does
        // the same for the arrival. The arrival is stored at once.
        if (Places.IsStep(place, pointToPointTransform.DeparturePosition) && MoveTo(id, place, Heading)) _channel.Tell(client => client.PointToPointMove(pointToPointTransform, 0), except: this);
    }

    public override void AnimState(AnimStateInfo animStateInfo, Current current__)
    {
        if (!MoveTo(animStateInfo.networkSceneId, animStateInfo.position, animStateInfo.radY)) return;
        // A helper's animation is passed on but not remembered, since _animation describes the
        // character itself in NetPlayer.
        if (animStateInfo.networkSceneId == SceneId)
        {
            _animation = animStateInfo.stateHash;
            Hero.OnMovement(_animation);
        }
        foreach (var member in _channel.Members)
            if (member != this) member.Client!.AnimState(animStateInfo);
    }

    public override void ChangeAnimSpeed(NetworkSceneId network_scene_id, float animSpeed, Current current__)
    {
        if (IsMine(network_scene_id)) _channel.Tell(client => client.ChangeAnimSpeed(network_scene_id, animSpeed), except: this);
    }

    public override void AirBorneHeight(NetworkSceneId networkSceneId, float positionY, Current current__)
    {
        if (IsMine(networkSceneId)) _channel.Tell(client => client.OnAirBorneHeight(networkSceneId, positionY), except: this);
    }

    public override void TeleportWarp(Vector3 playerPosition, int portalNetworkSceneId, Delegate_TeleportWarp__out__ return_action__, Current current__)
    {
        // The goal comes from the level data; the position the client sends is not used.
        var target = Service.World.Levels.PortalTarget(_channel.Stage, portalNetworkSceneId);
        if (target is { } place && MoveTo(SceneId, place.position, place.radY))
        {
            List<PlayerWarpInfo> warp = [new PlayerWarpInfo(place.position, place.radY, SceneId)];
            // Nobody is excepted here, as the player's own client has to be moved too.
            _channel.Tell(client => client.Warp(warp, false));
        }
        return_action__(target == null ? eSERVER_ERROR.FAILURE : eSERVER_ERROR.SUCCESS);
    }

    /// <summary>
    /// Until the client has loaded the channel nothing is his, so early messages move nothing.
    /// </summary>
    private bool IsMine(NetworkSceneId id) => Client != null && (id == SceneId || _channel.FindHelper(this, id) != null);

    /// <summary>
    /// Changes nothing when it returns false. The distance must stay below 500: from the origin,
    /// (300, 0, 399) is accepted and (300, 0, 400), exactly 500 away, is not.
    /// </summary>
    private bool MoveTo(NetworkSceneId id, Vector3 position, float heading)
    {
        if (!IsMine(id) || !float.IsFinite(heading)) return false;
        var helper = _channel.FindHelper(this, id);
        if (!Places.IsStep(helper?.position ?? Position, position)) return false;
        if (helper != null) (helper.position, helper.radY) = (position, heading);
        else (Position, Heading) = (position, heading);
        return true;
    }
}
