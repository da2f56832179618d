/*
 * Holds one receiver for each kind of record and lets exactly one of them move the character. A
 * record is given to its receiver together with the place the active one has reached, then
 * Activate makes that receiver the active one. Interpolate runs it and copies its result, which
 * NetworkSceneTransform applies to the character.
 */
using System.Numerics;
using MultiGame;

namespace Game;

/// <summary>Moves a character that another client or the server drives: by the receiver of the last record that came.</summary>
public class NetworkTransformInterpolate
{
    /// <summary>How long a character takes to turn into a new course.</summary>
    public static readonly TimeSpan LerpsTime = TimeSpan.FromMilliseconds(100);

    /// <summary>
    /// The same span as LerpsTime, in seconds; the two must be changed together.
    /// </summary>
    public const float LerpsTimeSecond = 0.1f;

    private readonly NetworkTransformInfoRecv transformInfo = new();
    private readonly NetworkPointToPointTransformRecv pointToPoint = new();
    private readonly NetworkPathListTransformRecv pathListTransform = new();
    private readonly NetworkAnimStateRecv animState = new();

    /// <summary>What moves the character now.</summary>
    private NetworkInterpolate networkInterpolate;

    /// <summary>
    /// A receiver is active from the start, so Activate and Interpolate need no null check.
    /// </summary>
    public NetworkTransformInterpolate() => networkInterpolate = transformInfo;

    /// <summary>
    /// Changes only in ResetData and Interpolate, not when a record comes, so the caller can
    /// compare it before and after a frame to see whether the character moved.
    /// </summary>
    public Vector3 NowPosition { get; private set; }

    /// <summary>The heading in degrees.</summary>
    public float NowRotation { get; private set; }

    public NetworkSceneTransform? networkTransform { get; private set; }

    /// <summary>
    /// networkTransform must be set before the receivers are reset, because animState reads its
    /// commander from there.
    /// </summary>
    public void ResetData(Vector3 pos, float rot, NetworkSceneTransform trans)
    {
        (networkTransform, NowPosition, NowRotation) = (trans, pos, rot);
        transformInfo.ResetData(this, pos, rot);
        pointToPoint.ResetData(this, pos, rot);
        pathListTransform.ResetData(this, pos, rot);
        animState.ResetData(this, pos, rot);
        Activate(transformInfo);
    }

    public void Interpolate(bool IsDead)
    {
        networkInterpolate.Interpolate(IsDead);
        (NowPosition, NowRotation) = (networkInterpolate.NowPosition, networkInterpolate.NowRotation);
    }

    public void ProcessTransform(TransformInfo info)
    {
        // The place comes from the active receiver, which may be another one, so the character
        // goes on from where it is shown instead of from this receiver's old place.
        transformInfo.ProcessTransform(info, networkInterpolate.NowPosition, networkInterpolate.NowRotation);
        Activate(transformInfo);
    }

    public void ProcessDirectionalMove(TransformInfo info) => ProcessTransform(info);

    public void ProcessPointToPoint(PointToPointTransform record)
    {
        pointToPoint.ProcessPointToPoint(record, networkInterpolate.NowPosition, networkInterpolate.NowRotation);
        Activate(pointToPoint);
    }

    public void ProcessPathList(PathListTranform record)
    {
        pathListTransform.ProcessPathList(record, networkInterpolate.NowPosition, networkInterpolate.NowRotation);
        Activate(pathListTransform);
    }

    public void ProcessAnimState(int stateHash, float normalizedTime, Vector3 pos, float eulerY)
    {
        // A state that only stands or goes is refused, and the present receiver stays active.
        if (animState.ProcessAnimState(stateHash, normalizedTime, pos, eulerY, networkInterpolate.NowPosition, networkInterpolate.NowRotation))
            Activate(animState);
    }

    private void Activate(NetworkInterpolate receiver)
    {
        // Released before the switch, so that animState, when activated twice in a row, is not
        // subscribed twice and does not count each animation step double.
        networkInterpolate.ReleaseInterpolate();
        networkInterpolate = receiver;
        receiver.SetInterpolate();
    }
}
