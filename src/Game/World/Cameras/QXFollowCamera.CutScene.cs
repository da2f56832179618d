using System.Numerics;

namespace Game;

public sealed partial class QXFollowCamera
{
    private CutSceneShot? _cutScene;
    private float _cutSceneProcTime;

    /// <summary>Seconds since the end was asked for.</summary>
    private float? _cutSceneStopProcTime;

    /// <summary>Passes over into a shot that goes round a point, while the camera follows on underneath.</summary>
    /// <param name="duration">Seconds that the shot moves.</param>
    /// <param name="interpolateTime">Seconds for passing over, and for coming back.</param>
    /// <param name="cutScenePosition">The point around which it goes.</param>
    /// <param name="cutSceneTargetPosition">What it faces beyond; the angles about y count from there.</param>
    public void StartCutSceneMode(
        float duration, float interpolateTime, Vector3 cutScenePosition, Vector3 cutSceneTargetPosition, float startXAngle, float endXAngle,
        float startYAngle, float endYAngle, float startDist, float endDist)
    {
        var heading = GetYAngle(cutSceneTargetPosition - cutScenePosition);
        _cutScene = new CutSceneShot(
            duration, interpolateTime, cutScenePosition, startXAngle, endXAngle, heading + startYAngle, heading + endYAngle, startDist, endDist);
        (_cutSceneProcTime, _cutSceneStopProcTime) = (0, null);
    }

    public void StopCutSceneMode() => _cutSceneStopProcTime = 0;

    /// <inheritdoc cref="CameraWalls.IsFreeBetween"/>
    public bool CanStand(Vector3 place, Vector3 character) => CameraWalls.IsFreeBetween(cameraMan, character, place);

    private void BlendCutScene(float deltaTime)
    {
        var shot = _cutScene!;
        float weight;
        if (_cutSceneStopProcTime is { } stopping)
        {
            _cutSceneStopProcTime = stopping += deltaTime;
            weight = 1 - stopping / shot.InterpolateTime;
            if (weight <= 0)
            {
                _cutScene = null;
                return;
            }
        }
        else
        {
            _cutSceneProcTime = MathF.Min(_cutSceneProcTime + deltaTime, shot.Duration);
            weight = _cutSceneProcTime / shot.InterpolateTime;
        }
        var (position, rotation) = shot.At(_cutSceneProcTime / shot.Duration);
        cameraPosition = Vectors.Lerp(cameraPosition, position, weight);
        cameraRotation = Rotation.Nlerp(cameraRotation, rotation, weight);
    }

    /// <summary>A camera's way around a point.</summary>
    private sealed record CutSceneShot(
        float Duration, float InterpolateTime, Vector3 Center, float StartPitch, float EndPitch, float StartYaw, float EndYaw, float StartDistance,
        float EndDistance)
    {
        public (Vector3 Position, Quaternion Rotation) At(float part)
        {
            var rotation = Rotation.FromEuler(Numbers.Lerp(StartPitch, EndPitch, part), Numbers.Lerp(StartYaw, EndYaw, part));
            return (Center - Vector3.Transform(Vector3.UnitZ, rotation) * Numbers.Lerp(StartDistance, EndDistance, part), rotation);
        }
    }
}
