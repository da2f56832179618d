using System.Numerics;

namespace Game;

/// <summary>Finds a steeper or flatter view where walls leave a camera no room.</summary>
internal sealed class CameraTilt
{
    /// <summary>Degrees between the views that are tried, and the flattest and steepest of them.</summary>
    private const float TiltStep = 12, Flattest = 4, Steepest = 65;

    /// <summary>One cannot look through a hillside as through a wall. Beside it the camera stands as steeply as this, but looks further ahead.</summary>
    private const float SteepestAtHills = 87;

    /// <summary>The degrees that the character may be away from the middle of the picture.</summary>
    private const float MostAhead = 15;
    private const float TiltTime = 0.15f;

    private float _tilt, _wantedTilt, _tiltSpeed;

    public static Vector3 Forward(float pitch, float yaw) => Vector3.Transform(Vector3.UnitZ, Rotation.FromEuler(pitch, yaw));

    /// <summary>The view of a camera that stands at a pitch above the character.</summary>
    public static Quaternion Look(Vector3 way)
    {
        var pitch = MathF.Atan2(-way.Y, (way with { Y = 0 }).Length()) * Rotation.Degrees;
        return Rotation.FromEuler(pitch - Math.Clamp(pitch - Steepest, 0, MostAhead), QXFollowCamera.GetYAngle(way));
    }

    /// <summary>The degrees by which the camera looks down more steeply, or less, than it wants, to be at least so far away.</summary>
    /// <param name="awayAtWalls">That far away it has to be where it can only stand behind a wall.</param>
    /// <param name="looksThroughWalls">Rather stands behind a wall than looks down: one has to see far.</param>
    public float PastWalls(QXCameraMan cameraMan, Vector3 lookAt, float pitch, float yaw, float away, float awayAtWalls, float deltaTime, bool looksThroughWalls = false)
    {
        if (FreeWay(0) >= away || looksThroughWalls && IsFreeOfGround(0)) _wantedTilt = 0;
        else if (_wantedTilt == 0 || FreeWay(_wantedTilt) < away) _wantedTilt = Find();
        _tilt = deltaTime > 0 ? Damp.To(_tilt, _wantedTilt, ref _tiltSpeed, TiltTime, deltaTime) : _wantedTilt;
        return _tilt;

        float FreeWay(float tilt) => CameraWalls.FreeWay(cameraMan, lookAt, -Forward(pitch + tilt, yaw), away);

        bool IsFreeOfGround(float tilt) => CameraWalls.FreeWayOverGround(lookAt, -Forward(pitch + tilt, yaw), awayAtWalls) >= awayAtWalls;

        // The smallest that gives the camera room, or the one that gives it most.
        float Find()
        {
            var (best, most) = (0f, FreeWay(0));
            for (var step = TiltStep; step < Steepest; step += TiltStep)
                foreach (var tilt in (ReadOnlySpan<float>)[MathF.Min(step, Steepest - pitch), MathF.Max(-step, Flattest - pitch)])
                {
                    var free = FreeWay(tilt);
                    if (free >= away) return tilt;
                    if (free > most) (best, most) = (tilt, free);
                }
            for (var steep = best; !IsFreeOfGround(best) && pitch + steep < SteepestAtHills;) best = steep = MathF.Min(steep + TiltStep, SteepestAtHills - pitch);
            return best;
        }
    }
}
