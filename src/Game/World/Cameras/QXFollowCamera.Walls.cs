using System.Numerics;

namespace Game;

public sealed partial class QXFollowCamera
{
    /// <summary>Nearer than this the camera would show a back, and not who walks where.</summary>
    private const float NearestView = 4.5f;

    /// <summary>Degrees between the views that are tried, and the flattest and steepest of them.</summary>
    private const float TiltStep = 12, Flattest = 4, Steepest = 88;
    private const float TiltTime = 0.15f;

    private float _tilt, _wantedTilt, _tiltSpeed;

    /// <summary>
    /// The degrees by which the camera looks down more steeply, or less, than the player wants: over the house behind which the character
    /// stands, or in below the tree.
    /// </summary>
    private float TiltPastWalls(Vector3 lookAt, float yaw, float deltaTime)
    {
        var wanted = MathF.Min(_distance, NearestView);
        if (FreeWay(lookAt, yaw, 0, wanted) >= wanted) _wantedTilt = 0;
        else if (_wantedTilt == 0 || FreeWay(lookAt, yaw, _wantedTilt, wanted) < wanted) _wantedTilt = FindTilt(lookAt, yaw, wanted);
        _tilt = deltaTime > 0 ? Damp.To(_tilt, _wantedTilt, ref _tiltSpeed, TiltTime, deltaTime) : _wantedTilt;
        return _tilt;
    }

    /// <summary>The smallest that gives the camera room, or the one that gives it most.</summary>
    private float FindTilt(Vector3 lookAt, float yaw, float wanted)
    {
        var (best, most) = (0f, FreeWay(lookAt, yaw, 0, wanted));
        for (var step = TiltStep; step < Steepest; step += TiltStep)
            foreach (var tilt in (ReadOnlySpan<float>)[MathF.Min(step, Steepest - _xAngle), MathF.Max(-step, Flattest - _xAngle)])
            {
                var free = FreeWay(lookAt, yaw, tilt, wanted);
                if (free >= wanted) return tilt;
                if (free > most) (best, most) = (tilt, free);
            }
        return best;
    }

    private float FreeWay(Vector3 lookAt, float yaw, float tilt, float wanted) =>
        CameraWalls.FreeWay(cameraMan, lookAt, -Forward(_xAngle + tilt, yaw), wanted);
}
