using System.Numerics;

namespace Game;

/// <summary>
/// Decides when the others have to hear of a character's movement: when it starts, stops or turns, when what they extrapolate from
/// the last sample is off, and twice a second while it moves.
/// </summary>
public class NetworkTransformSendData
{
    /// <summary>Degrees of a turn that the others have to see.</summary>
    public const float UpdateRotationLimit = 10;

    /// <summary>How far the others may be off.</summary>
    public const float UpdateDistance = 0.25f;

    public const float StopEpsilon = NetworkTransformInfoRecv.StopEpsilon;

    /// <summary>Seconds without a sample of a moving character.</summary>
    public const float ForceUpdateInterval = 0.5f;

    /// <summary>What the others see.</summary>
    private readonly NetworkTransformInfoRecv transformInfoRecv = new();
    private Vector3 prevPos;

    /// <summary>There is a sample to send.</summary>
    public bool IsUpdate { get; private set; }

    public bool IsMoving { get; private set; }

    public double LastUpdateTime { get; private set; }

    public Vector3 Position { get; private set; }

    /// <summary>The velocity.</summary>
    public Vector3 Speed { get; private set; }

    /// <summary>The heading in degrees.</summary>
    public float Rotation { get; private set; }

    public void ResetData(Vector3 pos, float rot, NetworkSceneTransform t)
    {
        Position = prevPos = pos;
        (Speed, Rotation) = (Vector3.Zero, rot);
        transformInfoRecv.ResetData(null, pos, rot);
    }

    /// <summary>Looks at the character once a frame.</summary>
    public void UpdateData(Vector3 pos, float rot, bool force)
    {
        IsUpdate = false;
        // While time stands still nothing moves, and there is no velocity.
        if (Clock.Delta <= 0 && !force) return;
        var velocity = Clock.Delta > 0 ? (pos - prevPos) / Clock.Delta : Vector3.Zero;
        // What hardly moves counts as standing.
        var isMoving = velocity.LengthSquared() >= StopEpsilon;
        if (!isMoving) velocity = Vector3.Zero;
        if (isMoving != transformInfoRecv.speed.Length() > StopEpsilon) (IsUpdate, IsMoving) = (true, isMoving);
        transformInfoRecv.Interpolate(false);
        IsUpdate |= force
            || MathF.Abs(Angles.Difference(Rotation, rot)) > UpdateRotationLimit
            || Vector3.Distance(transformInfoRecv.NowPosition, pos) > UpdateDistance
            || IsMoving && Clock.UnscaledTime - LastUpdateTime >= ForceUpdateInterval;
        if (IsUpdate) Sample(pos, velocity, rot);
        prevPos = pos;
    }

    private void Sample(Vector3 pos, Vector3 velocity, float rot)
    {
        LastUpdateTime = Clock.UnscaledTime;
        (Position, Speed, Rotation) = (prevPos, velocity, rot);
        transformInfoRecv.ProcessTransform(pos, velocity, rot, pos, rot);
    }
}
