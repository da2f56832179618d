using System.Numerics;
using MultiGame;

namespace Game;

/// <summary>
/// Moves a character on along its last velocity and closes the distance to where the sender must be by now. The sender runs the
/// same on its own samples, to know when they lead the others astray.
/// </summary>
public class NetworkTransformInfoRecv : NetworkInterpolate
{
    /// <summary>Slower than this is standing.</summary>
    public const float StopEpsilon = 0.05f;

    /// <summary>A character that is further off than this jumps.</summary>
    public const float IgnoreGap = 2;

    private const float Closing = 0.05f;

    /// <summary>The same for one who stands, by the second: he shall be seen where he is, however slow the frames are.</summary>
    private const float Settling = 7;

    /// <summary>Where the character is shown.</summary>
    public Vector3 position { get; private set; }

    /// <summary>Where the sender is by its last sample.</summary>
    public Vector3 netPosition { get; private set; }

    /// <summary>The velocity.</summary>
    public Vector3 speed { get; private set; }

    public float rotation { get; private set; }

    public override void ResetData(NetworkTransformInterpolate? parents, Vector3 pos, float rot)
    {
        base.ResetData(parents, pos, rot);
        (position, netPosition, speed, rotation) = (pos, pos, Vector3.Zero, rot);
    }

    public void ProcessTransform(TransformInfo info, Vector3 nowPosition, float nowRotation) =>
        ProcessTransform(info.position, info.moveSpeed, info.radY, nowPosition, nowRotation);

    public void ProcessTransform(Vector3 newPos, Vector3 newSpeed, float newRadY, Vector3 nowPosition, float nowRotation)
    {
        var isNear = Vector3.Distance(nowPosition, newPos) <= IgnoreGap;
        var isStanding = newSpeed.Length() < StopEpsilon;
        var shown = isNear ? nowPosition : newPos;
        netPosition = newPos;
        speed = isStanding ? Vector3.Zero : newSpeed;
        rotation = newRadY * Rotation.Degrees;
        position = Ground.At(shown);
    }

    public override void Interpolate(bool IsDead)
    {
        if (IsDead)
        {
            // Whoever fell while he ran does not run on when he rises.
            speed = Vector3.Zero;
            return;
        }
        var way = speed * Clock.Delta;
        netPosition += way;
        position = Vector3.Lerp(position + way, netPosition, speed == Vector3.Zero ? 1 - MathF.Exp(-Settling * Clock.Delta) : Closing);
        (NowPosition, NowRotation) = (position, rotation);
    }
}
