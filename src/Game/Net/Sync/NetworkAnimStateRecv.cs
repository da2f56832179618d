/*
 * Gathers the movement that a character's animation reports and turns it into a place and heading
 * counted from where the act began. ProcessAnimState fixes that start, OnAnimationMove adds up the
 * steps while this receiver is subscribed, and Interpolate puts start and sum together.
 */
using System.Numerics;

namespace Game;

/// <summary>Lets a monster that acts move as its animation does, as far as nothing stands in its way.</summary>
public class NetworkAnimStateRecv : NetworkInterpolate
{
    private const int Obstacles = 1 << (int)eObjectLayer.Prop | 1 << (int)eObjectLayer.Wall | 1 << (int)eObjectLayer.Obstacle;

    /// <summary>
    /// Room for the sphere cast's hits; only their count is used.
    /// </summary>
    private readonly RayHit[] hitInfo = new RayHit[10];
    private readonly Action<Vector3, Quaternion> _onAnimationMove;
    private Commander? ownCommander;
    private Vector3 deltaPosition, StartNowPosition;
    private Quaternion deltaRotation = Quaternion.Identity, StartNowRotation = Quaternion.Identity;

    public NetworkAnimStateRecv() => _onAnimationMove = OnAnimationMove;

    /// <summary>False for standing and going, which other records describe.</summary>
    public static bool IsNetworkAnimState(int stateHash) =>
        stateHash != CharacterAnimatorHash.Walk && stateHash != CharacterAnimatorHash.Sprint && stateHash != CharacterAnimatorHash.Idle
        && stateHash != CharacterAnimatorHash.PeaceIdle && stateHash != CharacterAnimatorHash.KnockBack && stateHash != CharacterAnimatorHash.Run;

    /// <summary>
    /// With no parents there is no commander, and SetInterpolate and ReleaseInterpolate then do
    /// nothing.
    /// </summary>
    public override void ResetData(NetworkTransformInterpolate? parents, Vector3 pos, float rot)
    {
        base.ResetData(parents, pos, rot);
        ownCommander = parents?.networkTransform?.commander;
        ResetDelta();
    }

    public bool ProcessAnimState(int stateHash, float normalizedTime, Vector3 pos, float eulerY, Vector3 nowPosition, float nowRotation)
    {
        // Returning false before anything is changed lets the caller keep the receiver that moves
        // the character now.
        if (!IsNetworkAnimState(stateHash)) return false;
        // Steps left from an earlier act would otherwise be added to the new start.
        ResetDelta();
        (OnLastPacketPosition, OnLastPacketRotation) = (nowPosition, eulerY);
        (NowPosition, NowRotation) = (Ground.At(pos), eulerY);
        (StartNowPosition, StartNowRotation) = (NowPosition, Rotation.FromEuler(0, eulerY));
        return true;
    }

    public override void SetInterpolate()
    {
        if (ownCommander.Live() is { } character) character.OnAnimationMove += _onAnimationMove;
    }

    public override void ReleaseInterpolate()
    {
        if (ownCommander.Live() is { } character) character.OnAnimationMove -= _onAnimationMove;
    }

    /// <summary>Also for the dead, who fall as their animation does.</summary>
    public override void Interpolate(bool IsDead)
    {
        // Computed from the start each time, not added to the last place, so a second call without
        // a new step gives the same result.
        NowPosition = StartNowPosition + deltaPosition;
        NowRotation = (StartNowRotation * deltaRotation).ToEuler().Y;
    }

    private void OnAnimationMove(Vector3 deltaPos, Quaternion deltaRot)
    {
        deltaPosition += deltaPos;
        // The order matters, as quaternion products do not commute: the newest turn goes on the
        // left of those gathered.
        deltaRotation = deltaRot * deltaRotation;
        // A hit drops the whole gathered offset and turn, not just the last step, so the next
        // Interpolate gives the start again.
        if (Physics.SphereCast(NowPosition, RadiusOf(ownCommander!), deltaPosition, deltaPos.Length(), Obstacles, hitInfo) > 0) ResetDelta();
    }

    private void ResetDelta() => (deltaPosition, deltaRotation) = (Vector3.Zero, Quaternion.Identity);

    /// <summary>
    /// Falls back to the character's own radius when it has no live collider.
    /// </summary>
    private static float RadiusOf(Commander character) => character.Collider.Live()?.Radius ?? character.Radius;
}
